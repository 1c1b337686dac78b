/*
 * Draws one frame of a cat from a look, which says how the cat is built, and a pose, which says
 * how it is held. The constructor turns both into a few fixed measures, and the drawing steps read
 * these and add to one picture. Coordinates start at the ground point between the paws with y
 * growing downwards, so heights are negative, and a side view faces left. Parts are painted from
 * far to near, later ones covering earlier ones. The head gets a canvas of its own, which is
 * stamped on or handed out alone.
 */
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

// Room kept above the skull when the head is held inside the frame.
constexpr int kEarHeight = 6;
// The head's canvas is twice this in width and height, and the stamp subtracts it again to find
// the top left corner.
constexpr int kHeadMiddle = 24;  // of the head's own square picture

// Links, their length, the bend from link to link, and half the width at the root, in the middle and at the
// end.
struct TailShape {
  // Must be at least 2, since the thickness along the tail is worked out by dividing by links - 1.
  int links;
  double length, bend, root, middle, end;
};
// Indexed by the number of CatLook::Tail, so the rows must keep the order of that enum.
constexpr TailShape kTails[] = {
    {9, 1.8, 0.24, 1.5, 1.5, 1.5},   // curl
    {6, 2.0, 0.2, 2.2, 2.4, 2.6},    // club
    {8, 1.9, 0.12, 1.6, 1.2, 1.0},   // fluke
    {12, 1.8, 0.16, 1.1, 1.0, 1.0},  // whip
    {4, 1.1, 0.1, 1.5, 2.0, 2.2},    // stub
    {10, 1.9, 0.2, 1.8, 4.2, 2.2},   // brush
    {11, 2.0, 0.3, 1.0, 2.6, 0.6},   // moon
    {6, 1.5, 0.25, 1.2, 1.1, 0.8},   // sprig
};

Point operator+(Point a, Point b) { return {a.x + b.x, a.y + b.y}; }

// With y pointing down, a positive angle turns clockwise on the screen: {1, 0} turned by a quarter
// becomes {0, 1}, which is down.
Point rotated(Point p, double angle) {
  return {p.x * std::cos(angle) - p.y * std::sin(angle), p.x * std::sin(angle) + p.y * std::cos(angle)};
}

class Rig {
 public:
  // Stretch must be above 0. The length grows with it while the height shrinks by its root, so at
  // 1.2 the body is 1.2 times as long and about 0.91 times as high. Long cats with big heads are
  // moved right by whole pixels, to give the head room on the left.
  Rig(const CatLook& cat, const CatPose& pose)
      : cat(cat),
        pose(pose),
        side(pose.view == View::side),
        bodyX(cat.body.x * pose.stretch * (side ? 1 : 0.8)),
        bodyY(cat.body.y / std::sqrt(pose.stretch) * (side ? 1 : 1.15)),
        stand{side ? 1.5 + std::max(0.0, std::round(cat.body.x + cat.head.x - 17.5)) : 0.0, 0},
        middle{stand.x + pose.body.x, restingY()} {}

  Canvas draw() {
    // What stands at the middle is rather the head than the body: so the face keeps out of walls.
    const double back = side && !pose.holds && !pose.quarters ? 3 : 0;
    // The shift has to be 0 for a cat that holds on, because its paws are given as places in the
    // frame, and for a turned cat, because it would change the distance to the wall.
    const Place place{.at = Point{kCatMiddle + back, kCatFloor} + pose.moved,
                      .angle = pose.quarters * std::numbers::pi / 2};
    picture.placed(place, [&] {
      if (pose.view != View::back) drawTail();
      drawLeg(side ? 1 : 2);
      drawLeg(3);
      if (cat.glides && side && !pose.holds) drawSkin();
      drawBody();
      drawLeg(0);
      drawLeg(side ? 2 : 1);
    });
    const Point neck = onBody(-(side ? bodyX - 2 : 0), 0);
    // Puts the chin 2.6 below the top of the body, so that the two overlap even before the pose
    // and the look move the head.
    Point at = neck + Point{side ? -0.5 : 0.0, -bodyY - cat.head.y + 2.6} + pose.head;
    at = at + Point{side ? cat.neck.x : 0, cat.neck.y};
    if (!pose.quarters) {  // stays within the frame, and out of a wall that it turns away from
      const int left = pose.holds && pose.looksBack ? 16 : 1;
      // Keeps the left edge of the head at column 1 or further right, or at 16 when a clinging cat
      // looks back. A ruff needs 2 more because its tufts stick out beyond the head's radius.
      at.x = std::max(at.x, cat.head.x + (cat.ruff ? left + 2 : left) - kCatMiddle);
      // The ears stay below the top of the frame and the chin above the ground. The lower bound
      // must not exceed the upper one: with a head radius of 8, moved.y may go down to -13 and no
      // further.
      at.y = std::clamp(at.y, cat.head.y + kEarHeight + 1 - kCatFloor - pose.moved.y, -cat.head.y);
    }
    // Rounded before turning, so that quarter turns still land on whole pixels.
    const Point onPicture = place.at + rotated({std::round(at.x), std::round(at.y)}, place.angle);
    const int x = std::lround(onPicture.x) - kHeadMiddle, y = std::lround(onPicture.y) - kHeadMiddle;
    // Has to come before the head, which covers the upper edge of the scarf.
    if (cat.wear == Wear::scarf) picture.placed(place, [&] { drawScarf(at); });
    const Canvas head = drawHead(place.angle);
    // The copy with a dark rim goes under the plain head, so just the rim shows and sets the head
    // off from a body of the same colour.
    Canvas shadow = head;
    shadow.outline(cat.coat.dark);
    picture.onArt([&] { picture.stamp(shadow, x, y); });
    picture.stamp(head, x, y);
    // Seen from behind, the tail is nearest to the viewer, so it goes over body and head.
    if (pose.view == View::back) picture.placed(place, [&] { drawTail(); });
    picture.outline();
    return pose.mirrored ? mirrored() : picture;
  }

  Canvas drawHead(double angle) const {
    Canvas head(2 * kHeadMiddle, 2 * kHeadMiddle);
    const Point scale{pose.looksBack ? -1.0 : 1.0, 1};
    // Looking back is a plain mirroring of the head about its own middle, while the body stays as
    // it is.
    head.placed({.at = {kHeadMiddle, kHeadMiddle}, .angle = angle, .scale = scale}, [&] {
      const auto [rx, ry] = cat.head;
      // Ears come before the skull, which hides their roots.
      drawEar(head, -1);
      drawEar(head, 1);
      head.ellipse(0, 0, rx, ry, cat.coat.base);
      if (cat.ruff)
        for (const int way : {-1, 1}) {
          head.polygon({{way * (rx - 3), -1}, {way * (rx + 2.5), 2}, {way * (rx - 2), 4}}, cat.coat.base);
          head.polygon({{way * (rx - 4), 2}, {way * (rx + 0.5), 6}, {way * (rx - 6), ry}}, cat.coat.base);
        }
      head.shade(cat.coat, 1);
      if (cat.patch != kClear)
        head.within({cat.coat}, [&] { head.ellipse(rx * 0.45, -ry * 0.4, rx * 0.5, ry * 0.7, cat.patch); });
      if (cat.stripes)
        for (const int x : {-3, -1, 1}) head.rect(side ? x : x + 0.5, -ry, 1, 3, cat.mark);
      if (cat.wear == Wear::helmet) drawHelmet(head);
      if (pose.view != View::back) drawFace(head);
      if (cat.wear == Wear::bow) drawBow(head, side ? 1 : 0, -ry);
    });
    return head;
  }

 private:
  // About the cat's middle, or as near to it as a long tail lets it stay within the frame.
  Canvas mirrored() const {
    const Canvas turned = picture.mirrored();
    const auto isFree = [&](int x) {
      for (int y = 0; y < kCatHeight; ++y)
        if (!turned.empty(x, y)) return false;
      return true;
    };
    // Mirroring takes the cat's middle from column 20 to 36, and cropping up to 16 empty columns
    // brings it back. If something reaches column 5, the crop stops there and the middle ends up
    // at 31. The limit also ends the search in an empty picture.
    int left = 0;
    while (left < kCatWidth - 2 * kCatMiddle && isFree(left)) ++left;
    return turned.cropped(left, 0, kCatWidth, kCatHeight);
  }

  // The belly may touch the ground, but not sink into it.
  double restingY() const {
    // Default sizes give max(5 + 2.4, 4.8 + 1.5) = 7.4, rounded down to 7, so the middle rests at
    // -6.5. A pose that lowers it further is stopped where the belly meets the ground; a clinging
    // cat has no ground to stop it.
    const double y = 0.5 - std::floor(std::max(cat.legs + cat.body.y * 0.5, cat.body.y + 1.5)) + pose.body.y;
    return pose.holds ? y : std::min(y, -bodyY);
  }

  // Takes a point relative to the body's middle and turns it with the lean, so joints, neck and
  // tail stay attached to a leaning body.
  Point onBody(double x, double y) const { return middle + rotated({x, y}, pose.lean); }

  void drawBody() {
    picture.placed({.at = middle, .angle = pose.lean}, [&] {
      picture.ellipse(0, 0, bodyX, bodyY, cat.coat);
      if (cat.patch != kClear)
        picture.within({cat.coat}, [&] {
          picture.ellipse(bodyX * 0.5, -bodyY * 0.6, bodyX * 0.5, bodyY * 0.6, cat.patch);
        });
      if (pose.view != View::back)
        picture.within({cat.coat}, [&] {
          picture.ellipse(side ? -1 : 0, bodyY * 0.7, bodyX * 0.7, bodyY * 0.5, cat.coat.light);
        });
    });
  }

  void drawScarf(Point head) {
    const double x = std::round(head.x), y = std::round(head.y + cat.head.y);
    const double end = side ? x + 5 : x + 4;
    picture.strip({{end, y - 1, 1.2}, {end + 3 + pose.wind.x, y - 2 + pose.wind.y, 1.4}}, kRed.dark);
    if (pose.view != View::back)
      picture.polygon({{x - 5, y}, {x + 3, y}, {x - 1.5, std::min(y + 4.5, 0.0)}}, kRed.base);
    picture.strip({{x - 5, y - 0.5, 1.3}, {x, y + 0.2, 1.3}, {end, y - 0.8, 1.3}}, kRed.base);
  }

  struct Leg {
    Point joint, paw;  // the paw's point is the left end of its sole
  };

  // Numbers follow CatPose::paws: 2 and 3 are hind legs. Odd ones are on the far side in side
  // view, and on the right in the other views.
  Leg leg(int number) const {
    const bool hind = number >= 2, far = side && number % 2;
    const double width = cat.paw;
    Leg leg;
    if (side) {
      const double way = hind ? 1 : -1;
      leg.joint = onBody(way * (bodyX - 2.5) + (far ? 2.5 : 0), bodyY * 0.2);
      // Uses the unstretched body size, unlike the joint above, so stretching moves the body over
      // paws that stay in place.
      leg.paw = {stand.x + way * (cat.body.x - 2.5) + (far ? 3 : -0.5), 0};
    } else {
      const double x = (number % 2 ? 1 : -1) * (hind ? bodyX - 1.5 : width / 2 + 0.5);
      leg = {onBody(x, bodyY * 0.2), {x, 0}};
    }
    leg.paw = leg.paw + Point{-width / 2, 0} + pose.paws[number];
    // Replaces what was worked out so far: the pose gives the place in the frame, and {16, 28}
    // becomes {-4, -8} from the ground point.
    if (pose.holds) leg.paw = pose.paws[number] + Point{-kCatMiddle, -kCatFloor};
    leg.paw = {std::round(leg.paw.x), std::round(leg.paw.y)};
    return leg;
  }

  void drawLeg(int number) {
    const auto [joint, paw] = leg(number);
    const double radius = cat.paw / 2.0;
    const bool far = side && number % 2;
    const Color coat = far ? cat.coat.dark : cat.coat.base;
    picture.strip({{joint.x, joint.y, radius}, {paw.x + radius, paw.y - radius, radius}}, coat);
    picture.rect(paw.x, paw.y - 2, cat.paw, 2, far ? coat : cat.bib);
  }

  // The skin between its legs, on which a flying cat glides.
  void drawSkin() {
    // Drawn after the far legs and before the body and near legs, which cover its edges. With
    // either near paw on the ground there is no skin to see.
    const Point fore = leg(0).paw, hind = leg(2).paw, farHind = leg(3).paw, farFore = leg(1).paw;
    if (fore.y < 0 && hind.y < 0)
      picture.polygon({fore, {stand.x, fore.y - 3}, hind + Point{3, 0}, farHind + Point{3, 0}, farFore},
                      cat.mark);
  }

  void drawTail() {
    const TailShape& shape = kTails[int(cat.tail)];
    std::vector<Knot> knots;
    double angle = (side ? -0.4 : 0.1) - pose.tail;
    Point at = onBody(side ? bodyX - 1.5 : 3, side ? -bodyY * 0.3 : bodyY * 0.5);
    for (int i = 0; i < shape.links; ++i) {
      // Runs from 0 at the root over 1 in the middle to 2 at the end. The brush has 10 links, so
      // link 3 gets t = 0.67 and a half width of 1.8 + 0.67 * 2.4 = 3.4.
      const double t = 2.0 * i / (shape.links - 1);
      knots.push_back(
          {at.x, at.y,
           t < 1 ? std::lerp(shape.root, shape.middle, t) : std::lerp(shape.middle, shape.end, t - 1)});
      at = at + rotated({shape.length, 0}, angle);
      // The pose's curl is divided among the links, so it bends a short tail by the same total as
      // a long one.
      angle -= shape.bend + pose.curl / shape.links;
    }
    picture.strip(knots, cat.coat.base);
    // Repaints the last three knots in the mark colour, over the coat.
    const std::vector<Knot> end(knots.end() - std::min(3, shape.links), knots.end());
    picture.strip(end, cat.mark);
    if (cat.tail == Tail::fluke)
      for (const double way : {-0.9, 0.9}) {
        // After the loop, at and angle lie one link beyond the last knot, so the fluke continues
        // the tail's direction and spreads 0.9 radians to both sides of it.
        const Point tip = at + rotated({5, 0}, angle + way), inner = at + rotated({2, 0}, angle);
        const Point root = at + rotated({-2, 0}, angle);
        picture.polygon({root, tip, inner}, cat.mark);
        picture.rod(root, tip, 0.8, cat.mark);
      }
  }

  // Way is -1 for the left ear and 1 for the right one.
  void drawEar(Canvas& head, int way) const {
    const auto [rx, ry] = cat.head;
    const auto [windX, windY] = pose.wind;
    const bool seen = pose.view != View::back;
    // Counted from the ear's outer root, inwards and upwards.
    const auto at = [&](double in, double up) {
      // Wind moves a point more the higher it is: not at all at the root, fully at 8 up. It is not
      // multiplied by way, so both ears trail in the same direction.
      const double loose = up / 8;
      return Point{way * (rx - 0.5 - in) + windX * loose, -up + windY * loose};
    };
    const double top = ry - 1;
    switch (cat.ears) {
      case Ears::pointed:
        head.polygon({at(0, 0), at(1, top + 6 * cat.earSize), at(rx - 2, top)}, cat.coat.base);
        if (seen)
          head.polygon({at(1.5, top - 2), at(1.8, top + 3.5 * cat.earSize), at(rx - 3.5, top - 0.5)},
                       cat.inner);
        break;
      case Ears::tall:
        head.polygon({at(0, 0), at(-0.5, top + 9.5), at(3.5, top + 6), at(rx - 2.5, top)}, cat.coat.base);
        if (seen) head.polygon({at(1.5, top - 2), at(0.8, top + 6.5), at(rx - 4.5, top)}, cat.inner);
        break;
      case Ears::round: {
        const Point middle = at(1.5, top + 0.5);
        head.ellipse(middle.x, middle.y, 3.6, 3.6, cat.coat.base);
        if (seen) head.ellipse(middle.x, middle.y, 1.8, 1.8, cat.inner);
        break;
      }
      case Ears::fins:
        head.polygon(
            {at(0.5, top - 3), at(-3.5, top + 0.5), at(-1.5, top + 2), at(-4, top + 6.5), at(rx - 3, top)},
            cat.coat.base);
        if (seen) head.polygon({at(1.5, top - 2), at(-2, top + 4.5), at(rx - 4, top)}, cat.inner);
        break;
      case Ears::lynx:
        head.polygon({at(0, 0), at(0, top + 4), at(-1, top + 7), at(2, top + 5), at(rx - 2.5, top)},
                     cat.coat.base);
        if (seen) head.polygon({at(1.5, top - 2), at(1.5, top + 3), at(rx - 4, top)}, cat.inner);
        break;
    }
  }

  void drawHelmet(Canvas& head) const {
    const auto [rx, ry] = cat.head;
    head.polygon(
        {{-rx, -3}, {-rx + 1, -ry - 1}, {-rx / 2, -ry - 3}, {rx / 2, -ry - 3}, {rx - 1, -ry - 1}, {rx, -3}},
        kGreen);
    head.rect(-rx - 1, -4, 2 * rx + 2, 1, kGreen.dark);
    head.pixels(side ? -3 : -1, -ry - 1, {".y.", "yyy", "y.y"}, {{'y', kYellow.base}});
  }

  void drawBow(Canvas& head, double x, double y) const {
    head.polygon({{x, y}, {x - 4.5, y - 3}, {x - 4.5, y + 3}}, kRed);
    head.polygon({{x, y}, {x + 4.5, y - 3}, {x + 4.5, y + 3}}, kRed);
    head.rect(x - 1, y - 1, 2, 2, kRed.light);
  }

  void drawFace(Canvas& head) const {
    // In side view the far eye is tied to the head's width, so it stays near the rim: radius 9
    // gives column -7, radius 11 gives -9. It is also drawn 2 wide instead of 3.
    const int left = side ? std::lround(2 - cat.head.x) : -6, right = side ? 0 : 3;  // the eyes
    const int nose = side ? -5 : -2;
    head.within({cat.coat, cat.patch}, [&] {
      head.ellipse(nose + 2.5 - (side ? 0 : 0.5), 3, cat.head.x * 0.66, cat.head.y * 0.52, cat.bib);
    });
    drawEye(head, left, side ? 2 : 3);
    drawEye(head, right, 3);
    if (cat.brows) {
      head.line({left - 0.5, -4.5}, {left + 1.5, -3.5}, cat.mark);
      head.line({right + 3.5, -4.5}, {right + 0.5, -3.5}, cat.mark);
    }
    if (cat.wear == Wear::moon)
      head.pixels(side ? -3 : -1, -6, {".yy", "yy.", "yy.", ".yy"}, {{'y', kYellow.base}});
    const auto mouth = [&](std::initializer_list<std::string_view> rows) {
      head.pixels(nose, 2, rows, {{'p', kPink.base}, {'l', cat.line}, {'r', kRed.base}});
    };
    switch (pose.mouth) {
      case Mouth::still: return mouth({".pp.", "", "ll.l"});
      case Mouth::smile: return mouth({".pp.", "l..l", ".ll."});
      case Mouth::cry: return mouth({".pp.", "llll", "lrrl", ".ll."});
    }
  }

  void drawEye(Canvas& head, int x, int width) const {
    const auto draw = [&](std::initializer_list<std::string_view> rows) {
      // Wide eyes need a pale ground around the pupil, so eyes in the outline colour switch to
      // white here.
      const Color white = cat.eye == kOutline ? kWhite.light : cat.eye;
      head.pixels(x, -2, rows,
                  {{'e', cat.eye},
                   {'k', kOutline},
                   {'s', kWhite.light},
                   {'w', white},
                   {'l', cat.line},
                   {'c', cat.coat.dark}});
    };
    const bool narrow = width == 2;
    switch (pose.eyes) {
      case Eyes::open: return narrow ? draw({"se", "ke", "ke", "ee"}) : draw({"see", "eke", "eke", "eee"});
      case Eyes::half: return narrow ? draw({"cc", "cc", "ke", "ee"}) : draw({"ccc", "ccc", "eke", "eee"});
      case Eyes::closed: return narrow ? draw({"", "", "", "ll"}) : draw({"", "", "", "lll"});
      case Eyes::happy: return narrow ? draw({".l", "l."}) : draw({".l.", "l.l"});
      // The two eyes mirror each other and pinch towards the nose. Position decides which is
      // which, since in front view both have the same width.
      case Eyes::tight: return x < -1 ? draw({"", "l.", ".l", "l."}) : draw({"", ".l", "l.", ".l"});
      case Eyes::wide: return narrow ? draw({"ww", "wk", "wk", "ww"}) : draw({"www", "wkw", "wkw", "www"});
    }
  }

  // Look and pose are borrowed, so both must outlive the rig. The functions below use it up within
  // one call.
  const CatLook& cat;
  const CatPose& pose;
  const bool side;
  // Members are initialised in the order they are declared here, and middle calls restingY(),
  // which reads bodyY. It must stay below it.
  const double bodyX, bodyY;
  const Point stand, middle;
  Canvas picture{kCatWidth, kCatHeight};
};
}  // namespace

Canvas drawCat(const CatLook& look, const CatPose& pose) { return Rig(look, pose).draw(); }

// Of the pose, this shows the view, face, wind and looking back; turning and mirroring of the
// whole cat have no effect. Outlining comes before trimming, so the outline is part of the final
// size.
Canvas drawCatHead(const CatLook& look, const CatPose& pose) {
  Canvas head = Rig(look, pose).drawHead(0);
  head.outline();
  return head.trimmed();
}
