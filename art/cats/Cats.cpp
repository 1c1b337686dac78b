/*
 * Describes the movements of the cats as lists of poses and enters the resulting sprites in the
 * album. Poses are written out by hand or computed from sine waves, gathered into named clips, and
 * combined with a look in a set for each cat. The page at the end walks through the sets, and
 * every frame is drawn by the rig from one look and one pose, so different cats can share a clip.
 * The tables are copied into one another while the program starts, so each must stand above those
 * that use it. The order of the sets matters too, because some clips pick cats by number.
 */
#include <cmath>

#include "Album.h"
#include "CatLooks.h"

namespace {
using enum CatPose::View;
using enum CatPose::Eyes;
using enum CatPose::Mouth;
using Poses = std::vector<CatPose>;

// One step of a gait: the paws swing in pairs, the near foreleg with the far hind leg.
CatPose step(double phase, double stride, double lift) {
  CatPose pose;
  for (int i = 0; i < 4; ++i) {
    // Phase counts whole rounds, so adding 0.5 puts the second pair exactly opposite the first.
    const double angle = kTurn * (phase + (i == 1 || i == 2 ? 0.5 : 0));
    // The sine would push a paw below the ground for half of the round; the minimum keeps it at 0
    // there.
    pose.paws[i] = {-stride * std::cos(angle), std::min(0.0, -lift * std::sin(angle))};
  }
  return pose;
}

// Five frames make a round; the sixth one rests on the way back to the first.
Poses walk() {
  Poses poses;
  // Both numbers are heights against standing still. The rig puts the head on top of the body's
  // movement, so the body's part is subtracted below: body -2 and head -1 give a head offset of 1.
  for (const auto& [body, head] : {std::pair{0, 1}, {-1, 0}, {-2, -1}, {-1, -1}, {0, 0}, {0, 1}}) {
    // Taken from the number of poses so far, so it must be read before the new one is added. The
    // frames get 0, 0.2, 0.4, 0.6 and 0.8; the sixth would get 1, the same as the first, and is
    // held at 0.9.
    const double phase = std::min(poses.size() / 5.0, 0.9);
    CatPose pose = step(phase, 3, 3);
    pose.body.y = body;
    pose.head.y = head - body;
    pose.tail = 0.25 * std::sin(kTurn * (phase - 0.2));
    // Ears and scarf drop by 1 in the third frame alone, where the body is highest.
    pose.wind = {0, body < -1 ? 1.0 : 0.0};
    poses.push_back(pose);
  }
  return poses;
}

// The wall stands left of the cat, which runs up on it.
Poses climb() {
  Poses poses;
  for (int i = 0; i < 6; ++i) {
    CatPose pose = step(i / 6.0, 4, 3);
    // The body swings out twice per round, in frames 1 and 4, once for each pair of paws.
    pose.body = {0, i % 3 == 1 ? 0.0 : 1.0};
    pose.stretch = 1.1;
    pose.head = {-1, 2};
    pose.tail = -0.5 + 0.2 * std::sin(kTurn * i / 6);
    pose.wind = {2, 1};
    // A quarter clockwise turns a cat that faces left so that it faces up, with its soles to the
    // left.
    pose.quarters = 1;
    // Brings the soles from column 20 to column 16. The shift in enter() counts on that number for
    // the wall.
    pose.moved = {-4, -8};
    poses.push_back(pose);
  }
  return poses;
}

// Floats upright, with dangling paws and a tail that waves like weed.
Poses fly() {
  Poses poses;
  for (int i = 0; i < 10; ++i) {
    // The second wave runs a fifth of a round behind the first. Head, hind paws and the root of
    // the tail use it, so they seem to be dragged along by the body.
    const double wave = std::sin(kTurn * i / 10), late = std::sin(kTurn * (i / 10.0 - 0.2));
    poses.push_back({.body = {0, -4},
                     .lean = 0.45 + 0.1 * wave,
                     .head = {1, 1 + std::round(late)},
                     .paws = {{{-3 + wave, -6}, {-2 - wave, -7}, {-1 + late, -1}, {-2 - late, -2}}},
                     .tail = -0.9 + 0.6 * late,
                     .curl = -0.5 + 1.2 * wave,
                     .wind = {0, late},
                     .eyes = i == 5 ? closed : CatPose::Eyes::open});
  }
  return poses;
}

// The tail goes up and comes back by the same steps, 0, 0.2, 0.4, 0.2, so the clip repeats without
// a jump. The eyes blink along with it.
const Poses kStand{{},
                   {.tail = 0.2, .eyes = half},
                   {.tail = 0.4, .wind = {-1, 0}, .eyes = closed},
                   {.tail = 0.2, .eyes = half}};
// Only two pictures: the cat goes the other way when they have been seen, and the player waits for it.
const Poses kTurning{{.view = front, .body = {0, 1}, .head = {1, 0}, .tail = -0.3},
                     {.stretch = 0.9, .head = {-1, 0}, .tail = 0.5, .wind = {2, 1}, .mirrored = true}};
// Both frames share the body and differ by a pixel or two in paws, tail and wind, which keeps the
// cat alive in the air without changing its outline much.
const Poses kJump{{.body = {0, -2},
                   .lean = 0.5,
                   .stretch = 1.15,
                   .head = {1, 1},
                   .paws = {{{-5, -8}, {-5, -6}, {4, 0}, {3, -1}}},
                   .tail = -0.9,
                   .wind = {1, 2}},
                  {.body = {0, -2},
                   .lean = 0.5,
                   .stretch = 1.15,
                   .head = {1, 1},
                   .paws = {{{-5, -7}, {-4, -7}, {4, -1}, {4, 0}}},
                   .tail = -0.7,
                   .wind = {2, 2}}};
// The negative y of the wind lets ears and scarf trail upwards, against the fall.
const Poses kFall{{.body = {0, -2},
                   .lean = -0.15,
                   .paws = {{{-3, -1}, {-1, -3}, {3, -2}, {1, -1}}},
                   .tail = 0.4,
                   .wind = {0, -2},
                   .eyes = wide},
                  {.body = {0, -2},
                   .lean = -0.15,
                   .paws = {{{-1, -2}, {-3, -1}, {1, -1}, {3, -2}}},
                   .tail = 0.7,
                   .wind = {0, -1},
                   .eyes = wide}};
// Clings to the wall on its left and looks where it could jump.
const Poses kSlide{{.body = {4.5, 0},
                    .lean = 1.3,
                    .head = {-1, 3},
                    .paws = {{{16, 28}, {16, 24}, {16, 38}, {16, 35}}},
                    .holds = true,
                    .tail = -0.3,
                    .wind = {0, -1},
                    .looksBack = true},
                   {.body = {4.5, 0},
                    .lean = 1.3,
                    .head = {-1, 3},
                    .paws = {{{16, 28}, {16, 24}, {16, 38}, {16, 35}}},
                    .holds = true,
                    .curl = 0.5,
                    .wind = {1, -1},
                    .looksBack = true}};
// Gathers the paws under the belly, pushes off with the hind legs, flies stretched out with the
// four paws off the ground, and lands on the forelegs. Stretch follows with 0.9, 1.2, 1.25 and
// 1.05.
const Poses kRun{{.body = {0, 1},
                  .stretch = 0.9,
                  .head = {-1, 1},
                  .paws = {{{4, 0}, {3, -1}, {-4, 0}, {-5, -1}}},
                  .tail = -0.2,
                  .wind = {1, -1}},
                 {.body = {0, -2},
                  .lean = 0.3,
                  .stretch = 1.2,
                  .head = {0, 1},
                  .paws = {{{-4, -6}, {-3, -5}, {4, 0}, {3, 0}}},
                  .tail = -0.5,
                  .wind = {2, 1}},
                 {.body = {0, -2},
                  .stretch = 1.25,
                  .head = {-2, 0},
                  .paws = {{{-6, -3}, {-5, -4}, {6, -3}, {5, -4}}},
                  .tail = -0.6,
                  .wind = {2, 1}},
                 {.lean = -0.25,
                  .stretch = 1.05,
                  .head = {-1, 1},
                  .paws = {{{-2, 0}, {-3, 0}, {3, -4}, {2, -5}}},
                  .tail = -0.2,
                  .wind = {2, -1}}};
// Already looks where it wants to go while it still slides the other way.
const Poses kBrake{{.body = {2, 1},
                    .lean = -0.2,
                    .stretch = 0.9,
                    .paws = {{{5, 0}, {4, 0}, {5, 0}, {4, 0}}},
                    .tail = 0.6,
                    .wind = {2, 0},
                    .eyes = tight,
                    .mirrored = true},
                   {.body = {2, 1},
                    .lean = -0.2,
                    .stretch = 0.9,
                    .head = {0, 1},
                    .paws = {{{5, 0}, {4, 0}, {5, 0}, {4, 0}}},
                    .tail = 0.8,
                    .wind = {2, 1},
                    .eyes = tight,
                    .mirrored = true}};
// The second frame also serves as the white flash of the super jump further down, so a change here
// alters both.
const Poses kHop{{.body = {0, -3},
                  .lean = 0.7,
                  .head = {1, 2},
                  .paws = {{{-3, -9}, {-2, -8}, {-1, -3}, {-2, -4}}},
                  .tail = -0.8,
                  .wind = {1, 1}},
                 {.body = {0, -3},
                  .lean = 0.3,
                  .paws = {{{-4, -6}, {-3, -7}, {1, -3}, {0, -4}}},
                  .tail = -0.4,
                  .wind = {1, 1}}};
// A negative lean lowers the chest. This pose is copied into the next two clips as their first
// frame, so both start falling alike.
const CatPose kDive{.body = {0, -2},
                    .lean = -0.35,
                    .stretch = 1.15,
                    .head = {-1, 0},
                    .paws = {{{-4, -2}, {-3, -3}, {5, -7}, {4, -8}}},
                    .tail = 0.3,
                    .wind = {1, -2}};
const Poses kFallRun{kDive,
                     {.body = {0, -2},
                      .lean = -0.3,
                      .stretch = 1.15,
                      .head = {-1, 0},
                      .paws = {{{-4, -3}, {-3, -2}, {5, -8}, {4, -7}}},
                      .tail = 0.5,
                      .wind = {2, -1}}};
// Flaps with the feather from the second frame on.
const Poses kFlap{kDive,
                  {.body = {0, -3},
                   .stretch = 1.2,
                   .paws = {{{-9, -7}, {-7, -9}, {8, -7}, {7, -9}}},
                   .tail = 0.3,
                   .wind = {0, 1},
                   .eyes = happy},
                  {.body = {0, -2},
                   .stretch = 1.2,
                   .paws = {{{-5, -3}, {-4, -3}, {5, -3}, {4, -3}}},
                   .wind = {0, -1},
                   .eyes = happy}};
// Spreads the skin between the legs.
const Poses kGlide{{.body = {0, -5},
                    .stretch = 1.2,
                    .head = {0, 1},
                    .paws = {{{-8, -2}, {-4, -13}, {8, -2}, {6, -13}}},
                    .tail = -0.3,
                    .wind = {1, 0}},
                   {.body = {0, -5},
                    .stretch = 1.2,
                    .head = {0, 1},
                    .paws = {{{-8, -4}, {-4, -12}, {8, -4}, {6, -12}}},
                    .tail = -0.1,
                    .wind = {1, -1}}};
// The body moves back while the wind points forwards, as the cat faces left: it looks knocked away
// from what it ran into.
const Poses kHurt{{.body = {1, -1},
                   .lean = 0.6,
                   .head = {2, 0},
                   .paws = {{{-6, -7}, {-5, -9}, {-4, -2}, {-2, -4}}},
                   .tail = 0.2,
                   .wind = {-2, 1},
                   .eyes = tight,
                   .mouth = cry},
                  {.body = {1, -1},
                   .lean = 0.6,
                   .head = {2, 1},
                   .paws = {{{-6, -9}, {-5, -7}, {-4, -4}, {-2, -2}}},
                   .tail = 0.5,
                   .wind = {-1, 2},
                   .eyes = tight,
                   .mouth = cry}};
// Bows, then greets the level with a long meow.
const Poses kLevelStart{{.body = {0, 1}, .stretch = 1.1, .head = {0, 1}, .tail = -0.3, .eyes = closed},
                        {.body = {0, -1},
                         .stretch = 0.95,
                         .head = {0, -1},
                         .tail = 0.2,
                         .wind = {1, 1},
                         .eyes = happy,
                         .mouth = cry},
                        {.head = {0, -1}, .tail = 0.4, .eyes = happy, .mouth = cry},
                        {.tail = 0.2, .mouth = smile}};
// Alternates a stroke, with the forepaws pulled back under a long body, and a reach, with the
// forepaws stretched ahead under a shorter one.
const Poses kSwim{{.body = {0, -3},
                   .lean = 0.2,
                   .stretch = 1.2,
                   .head = {-1, 1},
                   .paws = {{{3, -1}, {2, -2}, {6, -2}, {5, -3}}},
                   .tail = -0.6,
                   .wind = {2, 1}},
                  {.body = {0, -3},
                   .lean = 0.1,
                   .head = {0, 1},
                   .paws = {{{-5, -5}, {-4, -6}, {1, -2}, {0, -3}}},
                   .tail = -0.2,
                   .wind = {1, 0}}};

// The rope hangs through the middle of the frame.
const Poses kRopeHang{{.body = {5, 0},
                       .lean = 1.3,
                       .head = {0, 4},
                       .paws = {{{19, 24}, {19, 28}, {19, 39}, {19, 34}}},
                       .holds = true,
                       .tail = -0.7},
                      {.body = {5, -1},
                       .lean = 1.3,
                       .stretch = 0.9,
                       .head = {0, 4},
                       .paws = {{{19, 28}, {19, 23}, {19, 35}, {19, 39}}},
                       .holds = true,
                       .tail = -0.4}};
// Holds are columns and rows of the frame. In the front view, paws 3 wide at 17 and 20 cover
// columns 17 to 19 and 20 to 22, so they meet at the middle of the cat. The second frame is
// mirrored and thus already hangs the other way.
const Poses kRopeTurn{{.view = front,
                       .head = {0, 2},
                       .paws = {{{17, 26}, {20, 29}, {17, 38}, {20, 36}}},
                       .holds = true,
                       .tail = -0.4},
                      {.body = {3, 0},
                       .lean = 1.3,
                       .head = {0, 4},
                       .paws = {{{19, 24}, {19, 28}, {19, 39}, {19, 34}}},
                       .holds = true,
                       .tail = -0.4,
                       .mirrored = true}};
// The first frame is also used alone as a picture of another cat.
const Poses kBack{
    {.view = back}, {.view = back, .tail = 0.2}, {.view = back, .tail = 0.5}, {.view = back, .tail = 0.2}};
// The body is lowered so far that the belly rests on the ground in both frames, and breathing
// comes from the stretch: with default sizes the middle lies at about -4.5 and then at -4.7.
const Poses kSleep{
    {.body = {0, 3}, .stretch = 1.15, .head = {-1, 4}, .tail = -0.9, .curl = 1, .eyes = closed},
    {.body = {0, 2}, .stretch = 1.05, .head = {-1, 5}, .tail = -0.9, .curl = 1, .eyes = closed}};
// Too round to lie flat.
const Poses kBigSleep{
    {.body = {2, 3}, .stretch = 1.05, .head = {-2, 9}, .tail = -1, .curl = 1.5, .eyes = closed},
    {.body = {2, 3}, .stretch = 0.95, .head = {-3, 9}, .tail = -0.9, .curl = 1.5, .eyes = closed}};
// Starts with the body of the first sleeping frame and the head a pixel higher. The head then
// rises by one pixel per frame while the curl leaves the tail.
const Poses kWakeUp{
    {.body = {0, 3}, .stretch = 1.15, .head = {-1, 3}, .tail = -0.7, .curl = 0.6, .eyes = half},
    {.body = {0, 3}, .stretch = 1.15, .head = {-1, 2}, .tail = -0.6, .curl = 0.4, .eyes = closed},
    {.body = {0, 2}, .stretch = 1.1, .head = {-1, 1}, .tail = -0.4, .eyes = half},
    {.body = {0, 1}, .tail = -0.2, .eyes = half}};
// Begins almost as waking up ends, and ends with the second pose of standing, so the three can
// follow one another without a jolt.
const Poses kYawn{{.body = {0, 1}, .head = {0, 1}, .tail = -0.2, .eyes = half},
                  {.body = {0, 0}, .head = {0, -1}, .wind = {1, 1}, .eyes = closed, .mouth = cry},
                  {.body = {0, -1},
                   .stretch = 1.1,
                   .head = {1, -2},
                   .tail = 0.4,
                   .wind = {2, 2},
                   .eyes = tight,
                   .mouth = cry},
                  {.tail = 0.2, .eyes = half}};

// Has the same beat of tail and eyes as standing, but crouched. The strong wind is no wind here:
// it lays the ears back and down, to fit under a low ceiling.
const Poses kStandHole{
    {.body = {0, 2}, .stretch = 1.15, .head = {-1, 5}, .tail = -0.5, .wind = {3, 4}},
    {.body = {0, 2}, .stretch = 1.15, .head = {-1, 5}, .tail = -0.4, .wind = {3, 4}, .eyes = half},
    {.body = {0, 2}, .stretch = 1.15, .head = {-1, 5}, .tail = -0.3, .wind = {3, 4}, .eyes = closed},
    {.body = {0, 2}, .stretch = 1.15, .head = {-1, 5}, .tail = -0.4, .wind = {3, 4}, .eyes = half}};
// Works like the normal turn, with a front view and then a mirrored one, but keeps the head as low
// as the other crouched clips do.
const Poses kTurnHole{{.view = front, .body = {0, 2}, .head = {0, 5}, .tail = -0.8, .wind = {0, 4}},
                      {.body = {0, 2}, .head = {-1, 5}, .tail = -0.5, .wind = {3, 4}, .mirrored = true}};

// Creeps with its belly on the ground.
Poses walkHole() {
  Poses poses;
  for (int i = 0; i < 4; ++i) {
    // Short steps, 2 long and 1 high, fit four frames that lie a quarter of a round apart.
    CatPose pose = step(i / 4.0, 2, 1);
    pose.body.y = 2;
    pose.stretch = i % 2 ? 1.1 : 1.2;
    // The head goes a pixel further forward in the frames where the body is stretched more, so
    // that it moves with the creeping.
    pose.head = {i % 2 ? -1.0 : -2.0, 5};
    pose.tail = -0.5 + 0.1 * i;
    pose.wind = {3, 4};
    poses.push_back(pose);
  }
  return poses;
}

// Every cat has its own way to be glad.
constexpr std::array<Point, 4> kArmsUp{{{-8, -12}, {8, -12}, {0, 0}, {0, 0}}};
// To leap, moved lifts the whole cat including its paws, while body alone would leave the paws on
// the ground. The heights go 3, 6, 4, back to 0, then 4, 6, 4, and in the second leap the cat is
// seen from the side, from behind and mirrored, so that it seems to spin.
const Poses kHeroWins{
    {.view = front,
     .body = {0, 1},
     .stretch = 1.15,
     .head = {0, 1},
     .tail = -0.3,
     .eyes = happy,
     .mouth = smile},
    {.view = front,
     .body = {0, -1},
     .stretch = 0.85,
     .paws = kArmsUp,
     .wind = {0, 2},
     .eyes = happy,
     .mouth = cry,
     .moved = {0, -3}},
    {.view = front, .paws = kArmsUp, .tail = 0.3, .eyes = happy, .mouth = cry, .moved = {0, -6}},
    {.view = front,
     .paws = {{{-5, -5}, {5, -5}, {-2, -1}, {2, -1}}},
     .wind = {0, -2},
     .eyes = happy,
     .mouth = smile,
     .moved = {0, -4}},
    {.body = {0, 1}, .stretch = 1.15, .head = {0, 1}, .tail = -0.3, .eyes = happy, .mouth = smile},
    {.lean = 0.5,
     .paws = {{{-4, -7}, {-3, -6}, {1, 0}, {0, 0}}},
     .tail = -0.6,
     .wind = {0, 2},
     .eyes = happy,
     .mouth = cry,
     .moved = {0, -4}},
    {.view = back, .paws = kArmsUp, .tail = 0.4, .moved = {0, -6}},
    {.lean = -0.2,
     .paws = {{{-2, 0}, {-1, 0}, {3, -3}, {2, -3}}},
     .tail = 0.4,
     .wind = {0, -2},
     .eyes = happy,
     .mouth = smile,
     .moved = {0, -4},
     .mirrored = true}};

// Rears up and stamps, twice.
const CatPose kRears{.body = {2, -3},
                     .lean = 0.7,
                     .paws = {{{-1, -9}, {1, -8}, {0, 0}, {0, 0}}},
                     .tail = -0.5,
                     .wind = {1, 1},
                     .mouth = cry};
// Goes on from the pose before: the lean grows from 0.7 to 1 and the near forepaw from 9 to 14
// above the ground.
const CatPose kTowers{
    .body = {3, -4}, .lean = 1, .paws = {{{-1, -14}, {1, -13}, {0, 0}, {0, 0}}}, .tail = -0.8, .mouth = cry};
// The forepaws come back to 0 and the body sinks and widens, which gives the blow its weight. The
// wind points up because ears lag behind the drop.
const CatPose kStamps{.body = {0, 2},
                      .lean = -0.2,
                      .stretch = 1.2,
                      .head = {-1, 3},
                      .paws = {{{-3, 0}, {-3, 0}, {1, 0}, {1, 0}}},
                      .tail = 0.5,
                      .wind = {0, -2},
                      .eyes = tight};
// The same three poses run twice. The calm frames before them differ in the tail, which changes
// sides in between, and the last one relaxes into a smile.
const Poses kRuVeruWins{
    {.body = {0, 1}, .stretch = 1.1, .head = {0, 1}, .tail = -0.2}, kRears, kTowers, kStamps,
    {.body = {0, 1}, .stretch = 1.1, .head = {0, 1}, .tail = 0.2},  kRears, kTowers, kStamps,
    {.head = {0, -1}, .tail = 0.2, .eyes = happy, .mouth = smile}};

// A leap, a somersault, and a bow.
const Poses kShinjiWins{
    {.body = {0, 1}, .stretch = 1.1, .head = {0, 1}, .tail = -0.2, .eyes = happy},
    {.body = {0, 2}, .stretch = 1.2, .head = {0, 2}, .tail = -0.4, .eyes = happy},
    {.lean = 0.4,
     .stretch = 1.1,
     .paws = {{{-4, -6}, {-3, -5}, {3, 0}, {2, 0}}},
     .tail = -0.6,
     .wind = {0, 2},
     .eyes = happy,
     .mouth = smile,
     .moved = {0, -5}},
    {.paws = {{{-2, -2}, {-1, -3}, {2, -2}, {1, -3}}},
     .tail = 0.2,
     .eyes = happy,
     .mouth = smile,
     .moved = {0, -6}},
    {.lean = -0.2,
     .paws = {{{-2, 0}, {-1, 0}, {2, -2}, {1, -3}}},
     .tail = 0.4,
     .wind = {0, -2},
     .eyes = happy,
     .mouth = smile,
     .moved = {0, -4}},
    {.body = {0, 2}, .stretch = 1.2, .head = {0, 2}, .tail = -0.2, .eyes = happy},
    {.lean = 0.4,
     .paws = {{{0, -3}, {0, -4}, {0, -2}, {-1, -3}}},
     .curl = 1,
     .eyes = tight,
     .quarters = 1,
     .moved = {-9, -16}},
    {.paws = {{{2, -3}, {2, -4}, {-2, -3}, {-3, -4}}},
     .curl = 1,
     .eyes = tight,
     .quarters = 2,
     .moved = {0, -28}},
    {.paws = {{{2, -3}, {2, -4}, {-2, -3}, {-3, -4}}},
     .curl = 1,
     .eyes = tight,
     .quarters = 3,
     .moved = {9, -14}},
    {.body = {0, 2}, .stretch = 1.2, .head = {0, 2}, .tail = 0.4, .wind = {0, -2}, .eyes = closed},
    {.view = front, .paws = {{{-5, -9}, {0, 0}, {0, 0}, {0, 0}}}, .eyes = happy, .mouth = smile}};

// Would not be seen jumping.
const Poses kKuroWins{{.view = front, .tail = -0.3, .eyes = closed},
                      {.view = front, .tail = 0.1, .eyes = half, .mouth = smile}};

// Sits down and purrs.
const Poses kAmyWins{
    {.view = front, .body = {0, 1}, .eyes = half, .mouth = smile},
    {.view = front, .body = {0, 2}, .stretch = 1.1, .eyes = closed, .mouth = smile},
    {.view = front, .body = {0, 1}, .head = {1, 0}, .tail = 0.3, .eyes = happy, .mouth = smile},
    {.view = front,
     .body = {0, 2},
     .stretch = 1.1,
     .head = {0, 0},
     .tail = 0.6,
     .eyes = happy,
     .mouth = smile}};

// Flutters on the spot.
const Poses kOlliWins{{.view = front,
                       .paws = {{{-7, -10}, {7, -10}, {-3, -1}, {3, -1}}},
                       .wind = {0, 1},
                       .eyes = happy,
                       .mouth = cry,
                       .moved = {0, -6}},
                      {.view = front,
                       .paws = {{{-8, -5}, {8, -5}, {-3, -1}, {3, -1}}},
                       .eyes = happy,
                       .mouth = smile,
                       .moved = {0, -6}},
                      {.view = front,
                       .paws = {{{-6, -1}, {6, -1}, {-3, -1}, {3, -1}}},
                       .wind = {0, -1},
                       .eyes = happy,
                       .mouth = cry,
                       .moved = {0, -7}}};

// Laughs with the whole belly.
Poses laugh() {
  Poses poses;
  for (int i = 0; i < 11; ++i) {
    // Frames 0 to 10 alternate and both ends are high ones with an open mouth. Body and head move
    // together by one pixel, while the stretch squeezes the belly on the way down.
    const bool down = i % 2;
    poses.push_back({.view = front,
                     .body = {0, down ? 1.0 : -1.0},
                     .stretch = down ? 1.08 : 0.95,
                     .head = {0, down ? 1.0 : -1.0},
                     .eyes = happy,
                     .mouth = down ? smile : cry});
  }
  return poses;
}

Poses eat() {
  Poses poses;
  for (int i = 0; i < 9; ++i) {
    // Odd frames chew with the mouth shut and even ones open it. In the first six the head is down
    // at the food, 7 for a bite and 5 for chewing; in the last three it is raised and the eyes are
    // happy.
    const bool chews = i % 2;
    poses.push_back({.body = {0, 1},
                     .lean = -0.2,
                     .head = {-2, i < 6 ? (chews ? 5.0 : 7.0) : (chews ? 2.0 : 3.0)},
                     .tail = 0.2 * std::sin(kTurn * i / 9),
                     .eyes = i < 6 ? half : happy,
                     .mouth = chews ? still : cry});
  }
  return poses;
}

// A stretch of 0.8 makes the body shorter and about 1.12 times as high, which arches the back
// while the head is held low in front.
const Poses kHiss{{.body = {0, -2},
                   .stretch = 0.8,
                   .head = {-2, 4},
                   .tail = 0.6,
                   .wind = {2, 3},
                   .eyes = tight,
                   .mouth = cry},
                  {.body = {1, -2},
                   .stretch = 0.8,
                   .head = {-2, 4},
                   .tail = 0.8,
                   .wind = {3, 3},
                   .eyes = tight,
                   .mouth = cry}};
// The first frame alone also makes the soldier's defeat, so it has to work as a still picture.
const Poses kInjured{{.body = {0, 3},
                      .stretch = 1.1,
                      .head = {-2, 7},
                      .paws = {{{-4, 0}, {-3, 0}, {4, 0}, {3, 0}}},
                      .tail = -0.9,
                      .wind = {2, 3},
                      .eyes = tight},
                     {.body = {0, 2},
                      .stretch = 1.05,
                      .head = {-2, 8},
                      .paws = {{{-4, 0}, {-3, 0}, {4, 0}, {3, 0}}},
                      .tail = -0.9,
                      .wind = {2, 3},
                      .eyes = tight}};
// The mouth is open in the first two frames and still in the last two, and head and body sink at
// different times, so the cat seems to pant.
const Poses kStandHurt{
    {.body = {0, 1},
     .lean = -0.15,
     .head = {-1, 4},
     .tail = -0.7,
     .wind = {2, 2},
     .eyes = half,
     .mouth = cry},
    {.body = {0, 1},
     .lean = -0.15,
     .head = {-1, 5},
     .tail = -0.7,
     .wind = {2, 2},
     .eyes = half,
     .mouth = cry},
    {.body = {0, 2}, .lean = -0.15, .head = {-1, 4}, .tail = -0.7, .wind = {2, 2}, .eyes = tight},
    {.body = {0, 1}, .lean = -0.15, .head = {-1, 5}, .tail = -0.7, .wind = {2, 2}, .eyes = half}};
// A weaker version of the normal jump: it leans 0.3 instead of 0.5 and lifts the forepaws by 2 to
// 4 instead of 6 to 8.
const Poses kJumpHurt{{.body = {0, -2},
                       .lean = 0.3,
                       .head = {0, 1},
                       .paws = {{{-3, -4}, {-1, -2}, {4, 0}, {2, -1}}},
                       .tail = -0.9,
                       .wind = {2, 2},
                       .eyes = tight},
                      {.body = {0, -2},
                       .lean = 0.3,
                       .head = {0, 2},
                       .paws = {{{-3, -3}, {-1, -3}, {4, -1}, {2, 0}}},
                       .tail = -0.7,
                       .wind = {2, 2},
                       .eyes = tight}};

struct Clip {
  // The middle part of the sprite's name, between the name of the set and "Anim_". Climb and Slide
  // are also recognised by it when the wall is lined up, so renaming them would lose that.
  const char* stem;
  // A copy of its own, taken when the tables are set up. One pose is one frame.
  Poses poses;
};

// The clips that all cats have, and what else each of them can do.
const Clip kCommon[] = {{"Stand", kStand}, {"Walk", walk()},   {"Turn", kTurning}, {"Jump", kJump},
                        {"Fall", kFall},   {"Climb", climb()}, {"Slide", kSlide},  {"Run", kRun},
                        {"Brake", kBrake}, {"Hop", kHop},      {"Hurt", kHurt},    {"Swim", kSwim}};
struct Set {
  const char* name;
  // Refers to one of the constants in CatLooks.h, which last as long as the program.
  const CatLook& look;
  int wall;  // the column where a wall stands that the cat runs up on
  // Comes on top of kCommon, so a stem from there must not be repeated here, or two clips would
  // claim the same name.
  std::vector<Clip> clips;
};
// The first six entries are addressed by number for the game over and super jump sprites, where
// for example frame 3 shows the dark cat. Moving or inserting a set among them changes which frame
// belongs to whom; new sets can go to the end.
const Set kSets[] = {
    {"hero",
     kAlex,
     16,
     {{"FallRun", kFlap},
      {"LevelStart", kLevelStart},
      {"LevelComplete", kHeroWins},
      {"Sleep", kSleep},
      {"WakeUp", kWakeUp},
      {"Yawn", kYawn},
      {"Back", kBack},
      {"RopeHanging", kRopeHang},
      {"RopeTurn", kRopeTurn}}},
    {"ruVeru",
     kRuVeru,
     14,
     {{"FallRun", kFallRun},
      {"LevelStart", kLevelStart},
      {"LevelComplete", kRuVeruWins},
      {"RopeHanging", kRopeHang},
      {"RopeTurn", kRopeTurn},
      {"Eat", eat()},
      {"Hiss", kHiss},
      {"Injured", kInjured},
      {"StandHurt", kStandHurt},
      {"JumpHurt", kJumpHurt}}},
    {"waterCat",
     kShinji,
     15,
     {{"FallRun", kFallRun},
      {"LevelStart", kLevelStart},
      {"LevelComplete", kShinjiWins},
      {"Back", kBack},
      {"RopeHanging", kRopeHang},
      {"RopeTurn", kRopeTurn}}},
    {"darkCat",
     kKuro,
     15,
     {{"FallRun", kFlap},
      {"LevelStart", kLevelStart},
      {"LevelComplete", kKuroWins},
      {"RopeHanging", kRopeHang},
      {"RopeTurn", kRopeTurn}}},
    {"smallCat",
     kAmy,
     16,
     {{"FallRun", kFallRun},
      {"LevelStart", kLevelStart},
      {"LevelComplete", kAmyWins},
      {"StandHole", kStandHole},
      {"WalkHole", walkHole()},
      {"TurnHole", kTurnHole}}},
    {"glideCat", kOlli, 15, {{"FallRun", kGlide}, {"LevelStart", kLevelStart}, {"LevelComplete", kOlliWins}}},
    {"moonCat", kLuna, 15, {{"FallRun", kFallRun}, {"Back", kBack}, {"Flying", fly()}}},
    {"bigCatHero",
     kBrutus,
     14,
     {{"FallRun", kFallRun}, {"LevelStart", kLevelStart}, {"LevelComplete", laugh()}, {"Sleep", kBigSleep}}}};

// Takes the place of kCommon for the soldier, who gets four of those clips and a single frame of
// defeat.
const Clip kSoldierClips[] = {
    {"Stand", kStand}, {"Walk", walk()}, {"Turn", kTurning}, {"Jump", kJump}, {"Defeated", {kInjured[0]}}};
// Stands outside kSets, because the loop over those would give it the full list of common clips.
// Its own list is empty, since the page enters the clips above one by one.
const Set kSoldierSet{"soldierCat", kSoldier, 16, {}};

// What a hit cat looks like when it falls out of the level.
const CatPose kGameOver{.view = front,
                        .body = {0, -2},
                        .head = {0, 1},
                        .paws = {{{-8, -9}, {8, -9}, {-3, -1}, {3, -1}}},
                        .eyes = tight,
                        .mouth = cry};

// Goggles and snorkel around the eyes of a head whose middle is at (x, y).
Canvas scubaMask(double x, double y, double width) {
  Canvas mask(24, 24);
  // Moves the origin to the middle of the head, so the numbers below are relative to it. The cat
  // faces left, which puts the snorkel on the right.
  mask.placed({.at = {x, y}}, [&] {
    mask.rect(-width, -3, width + 5, 6, kRed);
    mask.rect(5, -1, 5, 2, kRed.dark);
    mask.strip({{9, 3, 1}, {9, -3, 1}, {8, -7, 1}}, kYellow);
    mask.outline();
    // Cuts out the glass so that the eyes show through. It follows the outline, which would
    // otherwise run around the inside of the opening as well. With a width of 9 the frame spans -9
    // to 5 and the opening -8 to 4, leaving a rim of 1.
    mask.rect(1 - width, -2, width + 3, 4, kClear);
  });
  return mask;
}

void enter(const Set& set, const Clip& poses) {
  const std::string stem = poses.stem;
  // The poses at a wall are made for one in column 16. A cat whose wall stands in column 14 gets
  // its picture cropped from column 2 on, which moves it 2 to the left. Other clips stay where
  // they are.
  const int shift = stem == "Climb" || stem == "Slide" ? 16 - set.wall : 0;
  // Set and clip are captured by reference, which holds even if a frame is drawn later, because
  // callers pass entries of the constant tables. The shift is local and therefore copied.
  clip(Sheet::sprites, set.name + stem + "Anim_", poses.poses.size(), [&set, &poses, shift](int frame) {
    return drawCat(set.look, poses.poses[frame]).cropped(shift, 0, kCatWidth, kCatHeight);
  });
}
}  // namespace

// Must stay below the tables: constants of one source file are set up from top to bottom, and the
// function given here reads them.
const Album::Page cats([] {
  for (const Set& set : kSets) {
    for (const Clip& poses : kCommon) enter(set, poses);
    for (const Clip& poses : set.clips) enter(set, poses);
  }
  // This cat has no Back clip in its set, so a single still picture is entered under a full name.
  picture(Sheet::sprites, "ruVeruBackAnim_a", [] { return drawCat(kRuVeru, kBack[0]); });
  for (const Clip& poses : kSoldierClips) enter(kSoldierSet, poses);

  // One frame for each cat that can be played; their sets come first.
  clip(Sheet::sprites, "heroGameOverParticleSpriteAnim_", 6,
       [](int cat) { return drawCat(kSets[cat].look, kGameOver).cropped(0, 2, 40, 40); });
  clip(Sheet::sprites, "heroWallSuperJumpParticleSpriteAnim_", 6, [](int cat) {
    const CatLook& look = kSets[cat].look;
    // Filling the shape with one colour removes what tells the cats apart inside it, so the
    // outline takes the light tone of the cat's own coat.
    Canvas flash = drawCat(look, kHop[1]).silhouette(kWhite.light);
    flash.outline(look.coat.light);
    return flash;
  });
  // The frame number doubles as the choice: 0 is the mask for small heads, 1 the wider one for big
  // heads.
  clip(Sheet::sprites, "scubaMaskSpriteAnim_", 2,
       [](int isBig) { return isBig ? scubaMask(11, 8, 10) : scubaMask(12, 6, 9); });
  picture(Sheet::sprites, "darkCatLight", [] {
    // The discs share the middle at 8, and the largest just touches the edges. They go from wide
    // and faint to small and opaque, so the bright core is painted last and ends up on top. Point
    // merely serves as a pair of radius and opacity here.
    Canvas light(16, 16);
    for (const auto [radius, opacity] : {Point{8, 0.35}, {6, 0.65}, {3.5, 1}})
      light.ellipse(8, 8, radius, radius, veiled(kYellow.light, opacity));
    return light;
  });
});
