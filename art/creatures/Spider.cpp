// A spider that has knitted itself a sock for every foot. Beaten, it ends as a ball of its own wool.
#include "Figure.h"

namespace Spider { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

// Draws a spider from a Pose and enters its three clips, followed by two small pictures of its web
// that need no pose. The legs and their socks come first, so that the body covers where they
// start. Dizzy eyes replace body and head with a ball of wool, while the legs stay. Eight legs
// share the two feet of a Pose, and treading moves those two in opposite directions.
void sock(Canvas& c, Point at, int side) {
  const std::initializer_list<Canvas::Key> key{{'w', kWhite.base}, {'r', kBlue.base}};
  side < 0 ? c.sticker(at.x - 2, at.y - 1, {".ww", ".rr", "rrr"}, key)
           : c.sticker(at.x - 1, at.y - 1, {"ww.", "rr.", "rrr"}, key);
}

void wool(Canvas& c) {
  c.ellipse(0, -1, 8, 8, kBlue);
  c.within({kBlue}, [&] {
    // The .0 matters: an int variable inside these braces would be a narrowing conversion to
    // double, which does not compile.
    for (const int y : {-6, -3, 4, 7}) c.line({-8, y + 2.0}, {8, y - 4.0}, kBlue.dark);
    for (const int x : {-5, -1}) c.line({x + 0.0, 3}, {x + 5.0, 8}, kBlue.light);
  });
}

// Its middle is (0, 0). Its feet are what every other leg does; `reach` spreads them all.
Canvas spider(const Pose& pose) {
  Figure f(pose, 16, 16, 0);
  Canvas& c = f.c;
  const bool isWoundUp = pose.eyes == dizzy;
  f.whole([&] {
    // The legs of the right side, from top to bottom. side mirrors them for the left.
    constexpr struct {
      Point knee, foot;
    } kLegs[] = {{{6, -9}, {9, -11}}, {{9, -5}, {13, -5}}, {{9, 0}, {12.5, 1}}, {{7, 4}, {8.5, 6}}};
    for (const int side : {-1, 1})
      for (int leg = 0; leg < 4; ++leg) {
        const auto& [knee, foot] = kLegs[leg];
        // Neighbours on one side take different feet, and so do the two legs of a pair. With
        // treading(1) the top left foot sinks from -11 to -10 while the top right one rises to
        // -12. The knee follows by half.
        const double lift = pose.feet[(leg + (side > 0)) % 2].y;
        const Point end{side * foot.x, foot.y + lift};
        c.strip(
            {{side * 3.0, leg * 2 - 4.0, 0.6}, {side * knee.x, knee.y + lift / 2, 0.6}, {end.x, end.y, 0.6}},
            kOrange.dark);
        sock(c, end, side);
      }
    if (isWoundUp) {
      wool(c);
      c.over(kOutline, [&] { c.ellipse(0, -0.5, 5.5, 2.6, kSand); });
      // Ends the drawing here, so the ball gets neither body, head nor fangs.
      return f.eyes({0, 0}, 2.5, kSand.dark);
    }
    c.ellipse(0, -4, 6, 5, kBrown);
    f.mark({0, -5.5}, {"y...y...y.", ".y.y.y.y.y", "..y...y..."}, {{'y', kSand.base}});
    f.on({0, 2}, pose.head, [&] {
      // The fangs go in before the face, which hides their upper ends.
      for (const int side : {-1, 1})
        c.polygon({{side * 1.0, 3}, {side * 2.0, 7.5}, {side * 3.5, 3}}, kWhite.light);
      c.over(kOutline, [&] { c.ellipse(0, 0, 6, 4.5, kSand); });
      f.eyes({0, -0.5}, 2.5, kSand.dark);
      if (pose.mouth == cry) f.mouth({0, 2});
    });
  });
  return f.done();
}

constexpr std::array<Point, 2> treading(double lift) { return {{{0, lift}, {0, -lift}}}; }

// Hurt is one frame of fright, then three of wool that rocks by 0.2 to each side and comes to
// rest.
const Album::Page page([] {
  enterClips(
      "spiderEnemy",
      {{"Stand",
        {{},
         {.feet = treading(1), .eyes = half},
         {.feet = treading(-1), .eyes = closed},
         {.feet = treading(1), .eyes = half}}},
       {"Move",
        {{.feet = treading(1.5), .eyes = stern}, {.head = {0, 1}, .feet = treading(-1.5), .eyes = stern}}},
       {"Hurt",
        {{.feet = treading(1.5), .eyes = wide, .mouth = cry},
         {.tip = 0.2, .feet = treading(-1.5), .eyes = dizzy},
         {.tip = -0.2, .feet = treading(1.5), .eyes = dizzy},
         {.feet = treading(-1), .eyes = dizzy}}}},
      spider);
  picture(Sheet::sprites, "spider_web_base", [] {
    Canvas c(8, 4);
    c.pixels(0, 0, {"wwwwwwww", "w.swws.w", ".wsw.ww.", "..www..."},
             {{'w', kWhite.base}, {'s', kWhite.dark}});
    return c;
  });
  picture(Sheet::sprites, "spider_web_body", [] {
    Canvas c(4, 4);
    c.rect(1, 0, 1, 4, kWhite.base);
    c.rect(2, 0, 1, 4, kLavender.base);
    return c;
  });
});
}}  // namespace Spider
