// A penguin that feels the cold, with all it owns on its back.
#include "Traveler.h"

namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

// Draws a penguin from a Pose and a Gear, and enters its clips under two names. Gear decides what
// it holds or stands on, and traveler asks for it at several points on the way from the far foot
// to the near mitten. The small functions after it build or adjust poses for the tables in page.
// ridingTraveler stands outside the unnamed namespace, so other files can have the penguin as a
// passenger.
enum Gear { nothing, snowball, skates, rod };

// What falls out of its pack: a sock, a mug, a fish.
void spill(Canvas& c, double time) {
  const std::initializer_list<Canvas::Key> key{
      {'e', kOutline}, {'r', kRed.base}, {'w', kWhite.light}, {'b', kBlue.light}, {'y', kYellow.base}};
  // Quarters of time give 0, 1, 0, 1. The sock drops by 2 while the mug rises by 1 and the fish by
  // 2, so they tumble against each other.
  const int bounce = int(time * 4) % 2;
  c.pixels(1, 2 + 2 * bounce, {"..eee.", ".ewwe.", ".erre.", "eewwe.", "errre.", "eeee.."}, key);
  c.pixels(12, 1 - bounce, {".eeee.ee", "ebbbbebe", "ebebbbbe", "ewwbbebe", ".eeee.ee"}, key);
  c.pixels(25, 5 - 2 * bounce, {"eeeee..", "eyyyeee", "eyyye.e", "eyyyeee", "eeeee.."}, key);
}

// With a snowball, `reach` is how much of it is still missing.
Canvas traveler(const Pose& pose, Gear gear) {
  Figure f(pose, 25);
  Canvas& c = f.c;
  // Feet and hem move up by 2 to make room for the blades.
  const double lift = gear == skates ? 2 : 0;
  // Foot 0 is the far one, darker and drawn before the pack and the coat. Foot 1 comes after them
  // and lies in front.
  const auto foot = [&](int i) {
    const Point at{f.x(i, i ? 0 : 2, 3) + pose.feet[i].x, pose.feet[i].y - lift};
    f.shoe(at.x, at.y, 4, 2, i ? kOrange.base : kOrange.dark);
    if (gear == skates)
      c.sticker(at.x - 4, at.y, {"s.e.e.", "ssssss"}, {{'s', kSilver.light}, {'e', kOutline}});
  };
  const Point shoulder = f.joint({f.x(1, -1, 5), -6});
  // Of the two hands only the second is read, which is why hand leaves the first one empty.
  const Point mitten{shoulder.x + f.x(1) + pose.hands[1].x, shoulder.y + 2 + pose.hands[1].y};
  f.whole([&] {
    foot(0);
    f.on({f.x(-7), -7}, {0, pose.wind.y}, [&] {
      c.rect(-3, -5, 6, 9, kBrown);
      c.over(kOutline, [&] { c.ellipse(f.x(-0.5), -7, 3, 2.6, kLeaf); });
      c.dot(f.x(-0.5), -7, kGreen.base);
      c.rect(-3, -1, 6, 1, kSand.base);
    });
    c.over(kOutline, [&] {
      f.soft([&] { c.polygon({{-4, -9}, {4, -9}, {6, -2 - lift}, {-6, -2 - lift}}, kRed); });
    });
    f.soft([&] { c.rect(-6, -3 - lift, 12, 1.4, kWhite.base); });
    foot(1);
    f.on({f.x(1), -8}, pose.head, [&] {
      c.over(kOutline, [&] {
        c.polygon({{-4, -7}, {f.x(-3), -12}, {4, -7}}, kRed.base);
        c.ellipse(0, -4, 7, 5.8, kRed);
      });
      c.ellipse(f.x(1.5), -4, 5.4, 4.4, kNavy.light);
      for (const int side : {-1, 1}) c.ellipse(f.x(1.5) + 2.3 * side, -3.4, 2.8, 3.2, kWhite.light);
      f.eyes({f.x(1.5), -4}, 2.5, kWhite.dark);
      c.sticker(f.x(3) - 2, -2, {"yyyy", ".oo."}, {{'y', kOrange.base}, {'o', kOrange.dark}});
      c.ellipse(f.x(-3.5) + pose.wind.x, -12, 1.7, 1.7, kWhite);
    });
    // The radius is 4 - reach, so at 4 there is nothing left to draw. Toss uses that once the ball
    // has been thrown.
    if (gear == snowball && pose.reach < 4)
      c.over(kOutline,
             [&] { c.ellipse(mitten.x + f.x(2), mitten.y - 1, 4 - pose.reach, 4 - pose.reach, kSnow); });
    if (gear == rod) c.line(mitten, {13.5, -15}, kWood.base);
    // A mitten held this high is drawn without its arm. Aim does that: 2 - 13 puts it 11 above the
    // shoulder.
    if (mitten.y > -12) c.over(kRed.dark, [&] { c.rod(shoulder, mitten, 1.3, kRed.light); });
    c.ellipse(mitten.x, mitten.y, 1.6, 1.6, kNavy.light);
  });
  Canvas picture = f.done();
  // Drawn on the finished picture, at fixed columns and rows. Whoever moves the end of the rod
  // above must move this string too.
  if (gear == rod) picture.line({29, 11}, {29, 26}, kWhite.light);
  // The things fall in picture coordinates, so the tilt of the tumbling penguin does not carry
  // them along.
  if (pose.mouth == cry) spill(picture, pose.play);
  return picture;
}

std::array<Point, 2> hand(double x, double y) { return {{{}, {x, y}}}; }

Poses with(Poses poses, Point mitten) {
  // Multiplying by facing keeps the mitten on the front side through a turn: -5 becomes 5 at
  // facing -1, and 0 from the front. Whatever the hand held before is overwritten.
  for (Pose& pose : poses) pose.hands[1] = {mitten.x * pose.facing, mitten.y};
  return poses;
}

Poses waddling() {
  Poses poses = walking(2);
  // The mitten swings against the near foot. Its height is left as walking set it.
  for (Pose& pose : poses) pose.hands[1].x = -pose.feet[1].x;
  return poses;
}

Poses tumbling() {
  Poses poses;
  for (int i = 0; i < 4; ++i) {
    // One foot is up while the other is down: the heights are 0 and -2, then -2 and 0.
    const double kick = i % 2 ? 2 : 0;
    poses.push_back({.at = {0, 5},
                     .tip = 0.35,
                     .feet = {{{-3, -kick}, {-2, kick - 2}}},
                     .hands = hand(4, -3 - kick),
                     .play = i / 4.0,
                     .eyes = tight,
                     .mouth = cry});
  }
  return poses;
}

// It bends down, pats the snow into a ball, and is pleased.
Poses packing() {
  Poses poses;
  // reach falls from 3.2 to 0.2, so the ball grows from a radius of 0.8 to 3.8 while the mitten
  // pats it on every other frame.
  for (int i = 0; i < 7; ++i)
    poses.push_back({.tall = 0.75,
                     .lean = 4,
                     .hands = hand(-5 - i % 2, i % 2 ? -1 : 0),
                     .reach = 3.2 - i * 0.5,
                     .eyes = i % 2 ? tight : half});
  poses.push_back({.tall = 1.1, .hands = hand(-7, -4), .eyes = happy});
  poses.push_back({.hands = hand(-5, 0), .eyes = happy});
  return poses;
}

constexpr Point kCarrying{-5, 0};
const Pose kGliding{
    .lean = 6, .feet = {{{0, 0}, {8, -3}}}, .hands = hand(4, -1), .wind = {2, 0}, .eyes = happy};

const Album::Page page([] {
  // enterClips calls its drawing function with a Pose alone, so the gear is bound here, by value.
  // That is how travelerEnemy can be entered three times, with different gear for different clips.
  const auto enter = [](const char* name, Gear gear, const std::vector<Clip>& clips) {
    enterClips(name, clips, [gear](const Pose& pose) { return traveler(pose, gear); });
  };
  enter("travelerEnemy", nothing,
        {{"Stand", {{}}},
         {"Turn", turning()},
         {"Walk", waddling()},
         {"Hurt", tumbling()},
         {"Jump",
          {{.tall = 0.65, .lean = 2, .head = {0, 1}, .eyes = closed},
           {.at = {0, 1}, .tip = 0.4, .feet = {{{-4, -1}, {-3, 0}}}, .hands = hand(4, -4), .eyes = happy}}}});
  enter("travelerEnemy", rod,
        {{"Fish",
          {{.tall = 0.8, .facing = -1, .feet = {{{4, 0}, {5, 0}}}, .hands = hand(4, 0), .eyes = closed}}}});
  enter("travelerEnemy", skates,
        {{"IceWalk",
          {kGliding,
           {.lean = 3, .feet = {{{1, 0}, {1, 0}}}},
           {.lean = 6, .feet = {{{9, -2}, {-2, 0}}}, .hands = hand(-4, 0), .wind = {1, 0}},
           {.lean = 3, .feet = {{{1, 0}, {1, 0}}}}}},
         {"IceJump", {{.facing = 0, .feet = {{{-5, -1}, {5, -1}}}, .hands = hand(6, -3), .eyes = happy}}}});
  enter("snowTravelerEnemy", snowball,
        {{"Stand", with({{}}, kCarrying)},
         {"Turn", with(turning(), kCarrying)},
         {"Walk", with(walking(2), kCarrying)},
         {"Aim", {{.lean = -5, .feet = {{{-3, -2}, {1, 0}}}, .hands = hand(10, -13), .eyes = stern}}},
         {"Toss",
          {{.lean = 6, .feet = {{{-2, 0}, {5, -2}}}, .hands = hand(-8, -2), .reach = 4, .eyes = tight},
           {.lean = 3, .hands = hand(-5, 1), .reach = 4, .eyes = happy}}},
         {"MakeSnowball", packing()}});
  picture(Sheet::sprites, "travelerEnemyFishString", [] { return Canvas(1, 8, kWhite.light); });
});
}  // namespace

// Only wind and eyes come from the caller's pose. The seat, the feet and the hand are fixed, so
// setting them has no effect.
Canvas ridingTraveler(const Pose& pose) {
  return traveler(
      {
          .tall = 0.8,

          .feet = {{{0, -2}, {-2, 2}}},
          .hands = hand(-4, 0),
          .wind = pose.wind,
          .eyes = pose.eyes,
      },
      nothing);
}
