#include "CatRig.h"

#include <cmath>
#include <numbers>

namespace {
using Ears = CatLook::Ears;
using Tail = CatLook::Tail;
using Wear = CatLook::Wear;
using View = CatPose::View;
using Eyes = CatPose::Eyes;
using Mouth = CatPose::Mouth;

constexpr int kHeadMiddle = 22;  // of the head's own square picture

Point operator+(Point a, Point b) { return {a.x + b.x, a.y + b.y}; }

Point rotated(Point p, double angle) {
  return {p.x * std::cos(angle) - p.y * std::sin(angle), p.x * std::sin(angle) + p.y * std::cos(angle)};
}

class Rig {
 public:
  Rig(const CatLook& cat, const CatPose& pose)
      : cat(cat),
        pose(pose),
        side(pose.view == View::side),
        bodyX(cat.body.x * pose.stretch * (side ? 1 : 0.8)),
        bodyY(cat.body.y / std::sqrt(pose.stretch) * (side ? 1 : 1.15)),
        middle(Point{side ? 1.5 : 0, 0.5 - std::floor(cat.legs + cat.body.y * 0.5)} + pose.body) {}

  Canvas draw() {
    const Place place{.at = Point{kCatMiddle, kCatFloor} + pose.moved, .angle = pose.quarters * std::numbers::pi / 2};
    picture.placed(place, [&] {
      if (pose.view != View::back) drawTail();
      drawLeg(side ? 1 : 2);
      drawLeg(3);
      drawBody();
      drawLeg(0);
      drawLeg(side ? 2 : 1);
    });
    const Point neck = onBody(-(side ? bodyX - 2 : 0), 0);
    const Point at = neck + Point{side ? -0.5 : 0.0, -bodyY - cat.head.y + 2.6} + pose.head;
    const Point onPicture = place.at + rotated({std::round(at.x), std::round(at.y)}, place.angle);
    const int x = std::lround(onPicture.x) - kHeadMiddle, y = std::lround(onPicture.y) - kHeadMiddle;
    const Canvas head = drawHead(place.angle);
    Canvas shadow = head;
    shadow.outline(cat.coat.dark);
    picture.onArt([&] { picture.stamp(shadow, x, y); });
    picture.stamp(head, x, y);
    if (pose.view == View::back) picture.placed(place, [&] { drawTail(); });
    picture.outline();
    return pose.mirrored ? picture.mirrored().cropped(kCatWidth - 2 * kCatMiddle, 0, kCatWidth, kCatHeight) : picture;
  }

 private:
  Point onBody(double x, double y) const { return middle + rotated({x, y}, pose.lean); }

  void drawBody() {
    picture.placed({.at = middle, .angle = pose.lean}, [&] {
      picture.ellipse(0, 0, bodyX, bodyY, cat.coat);
      if (pose.view != View::back)
        picture.within({cat.coat},
                       [&] { picture.ellipse(side ? -1 : 0, bodyY * 0.7, bodyX * 0.7, bodyY * 0.5, cat.coat.light); });
    });
  }

  void drawLeg(int number) {
    const bool hind = number >= 2, far = side && number % 2;
    const double radius = cat.paw / 2.0;
    Point joint, paw;
    if (side) {
      const double end = (hind ? 1 : -1) * (cat.body.x - 2.5);
      joint = onBody((hind ? 1 : -1) * (bodyX - 2.5) + (far ? 2.5 : 0), bodyY * 0.2);
      paw = {1.5 + end + (far ? 3 : -0.5), 0};
    } else {
      const double end = (number % 2 ? 1 : -1) * (hind ? bodyX - 1.5 : radius + 0.5);
      joint = onBody(end, bodyY * 0.2);
      paw = {end, 0};
    }
    paw = pose.holds ? Point{pose.paws[number].x - kCatMiddle, pose.paws[number].y - kCatFloor} : paw + pose.paws[number];
    const double x = std::round(paw.x - radius), y = std::round(paw.y);
    const Color coat = far ? cat.coat.dark : cat.coat.base;
    picture.strip({{joint.x, joint.y, radius}, {x + radius, y - radius, radius}}, coat);
    picture.rect(x, y - 2, cat.paw, 2, far ? coat : cat.bib);
  }

  void drawTail() {
    std::vector<Knot> knots;
    double angle = -0.4 - pose.tail;
    Point at = onBody(side ? bodyX - 1.5 : 2, side ? -bodyY * 0.3 : bodyY * 0.4);
    for (int i = 0; i < 9; ++i) {
      knots.push_back({at.x, at.y, 1.5});
      at = at + rotated({1.8, 0}, angle);
      angle -= 0.24 + pose.curl / 9;
    }
    picture.strip(knots, cat.coat.base);
    picture.strip({knots[6], knots[7], knots[8]}, cat.mark);
  }

  Canvas drawHead(double angle) const {
    Canvas head(2 * kHeadMiddle, 2 * kHeadMiddle);
    head.placed({.at = {kHeadMiddle, kHeadMiddle}, .angle = angle}, [&] {
      const auto [rx, ry] = cat.head;
      drawEar(head, -rx + 0.5, side ? -1.5 : -2, 1);
      drawEar(head, rx - 0.5, side ? 1.5 : 2, -1);
      head.ellipse(0, 0, rx, ry, cat.coat.base);
      head.shade(cat.coat, 1);
      if (cat.stripes)
        for (const int x : {-3, -1, 1}) head.rect(side ? x : x + 0.5, -ry, 1, 3, cat.mark);
      if (pose.view != View::back) drawFace(head);
    });
    return head;
  }

  void drawEar(Canvas& head, double outer, double inner, int way) const {
    const double top = -cat.head.y;
    const Point tip{outer + way * 1.0 + pose.wind.x, top - 5 + pose.wind.y};
    head.polygon({{outer, 0}, tip, {inner, top + 1}}, cat.coat.base);
    if (pose.view != View::back)
      head.polygon({{outer + way * 1.5, top + 3}, {tip.x + way * 0.8, tip.y + 2.5}, {inner - way * 1.5, top + 1.5}},
                   cat.inner);
  }

  void drawFace(Canvas& head) const {
    const int shift = side ? 0 : 2;  // towards the middle
    head.within({cat.coat}, [&] { head.ellipse(-2.5 + 1.25 * shift, 3, 6, 3.6, cat.bib); });
    drawEye(head, -7 + shift - (side ? 0 : 1), side ? 2 : 3);
    drawEye(head, shift, 3);
    head.placed({.at = {double(shift), 0}}, [&] {
      head.pixels(-5, 2, {".pp."}, {{'p', kPink.base}});
      if (pose.mouth == Mouth::still) head.pixels(-5, 4, {"kk.k"}, {{'k', kOutline}});
      if (pose.mouth == Mouth::smile) head.pixels(-5, 3, {"k..k", ".kk."}, {{'k', kOutline}});
      if (pose.mouth == Mouth::cry) head.pixels(-5, 3, {"kkkk", "krrk", ".kk."}, {{'k', kOutline}, {'r', kRed.base}});
    });
  }

  void drawEye(Canvas& head, int x, int width) const {
    const auto draw = [&](std::initializer_list<std::string_view> rows) {
      head.pixels(x, -2, rows, {{'k', cat.eye}, {'w', kWhite.light}, {'c', cat.coat.dark}});
    };
    switch (pose.eyes) {
      case Eyes::open: return width == 2 ? draw({"wk", "kk", "kk", "kk"}) : draw({"wkk", "kkk", "kkk", "kkk"});
      case Eyes::half: return width == 2 ? draw({"cc", "cc", "kk", "kk"}) : draw({"ccc", "ccc", "kkk", "kkk"});
      case Eyes::closed: return width == 2 ? draw({"", "", "", "kk"}) : draw({"", "", "", "kkk"});
      case Eyes::happy: return width == 2 ? draw({"", ".k", "k."}) : draw({"", ".k.", "k.k"});
      case Eyes::tight: return x < -1 ? draw({"", "k.", ".k", "k."}) : draw({"", ".k", "k.", ".k"});
      case Eyes::wide: return width == 2 ? draw({"ww", "wk", "wk", "ww"}) : draw({"www", "wkw", "wkw", "www"});
    }
  }

  const CatLook& cat;
  const CatPose& pose;
  const bool side;
  const double bodyX, bodyY;
  const Point middle;
  Canvas picture{kCatWidth, kCatHeight};
};
}  // namespace

Canvas drawCat(const CatLook& look, const CatPose& pose) { return Rig(look, pose).draw(); }
