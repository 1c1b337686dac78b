// Small fish that bite. Beaten, nothing is left of them but head, bones and tail.
#include <cmath>

#include "Parts.h"

namespace Fishes { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

struct FishLook {
  Tones back, belly, fins;
  enum { crest, cap, wings, lamp } wears;
  bool stripes = false;
};
constexpr FishLook kRiver{kOrange, kPeach, kRed, FishLook::crest};
constexpr FishLook kSea{kPink, kPeach, kPlum, FishLook::cap, true};
constexpr FishLook kSeaJumper{kLeaf, kPeach, kMint, FishLook::wings};
constexpr FishLook kAngler{kLavender, kSilver, kTeal, FishLook::lamp};

// A light bulb on a rod. It burns out with its owner.
void lamp(Figure& f, double sway) {
  Canvas& c = f.c;
  const Point socket{f.x(11) + sway, -18};
  c.strip({{f.x(1), -12, 0.7}, {f.x(2), -18, 0.6}, {f.x(7), -20, 0.6}, {socket.x, socket.y, 0.6}},
          kTeal.base);
  const bool burns = f.pose.eyes != dizzy;
  c.sticker(socket.x - 2.5, socket.y - 1, {".sss.", ".bbb.", "blbbb", "bbfbb", ".bbb."},
            {{'s', kSilver.dark},
             {'b', burns ? kYellow.base : kStone.dark},
             {'l', burns ? kWhite.light : kStone.light},
             {'f', burns ? kYellow.light : kOutline}});
}

// `play`: the beat of its tail; `reach`: how far that is bent upwards. It lies on the floor of its frame.
Canvas fish(const FishLook& look, const Pose& pose) {
  Figure f(pose, 22, 16, 6);
  Canvas& c = f.c;
  const double beat = std::sin(kTurn * pose.play), side = std::abs(pose.facing);
  const bool isBones = pose.eyes == dizzy;
  const Point root{f.x(-6.5), -6 - pose.reach / 2};
  f.whole([&] {
    const double span = 6 - 1.5 * std::abs(beat), swing = 1.5 * beat - pose.reach;
    fan(c, root, {{f.x(-span), swing - 5}, {f.x(-span), swing + 5}, 2, 0.65}, look.fins, look.fins.dark);
    if (isBones) {
      c.strip({{root.x, root.y, 0.7}, {0, -6, 0.7}}, kWhite.base);
      for (const double x : {1.5, 4.5}) c.rect(x - 0.5, -11 + x / 2, 1, 10 - x, kWhite.base);
    } else if (look.wears == FishLook::crest) {
      fan(c, {f.x(-1), -9}, {{f.x(2), -8}, {f.x(-7), -4 + beat}, 3, 0.7}, look.fins, look.fins.dark);
    }
    if (look.wears == FishLook::lamp) lamp(f, beat);
    c.over(look.back.dark, [&] {
      isBones ? c.ellipse(-5, -6, 5, 6, look.back) : c.ellipse(f.x(1.5), -6.5, 6 + 3 * side, 6.5, look.back);
    });
    dye(c, look.back, look.belly, [&](Color color) {
      c.ellipse(f.x(2), 1, 9, 4.5, color);
      if (look.stripes && !isBones) c.rect(f.x(-2.5) - 1, -13, 2, 12, color);
    });
    const std::initializer_list<Canvas::Key> key{{'w', kWhite.light}, {'k', kOutline}, {'r', kWine.base}};
    const auto mouth = [&](std::initializer_list<std::string_view> rows) {
      c.onArt([&] { c.sticker(f.x(6.5) - 3.5, -6, rows, key); });
    };
    pose.mouth == cry ? mouth({"kkkkkkk", "kwrwrwk", "krrrrrk", "kwrwrwk", ".kkkkk."})
                      : mouth({".......", "kkkkkkk", "wkwkwkw", "wwwwwww"});
    if (look.wears == FishLook::lamp && pose.mouth != cry && side > 0.5)  // an underbite
      c.sticker(f.x(7) - 4.5, -7, {"w........", "wkkwkkkkk", "wkkwkkwkk", "jjjjjjjjk", ".jjjjjjj."},
                {{'w', kWhite.light}, {'k', kOutline}, {'j', look.back.light}});
    for (const int i : {0, 1}) {
      if (i == 0 && side > 0.5) continue;
      const auto eye = [&](std::initializer_list<std::string_view> rows) {
        c.sticker(f.x(i, 4.5, 4) - 2.5, -11, rows, key);
      };
      isBones             ? eye({".....", ".k.k.", "..k..", ".k.k."})
      : pose.eyes == wide ? eye({".www.", "wwkww", "wwwww", ".www."})
      : pose.facing >= 0  ? eye({".wwww", "wkkww", "wkkww", ".www."})
                          : eye({"wwww.", "wwkkw", "wwkkw", ".www."});
    }
    if (look.wears == FishLook::wings && !isBones)
      c.over(look.back.dark, [&] {
        fan(c, {0, -6}, {{f.x(-2), -10 + 3 * beat}, {f.x(-9), -4 + 2 * beat}, 3}, look.fins, look.fins.dark);
      });
    else if (!isBones)
      c.polygon({{f.x(0), -5}, {f.x(-4), -6 - beat}, {f.x(-3), -2 - beat}}, look.fins.base);
    if (look.wears == FishLook::cap)
      c.placed({.at = {f.x(0), -11 + pose.wind.y}}, [&] {
        c.over(kOutline, [&] {
          c.rect(-4, -4, 8, 2, kWhite.base);
          c.rect(-3, -2, 6, 1, kNavy.light);
          c.rect(-1, -5, 2, 1, kRed.base);
        });
      });
  });
  return f.done();
}

std::vector<Clip> swimming() {
  Poses strokes;
  for (int i = 0; i < 6; ++i) strokes.push_back({.play = i / 6.0, .mouth = i >= 4 ? cry : still});
  return {{"Swim", strokes}, {"Turn", {{.facing = 0.3}, {.facing = -0.3}, {.facing = -1}}}};
}

const std::vector<Clip> kOutOfLuck{
    {"Stuck",
     {{.tip = 0.25, .reach = 5, .wind = {0, -1}, .eyes = wide, .mouth = cry},
      {.tip = -0.1, .reach = -1, .eyes = wide}}},
    {"Hit",
     {{.at = {0, 2}, .tip = 0.2, .reach = 3, .wind = {0, -2}, .eyes = dizzy, .mouth = cry},
      {.at = {0, 2}, .wind = {0, -3}, .eyes = dizzy},
      {.at = {0, 2}, .tip = -0.2, .reach = -3, .wind = {0, -4}, .eyes = dizzy, .mouth = cry},
      {.at = {0, 2}, .wind = {0, -3}, .eyes = dizzy}}}};

const std::vector<Clip> kLeaping{{"Jump",
                                  {{.at = {0, 2}, .tip = 0.45, .play = 0.25, .reach = -2, .mouth = cry},
                                   {.at = {0, 2}, .tip = 0.35, .play = 0.75, .reach = 2, .mouth = cry}}}};

void enter(const char* name, const FishLook& look, const std::vector<Clip>& clips) {
  enterClips(name, clips, [&look](const Pose& pose) { return fish(look, pose); });
}

const Album::Page page([] {
  for (const auto& clips : {swimming(), kOutOfLuck}) {
    enter("riverFishEnemy", kRiver, clips);
    enter("seaFishEnemy", kSea, clips);
    enter("seaJumperFishEnemy", kSeaJumper, clips);
  }
  enter("seaJumperFishEnemy", kSeaJumper, kLeaping);
  for (const auto& clips : {swimming(), kLeaping, {kOutOfLuck.back()}})
    enter("anglerFishEnemy", kAngler, clips);
});
}}  // namespace Fishes
