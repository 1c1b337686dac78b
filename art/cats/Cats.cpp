#include <cmath>
#include <numbers>

#include "Album.h"
#include "CatRig.h"

namespace {
using enum CatPose::View;
using enum CatPose::Eyes;
using enum CatPose::Mouth;
using Poses = std::vector<CatPose>;

constexpr double kTurn = 2 * std::numbers::pi;

// One step of a gait: the paws swing in pairs, the near foreleg with the far hind leg.
CatPose step(double phase, double stride, double lift) {
  CatPose pose;
  for (int i = 0; i < 4; ++i) {
    const double angle = kTurn * (phase + (i == 1 || i == 2 ? 0.5 : 0));
    pose.paws[i] = {-stride * std::cos(angle), std::min(0.0, -lift * std::sin(angle))};
  }
  return pose;
}

Poses walk() {
  Poses poses;
  for (const auto& [body, head] : {std::pair{0, 1}, {-1, 0}, {-2, -1}, {-1, -1}, {0, 0}, {0, 1}}) {
    const double phase = poses.size() / 6.0;
    CatPose pose = step(phase, 3, 3);
    pose.body.y = body;
    pose.head.y = head - body;
    pose.tail = 0.25 * std::sin(kTurn * (phase - 0.2));
    pose.wind.y = body < -1 ? 1 : 0;
    poses.push_back(pose);
  }
  return poses;
}

// The wall stands left of the cat, which runs up on it.
Poses climb() {
  Poses poses;
  for (int i = 0; i < 6; ++i) {
    CatPose pose = step(i / 6.0, 4, 3);
    pose.body = {0, i % 3 == 1 ? 0.0 : 1.0};
    pose.stretch = 1.1;
    pose.head = {-1, 3};
    pose.tail = -0.7 + 0.2 * std::sin(kTurn * i / 6);
    pose.wind.x = 2;
    pose.quarters = 1;
    pose.moved = {-4, -8};
    poses.push_back(pose);
  }
  return poses;
}

const Poses kStand{{}, {.tail = 0.2, .eyes = half}, {.tail = 0.4, .wind = {-1, 0}, .eyes = closed}, {.tail = 0.2, .eyes = half}};
const Poses kTurnAround{{.view = front}, {.stretch = 0.9, .head = {1, 0}, .tail = 0.3, .mirrored = true}};
const Poses kJump{
    {.body = {0, -2}, .lean = 0.5, .stretch = 1.15, .head = {0, -1}, .paws = {{{-5, -8}, {-5, -6}, {4, 0}, {3, -1}}}, .tail = -0.9, .wind = {1, 2}},
    {.body = {0, -2}, .lean = 0.5, .stretch = 1.15, .head = {0, -1}, .paws = {{{-5, -7}, {-4, -7}, {4, -1}, {4, 0}}}, .tail = -0.7, .wind = {2, 2}}};
const Poses kFall{
    {.body = {0, -2}, .lean = -0.15, .paws = {{{-3, -1}, {-1, -3}, {3, -2}, {1, 0}}}, .tail = 0.6, .wind = {0, -2}, .eyes = wide},
    {.body = {0, -2}, .lean = -0.15, .paws = {{{-1, -2}, {-3, -1}, {1, 0}, {3, -2}}}, .tail = 0.9, .wind = {0, -1}, .eyes = wide}};
const Poses kSlide{
    {.body = {2.5, -3}, .lean = 1.4, .head = {0, 1}, .paws = {{{17.5, 24}, {17.5, 21}, {17.5, 36}, {17.5, 33}}}, .holds = true, .tail = 1.8, .wind = {0, -1}},
    {.body = {2.5, -3}, .lean = 1.4, .head = {0, 1}, .paws = {{{17.5, 24}, {17.5, 21}, {17.5, 36}, {17.5, 33}}}, .holds = true, .tail = 2.1, .wind = {0, -2}}};
const Poses kRun{
    {.body = {0, 1}, .stretch = 0.9, .head = {-1, 1}, .paws = {{{4, 0}, {3, -1}, {-4, 0}, {-5, -1}}}, .tail = -0.2, .wind = {1, -1}},
    {.body = {0, -2}, .lean = 0.3, .stretch = 1.2, .head = {-1, 0}, .paws = {{{-4, -6}, {-3, -5}, {4, 0}, {3, 0}}}, .tail = -0.5, .wind = {2, 1}},
    {.body = {0, -2}, .stretch = 1.25, .head = {-2, 0}, .paws = {{{-6, -3}, {-5, -4}, {6, -3}, {5, -4}}}, .tail = -0.6, .wind = {2, 1}},
    {.body = {0, 0}, .lean = -0.25, .stretch = 1.05, .head = {-1, 1}, .paws = {{{-2, 0}, {-3, 0}, {3, -4}, {2, -5}}}, .tail = -0.2, .wind = {2, -1}}};
const Poses kBrake{
    {.body = {2, 1}, .lean = -0.2, .paws = {{{5, 0}, {4, 0}, {5, 0}, {4, 0}}}, .tail = 0.3, .wind = {2, 0}, .eyes = tight, .mirrored = true},
    {.body = {2, 1}, .lean = -0.2, .head = {0, 1}, .paws = {{{5, 0}, {4, 0}, {5, 0}, {4, 0}}}, .tail = 0.5, .wind = {2, 1}, .eyes = tight, .mirrored = true}};
const Poses kHop{
    {.body = {0, -3}, .lean = 0.7, .head = {1, 0}, .paws = {{{-3, -9}, {-2, -8}, {-1, -3}, {-2, -4}}}, .tail = -0.8, .wind = {1, 1}},
    {.body = {0, -3}, .lean = 0.3, .head = {0, 0}, .paws = {{{-4, -6}, {-3, -7}, {1, -3}, {0, -4}}}, .tail = -0.4, .wind = {1, 1}}};
const Poses kFallRun{
    {.body = {0, -2}, .lean = -0.35, .stretch = 1.15, .head = {-1, 0}, .paws = {{{-4, -2}, {-3, -3}, {5, -7}, {4, -8}}}, .tail = 0.3, .wind = {1, -2}},
    {.body = {0, -3}, .stretch = 1.2, .paws = {{{-6, -8}, {-5, -8}, {6, -8}, {5, -8}}}, .tail = 0.3, .wind = {0, -2}, .eyes = happy},
    {.body = {0, -2}, .stretch = 1.2, .paws = {{{-5, -3}, {-4, -3}, {5, -3}, {4, -3}}}, .tail = 0.0, .wind = {0, 1}, .eyes = happy}};
const Poses kHurt{
    {.body = {1, -1}, .lean = 0.6, .head = {2, 0}, .paws = {{{-6, -7}, {-5, -9}, {-4, -2}, {-2, -4}}}, .tail = 0.4, .wind = {-2, 1}, .eyes = tight, .mouth = cry},
    {.body = {1, -1}, .lean = 0.6, .head = {2, 1}, .paws = {{{-6, -9}, {-5, -7}, {-4, -4}, {-2, -2}}}, .tail = 0.7, .wind = {-1, 2}, .eyes = tight, .mouth = cry}};
const Poses kLevelStart{
    {.body = {0, 1}, .stretch = 1.1, .head = {0, 1}, .tail = -0.3, .eyes = closed},
    {.body = {0, -1}, .stretch = 0.95, .head = {0, -1}, .tail = 0.3, .wind = {1, 1}, .eyes = happy, .mouth = cry},
    {.head = {0, -1}, .tail = 0.5, .eyes = happy, .mouth = cry},
    {.tail = 0.2}};
const Poses kSwim{
    {.body = {0, -3}, .lean = 0.2, .stretch = 1.2, .head = {-1, 1}, .paws = {{{3, -1}, {2, -2}, {6, -2}, {5, -3}}}, .tail = -0.6, .wind = {2, 1}},
    {.body = {0, -3}, .lean = 0.1, .head = {0, 1}, .paws = {{{-5, -5}, {-4, -6}, {1, -2}, {0, -3}}}, .tail = -0.2, .wind = {1, 0}}};
const Poses kRopeHang{
    {.body = {0, -4}, .lean = 1.5, .head = {-1, 2}, .paws = {{{20, 22}, {20, 26}, {20, 38}, {20, 34}}}, .holds = true, .tail = -1},
    {.body = {0, -4}, .lean = 1.5, .stretch = 0.9, .head = {-1, 2}, .paws = {{{20, 26}, {20, 22}, {20, 35}, {20, 38}}}, .holds = true, .tail = -1.2}};
const Poses kBack{{.view = back}, {.view = back, .tail = 0.3}, {.view = back, .tail = 0.6}, {.view = back, .tail = 0.3}};

const CatLook kAlex{.coat = kGrey, .mark = kGrey.dark, .stripes = true};

void enter(const std::string& set, const CatLook& look, const std::string& stem, const Poses& poses) {
  clip(Sheet::sprites, set + stem + "Anim_", poses.size(), [=](int frame) { return drawCat(look, poses[frame]); });
}
}  // namespace

const Album::Page cats([] {
  const std::pair<const char*, Poses> clips[] = {
      {"Stand", kStand}, {"Walk", walk()}, {"Turn", kTurnAround}, {"Jump", kJump}, {"Fall", kFall}, {"Climb", climb()}, {"Slide", kSlide}, {"Run", kRun}, {"Brake", kBrake}, {"Hop", kHop}, {"FallRun", kFallRun}, {"Hurt", kHurt}, {"LevelStart", kLevelStart}, {"Swim", kSwim}, {"RopeHanging", kRopeHang}, {"Back", kBack}};
  for (const auto& [stem, poses] : clips) enter("hero", kAlex, stem, poses);
});
