// A scarecrow that scares nobody: a crow has been living under its hat all along.
#include "Parts.h"

namespace Scarecrow { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

// Draws a scarecrow in the Pose it is given and enters five clips of such poses in the album. The
// drawing runs from back to front: pole, straw and sleeves, smock, then the head with the hat on
// top. A crying mouth is the switch that brings out the crow, and only unmasked sets it. kClips
// stands above page, whose function reads it.
void hat(Canvas& c) {
  c.polygon({{-4.5, 0}, {-2.5, -5}, {2.5, -5}, {4.5, 0}}, kOrange);
  c.rect(-4, -2, 8, 1, kRed.base);
  c.strip({{-8, 0.5, 0.8}, {0, -0.3, 1.1}, {8, 0.5, 0.8}}, kOrange.light);
}

// `reach` lifts the hat; its feet are the end of its pole.
Canvas scarecrow(const Pose& pose) {
  Figure f(pose, 33);
  Canvas& c = f.c;
  // Only the exact values 1, -1 and 0 get the full span of 9. A facing in between, such as 0.5,
  // shortens both arms to 5.
  const double span = pose.facing == 1 || pose.facing == -1 || pose.facing == 0 ? 9 : 5;
  f.whole([&] {
    c.strip({{0, -7 * pose.tall, 1}, {pose.feet[0].x, pose.feet[0].y - 1, 1}}, kBrown);
    for (const int i : {0, 1}) {
      const int side = i ? 1 : -1;
      // A hand's x is ignored, because the span fixes how far out the cuff is. Its y moves the
      // cuff up or down from the shoulder.
      const Point shoulder = f.joint({0, -11}), cuff{side * span, shoulder.y + pose.hands[i].y};
      for (const int straw : {-2, 0, 2})
        c.line(cuff, {cuff.x + side * 3.4, cuff.y + straw + pose.hands[i].y / 3}, kYellow.base);
      c.rod(shoulder, cuff, 1.8, kBlue);
    }
    f.soft([&] {
      for (const int straw : {-3, 3}) c.strip({{straw * 0.8, -6, 1}, {straw * 1.3, -3.5, 0.6}}, kYellow.base);
      c.polygon({{-4, -12}, {4, -12}, {5, -5}, {2, -6}, {0, -4.5}, {-2, -6}, {-5, -5}}, kBlue);
    });
    f.mark(f.joint({f.x(-2), -8}), {"rp", "pr"}, {{'r', kRed.base}, {'p', kPink.light}});
    f.on({0, -12}, pose.head, [&] {
      // The play values 0, 0.25, 0.5 and 0.75 give 0, 1, 0, 1 here, so the crow hops between rows
      // -15 and -14.
      if (pose.mouth == cry)
        c.sticker(-5, -15 + int(pose.play * 4) % 2,
                  {"...kkk...", "..kwekk..", "ookwekk.k", ".okkkkkkk", "...kkkkk.", "...kkkk.."},
                  {{'k', kLavender.dark}, {'w', kWhite.light}, {'e', kOutline}, {'o', kOrange.base}});
      c.over(kOutline, [&] { c.ellipse(0, -4.5, 6, 5, kSand); });
      f.eyes({f.x(1.5), -5}, 2.5, kSand.dark);
      if (pose.mouth == cry)
        f.mark({0, -1}, {"lll"}, {{'l', kBrown.dark}});
      else
        f.mark({f.x(1.5), -1}, {"l...l", ".lll."}, {{'l', kBrown.base}});
      c.over(kOutline, [&] {
        // In the last Hurt pose reach is 7 and wind 6.5, which puts the hat at (6.5, -16.5) with a
        // tilt of 0.81.
        c.placed({.at = {pose.wind.x, -9.5 - pose.reach}, .angle = pose.wind.x / 8}, [&] { hat(c); });
      });
    });
  });
  return f.done();
}

std::array<Point, 2> arms(double left, double right) { return {{{0, left}, {0, right}}}; }

// It believes that it flies.
Poses flapping() {
  Poses poses;
  // y grows downwards, so a positive lift lowers the arms, and the hat rises by 2 as they go down.
  for (const double lift : {-4, -2, 2, 4, 2, -2})
    poses.push_back(
        {.feet = {{{lift / 3, 0}}}, .hands = arms(lift, lift), .reach = lift > 0 ? 2.0 : 0.0, .eyes = happy});
  return poses;
}

Poses unmasked() {
  Poses poses;
  for (int i = 0; i < 4; ++i) {
    const double flail = i % 2 ? 3 : -3;
    poses.push_back({.at = {0, 4},
                     .facing = 0,
                     .feet = {{{flail, 0}}},
                     .hands = arms(flail, -flail),
                     .play = i / 4.0,
                     .reach = 6.0 + i % 2,
                     .wind = {5 + 0.5 * i, 0},
                     .eyes = dizzy,
                     .mouth = cry});
  }
  return poses;
}

const std::vector<Clip> kClips{
    {"Stand", {{}}},
    {"Turn", turning()},
    {"Jump", flapping()},
    {"Ground", {{.tall = 0.62, .hands = arms(-4, -4), .reach = -1, .eyes = tight}}},
    {"Hurt", unmasked()}};
const Album::Page page([] { enterClips("scarecrow", kClips, scarecrow); });
}}  // namespace Scarecrow
