// The films on the tutorial signs: the game's own actors on a small stage, between the two sides of the
// screen, or the two keys of a desktop, on which a paw shows what the player does.
#include <algorithm>
#include <cmath>

#include "Album.h"
#include "cats/CatRig.h"
#include "hud/Keycap.h"

namespace Tutorials { namespace {
constexpr int kStage = 96, kHeight = 46, kFloor = 40, kPad = 17;

enum Held { none, left, right };

// A cat in one picture of a film, or the tank where it has no pose. It stands with its paws at x, so far
// above the floor.
struct Shot {
  const char* pose;
  int x, up = 0;
  bool facesRight = false;
  Held held = none;
};

struct Film {
  void (*set)(Canvas&, int frame);  // behind the cat
  std::vector<Shot> shots;
  void (*effect)(Canvas&, int frame) = nullptr;  // before it
};

// Stands a picture of the game with the middle of its lower edge at that point.
void stand(Canvas& c, const std::string& name, int x, int y, bool isMirrored = false) {
  const Canvas thing = pictureNamed(name).trimmed();
  c.stamp(isMirrored ? thing.mirrored() : thing, x - thing.width() / 2, y - thing.height());
}

// Earth under a hem of grass.
void land(Canvas& c, int x, int width, int top = kFloor, int scroll = 0) {
  c.rect(x - 1, top, width + 2, kHeight - top, kThingOutline);
  c.rect(x, top + 1, width, kHeight - top, kBrown.base);
  for (int y = top + 7 + scroll % 8 - 8; y < kHeight; y += 8)
    for (int column = 2 + (y - scroll + 64) / 8 % 2 * 4; column < width - 2; column += 8)
      if (y > top + 4) c.rect(x + column, y, 3, 2, kBrown.dark);
  c.rect(x, top + 1, width, 2, kLeaf.base);
  for (int column = 0; column + 3 <= width; column += 4) c.rect(x + column, top + 3, 3, 1, kLeaf.dark);
}

void meadow(Canvas& c, int = 0) { land(c, 0, kStage); }
void wall(Canvas& c, int x) { land(c, x, 18, -8); }

void burst(Canvas& c, double x, double y, double radius) {
  std::vector<Point> rays;
  for (int i = 0; i < 12; ++i)
    rays.push_back(
        {x + std::sin(i * 0.5236) * radius / (1 + i % 2), y + std::cos(i * 0.5236) * radius / (1 + i % 2)});
  c.over(kThingOutline, [&] { c.polygon(rays, kYellow.base); });
  c.ellipse(x, y, radius / 3, radius / 3, kWhite.light);
}

void dust(Canvas& c, int x, int y, int towards) {
  for (int i = 0; i < 3; ++i)
    c.ellipse(x + towards * i * 6, y - 3 - i % 2, 3.4 - i * 0.8, 3.4 - i * 0.8, kWhite);
}

void brick(Canvas& c, int x, int y, int width = 16) {
  c.over(kThingOutline, [&] { c.rect(x, y, width - 1, 7, kCoat); });
}

void bells(Canvas& c, int frame) {
  meadow(c);
  for (int i = 0; i < 3; ++i) {
    const int ring = frame - 1 - i;
    const bool rings = 0 <= ring && ring < 4;
    stand(c, rings ? "bellItemSpriteRingAnim_0" + std::to_string(ring + 1) : "bellItemSpriteStandAnim_01",
          47 + i * 18, 30 - i % 2 * 8 - 2 * rings);
  }
}

void goal(Canvas& c, int) {
  meadow(c);
  c.rect(23, kFloor, 34, 6, kThingOutline);
  for (int i = 0; i < 16; ++i)
    c.rect(24 + i / 2 * 4, kFloor + 1 + i % 2 * 2, 4, 2, (i + i / 2) % 2 ? kInk.base : kWhite.light);
}

void pond(Canvas& c, int frame) {
  c.rect(0, 7, kStage, kHeight, kBlue.light);
  c.rect(0, 30, kStage, kHeight, kBlue.base);
  for (int x = -8 + frame % 2 * 4; x < kStage; x += 8)
    c.rect(x, 6, 4, 1, kWhite.light), c.rect(x + 4, 7, 4, 1, kWhite.light);
  for (const int x : {9, 15, 84})
    c.strip({{x + 0.0, 46, 1.6}, {x + frame % 2 * 2 - 1.0, 38, 1.4}, {x + 0.0, 28.0 + x % 4, 0.8}},
            kGreen.light);
  for (const int x : {24, 74}) c.ellipse(x + frame % 2, 42 - (frame * 5 + x) % 30, 1.6, 1.6, kWhite.light);
}

void brickWall(Canvas& c, int frame) {
  constexpr int kBreaks = 4;
  meadow(c);
  const int flown = std::max(frame - kBreaks + 1, 0);
  for (int row = 0; row < 5; ++row)
    brick(c, 16 - flown * (3 + row * 5 % 4), 33 - row * 8 + (flown ? flown * (flown * 2 - 5 - row) : 0),
          flown ? 9 : 16);
}

void cannon(Canvas& c, int frame) {
  c.placed({.at = {frame == 2 ? 79.0 : 76.0, 30},
            .angle = 0.45,
            .scale = {frame == 1 ? 0.8 : 1, frame == 1 ? 1.15 : 1}},
           [&] {
             c.over(kOutline, [&] { c.strip({{6, 0, 9}, {-11, 0, 8}}, kNavy.light); });
             c.strip({{6, -5, 1}, {-11, -5, 1}}, kBlue.light);
             c.over(kOutline, [&] { c.rect(-20, -10, 5, 20, kOrange); });
           });
  c.over(kOutline, [&] { c.ellipse(80, 35, 6, 6, kWood); });
  c.ellipse(80, 35, 1.6, 1.6, kOutline);
  if (frame == 2) burst(c, 55, 20, 9);
  if (frame == 3) dust(c, 55, 23, -1);
}

// It faces left, and stands with the middle of its tracks at x.
Canvas tank(bool isFiring) {
  Canvas c(50, 40);
  c.stamp(pictureNamed("heroStandAnim_01").trimmed().cropped(0, 0, 22, 14), 17, 2);
  c.over(kThingOutline, [&] { c.strip({{isFiring ? 8.0 : 4.0, 20, 2.6}, {20, 20, 3}}, kNavy.light); });
  c.over(kThingOutline, [&] { slab(c, 14, 14, 26, 12, kCoat.base, 4); });
  c.over(kThingOutline, [&] { slab(c, 9, 23, 36, 8, kCoat.dark, 3); });
  c.over(kThingOutline, [&] { slab(c, 6, 29, 42, 10, kStone.dark, 5); });
  for (int x = 12; x < 46; x += 8) c.ellipse(x, 34, 2.6, 2.6, kStone.light);
  c.shade(kCoat, 1);
  return c;
}

// A double tap on either side, and each time the tank fires forward in the fifth picture.
constexpr int kSalvo = 12;
std::vector<Shot> salvos() {
  std::vector<Shot> shots;
  for (const Held side : {right, left})
    for (int i = 0; i < kSalvo; ++i)
      shots.push_back({nullptr,
                       i == 4   ? 28
                       : i == 5 ? 29
                                : 30,
                       0, true, i == 1 || i == 3 || i == 4 ? side : none});
  return shots;
}

void fire(Canvas& c, int frame) {
  frame %= kSalvo;
  if (frame == 4) burst(c, 62, 19, 8);
  if (frame > 4 && frame < 9)
    c.over(kOutline, [&] { c.ellipse(54 + (frame - 4) * 11, 19, 3, 3, kNavy.light); });
}

// In the order of TutorialSprite::Lesson.
const Film kFilms[] = {
    {meadow,
     {{"heroWalkAnim_01", 66, 0, false, left},
      {"heroWalkAnim_02", 62, 0, false, left},
      {"heroWalkAnim_03", 58, 0, false, left},
      {"heroWalkAnim_04", 54, 0, false, left},
      {"heroWalkAnim_05", 50, 0, false, left},
      {"heroWalkAnim_06", 46, 0, false, left},
      {"heroWalkAnim_01", 42, 0, false, left},
      {"heroWalkAnim_02", 38, 0, false, left},
      {"heroWalkAnim_03", 34, 0, false, left},
      {"heroStandAnim_01", 32},
      {"heroStandAnim_01", 32},
      {"heroStandAnim_01", 32},
      {"heroWalkAnim_01", 34, 0, true, right},
      {"heroWalkAnim_02", 38, 0, true, right},
      {"heroWalkAnim_03", 42, 0, true, right},
      {"heroWalkAnim_04", 46, 0, true, right},
      {"heroWalkAnim_05", 50, 0, true, right},
      {"heroWalkAnim_06", 54, 0, true, right},
      {"heroWalkAnim_01", 58, 0, true, right},
      {"heroWalkAnim_02", 62, 0, true, right},
      {"heroWalkAnim_03", 66, 0, true, right},
      {"heroStandAnim_01", 68, 0, true},
      {"heroStandAnim_01", 68, 0, true},
      {"heroStandAnim_01", 68, 0, true}}},
    {bells,
     {{"heroStandAnim_01", 23, 0, true},
      {"heroLevelStartAnim_01", 23, 0, true},
      {"heroLevelStartAnim_02", 23, 0, true},
      {"heroLevelStartAnim_02", 23, 1, true},
      {"heroLevelStartAnim_03", 23, 1, true},
      {"heroLevelStartAnim_03", 23, 0, true},
      {"heroLevelStartAnim_04", 23, 0, true},
      {"heroStandAnim_02", 23, 0, true}}},
    {goal,
     {{"heroWalkAnim_01", 68, 0, false, left},
      {"heroWalkAnim_03", 52, 0, false, left},
      {"heroLevelCompleteAnim_02", 40, 3},
      {"heroLevelCompleteAnim_01", 40}}},
    {[](Canvas& c, int frame) { land(c, 0, 36, -8, frame * 4); },
     {{"heroClimbAnim_01", 42, 9, false, left}, {"heroClimbAnim_04", 42, 11, false, left}}},
    {meadow,
     {{"heroStandAnim_01", 22, 0, true},
      {"heroWalkAnim_01", 23, 0, true, right},
      {"heroWalkAnim_02", 24, 0, true},
      {"heroWalkAnim_03", 25, 0, true, right},
      {"heroRunAnim_01", 30, 0, true, right},
      {"heroRunAnim_02", 38, 0, true, right},
      {"heroRunAnim_03", 47, 0, true, right},
      {"heroRunAnim_04", 56, 0, true, right},
      {"heroRunAnim_01", 65, 0, true, right},
      {"heroRunAnim_02", 74, 0, true, right},
      {"heroRunAnim_03", 83, 0, true, right},
      {"heroRunAnim_04", 92, 0, true, right},
      {"heroRunAnim_01", 101, 0, true, right}},
     [](Canvas& c, int frame) {
       if (frame > 3) dust(c, frame * 9 - 22, kFloor, -1);
     }},
    {[](Canvas& c, int) { wall(c, 0), wall(c, kStage - 18); },
     {{"heroClimbAnim_01", 24, -2, false, left},
      {"heroClimbAnim_03", 24, 2, false, left},
      {"heroClimbAnim_05", 24, 6, false, left},
      {"heroSlideAnim_01", 24, 2},
      {"heroJumpAnim_01", 34, 5, true, right},
      {"heroJumpAnim_02", 42, 7, true, right},
      {"heroJumpAnim_01", 50, 9, true, right},
      {"heroFallRunAnim_01", 57, 9, true, right},
      {"heroFallRunAnim_02", 63, 8, true, right},
      {"heroClimbAnim_01", 72, 12, true, right}}},
    {[](Canvas& c, int) { land(c, 0, 40), land(c, 74, 30); },
     {{"heroRunAnim_02", 4, 0, true, right},
      {"heroRunAnim_04", 14, 0, true, right},
      {"heroRunAnim_03", 24, 0, true, right},
      {"heroRunAnim_01", 34, 0, true, right},
      {"heroJumpAnim_01", 44, 5, true, right},
      {"heroJumpAnim_02", 52, 9, true, right},
      {"heroRunAnim_03", 60, 11, true, right},
      {"heroFallRunAnim_01", 68, 8, true, right},
      {"heroFallRunAnim_02", 76, 3, true, right},
      {"heroLevelStartAnim_03", 83, 0, true}}},
    {[](Canvas& c, int frame) {
       meadow(c);
       stand(c, frame ? "dustEnemyFloatAnim_02" : "dustEnemyFloatAnim_01", 30, kFloor - 3, true);
     },
     {{"heroHurtAnim_01", 58, 1}, {"heroHurtAnim_02", 59, 2}},
     [](Canvas& c, int frame) { stand(c, frame ? "stunSpriteAnim_03" : "stunSpriteAnim_01", 59, 16); }},
    {[](Canvas& c, int frame) { wall(c, frame == 4 ? -2 : 0), meadow(c); },
     {{"heroRunAnim_02", 80, 0, false, left},
      {"heroRunAnim_04", 64, 0, false, left},
      {"heroRunAnim_03", 48, 0, false, left},
      {"heroRunAnim_01", 31, 0, false, left},
      {"heroHurtAnim_01", 35, 5},
      {"heroHopAnim_02", 41, 4}},
     [](Canvas& c, int frame) {
       if (frame == 3 || frame == 4) burst(c, 18, 24, frame == 3 ? 8 : 5);
     }},
    {pond,
     {{"heroSwimAnim_02", 50, -6},
      {"heroSwimAnim_01", 46, -2, false, left},
      {"heroSwimAnim_02", 43, 1},
      {"heroSwimAnim_01", 46, 5, true, right},
      {"heroSwimAnim_02", 50, 8, true},
      {"heroSwimAnim_01", 48, 12, false, left}}},
    {brickWall,
     {{"heroRunAnim_02", 90, 0, false, left},
      {"heroRunAnim_04", 76, 0, false, left},
      {"heroRunAnim_03", 62, 0, false, left},
      {"heroRunAnim_01", 46, 0, false, left},
      {"heroHurtAnim_01", 46, 4},
      {"heroHopAnim_02", 51, 5},
      {"heroFallAnim_01", 55, 2},
      {"heroLevelStartAnim_03", 57}},
     [](Canvas& c, int frame) {
       if (frame == 4) burst(c, 30, 23, 9);
     }},
    {meadow,
     {{"heroRunAnim_01", 10, 0, true, right},
      {"heroRunAnim_02", 20, 0, true, right},
      {"heroRunAnim_03", 29, 0, true, right},
      {"heroRunAnim_04", 38, 0, true, right},
      {"heroRunAnim_01", 47, 0, true, right},
      {"heroBrakeAnim_01", 55, 0, true, left},
      {"heroBrakeAnim_02", 61, 0, true, left},
      {"heroBrakeAnim_01", 66, 0, true, left},
      {"heroBrakeAnim_02", 69, 0, true, left},
      {"heroBrakeAnim_01", 71, 0, true, left},
      {"heroBrakeAnim_02", 72, 0, true, left},
      {"heroStandAnim_03", 72},
      {"heroStandAnim_02", 72},
      {"heroStandAnim_01", 72},
      {"heroStandAnim_01", 72}},
     [](Canvas& c, int frame) {
       if (4 < frame && frame < 11) dust(c, 30 + frame * 3, kFloor, -1);
     }},
    {[](Canvas& c, int frame) {
       meadow(c);
       stand(c, frame ? "tinSoldierHurtAnim_02" : "tinSoldierStandAnim_a", frame ? 18 : 26,
             kFloor + 1 - 5 * frame, true);
     },
     {{"ruVeruRunAnim_01", 62, 0, false, left}, {"ruVeruRunAnim_03", 52, 0, false, left}},
     [](Canvas& c, int frame) { frame ? burst(c, 32, 24, 8) : dust(c, 80, kFloor, 1); }},
    {meadow,
     {{"heroHopAnim_02", 56, 1},
      {"heroHopAnim_02", 60, 0, false, left},
      {"heroJumpAnim_01", 38, 6, false, left},
      {"heroRunAnim_03", 18, 11}},
     cannon},
    {meadow,
     {{nullptr, 66, 0, false, left},
      {nullptr, 61, 0, false, left},
      {nullptr, 56, 0, false, left},
      {nullptr, 51, 0, false, left},
      {nullptr, 46, 0, false, left},
      {nullptr, 41, 0, false, left},
      {nullptr, 36, 0, false, left},
      {nullptr, 33, 0, false, none},
      {nullptr, 33, 0, false, none},
      {nullptr, 33, 0, true, none},
      {nullptr, 36, 0, true, right},
      {nullptr, 41, 0, true, right},
      {nullptr, 46, 0, true, right},
      {nullptr, 51, 0, true, right},
      {nullptr, 56, 0, true, right},
      {nullptr, 61, 0, true, right},
      {nullptr, 66, 0, true, right},
      {nullptr, 66, 0, true, none},
      {nullptr, 66, 0, true, none}}},
    {meadow, salvos(), fire}};

// One side of the screen, or its key, with the paw that waits below it or presses it.
Canvas pad(bool isHeld, bool isKey) {
  constexpr int kSize = kPad - 2;
  Canvas c(kSize, kHeight);
  if (isKey) {
    c.stamp(arrowKey(0, isHeld), 0, 13);
  } else {
    const int top = 12 + (isHeld ? 2 : 0);
    const Tones tones = isHeld ? kYellow : kJelly;
    slab(c, 0, top, kSize, 30 - top, kThingOutline, 4);
    slab(c, 1, top + 1, kSize - 2, 28 - top, tones.dark, 3);
    slab(c, 1, top + 1, kSize - 2, 13, tones.base, 3);
    c.polygon({{3, top + 6.5}, {10, top + 2.0}, {10, top + 11.0}}, isHeld ? kRed.base : kWhite.light);
  }
  const double tip = isHeld ? 29 : 40;
  Canvas paw(kSize, kHeight);
  paw.strip({{7.5, tip + 2, 3.6}, {7.5, kHeight + 4.0, 3.6}}, kGrey);
  paw.ellipse(7.5, tip, 4.6, 4.2, kWhite);
  paw.outline();
  for (const int x : {6, 8}) paw.rect(x + (x > 7) - (x < 7), tip - 4, 1, 3, kOutline);
  c.stamp(paw, 0, 0);
  return c;
}

Canvas still(const Film& film, int frame, bool hasKeys) {
  const Shot& shot = film.shots[frame];
  Canvas stage(kStage, kHeight, kSky.light);
  for (const Point cloud : {Point{26, 9}, {72, 14}}) {
    stage.strip({{cloud.x - 7, cloud.y, 2}, {cloud.x + 7, cloud.y, 2}}, kWhite.light);
    stage.ellipse(cloud.x - 1, cloud.y - 2, 4.5, 3.5, kWhite.light);
  }
  film.set(stage, frame);
  const Canvas actor = shot.pose ? pictureNamed(shot.pose) : tank(film.effect && frame == 4);
  const int middle = shot.pose ? kCatMiddle : actor.width() / 2,
            floor = shot.pose ? kCatFloor : actor.height() - 1;
  stage.stamp(shot.facesRight ? actor.mirrored() : actor,
              shot.x - (shot.facesRight ? actor.width() - middle : middle), kFloor - shot.up - floor);
  if (film.effect) film.effect(stage, frame);

  Canvas c(kStage + 2 * kPad, kHeight);
  slab(c, kPad, 0, kStage, kHeight, kPlum.base, 5);
  slab(c, kPad + 1, 1, kStage - 2, kHeight - 2, kPaper, 4);
  c.within({kPaper}, [&] { c.stamp(stage, kPad, 0); });
  if (std::ranges::any_of(film.shots, &Shot::held)) {
    c.stamp(pad(shot.held == left, hasKeys), 0, 0);
    c.stamp(pad(shot.held == right, hasKeys).mirrored(), kStage + kPad + 2, 0);
  }
  return c;
}

const Album::Page pages([] {
  for (const Film& film : kFilms)
    for (const bool hasKeys : {false, true})
      clip(Sheet::hud,
           (hasKeys ? "tutorialKeys" : "tutorial") + std::to_string(&film - kFilms + 1) + "SpriteAnim_",
           film.shots.size(), [&film, hasKeys](int frame) { return still(film, frame, hasKeys); });
  picture(Sheet::hud, "arrowKeyUp", [] { return arrowKey(1); });
  picture(Sheet::hud, "arrowKeyDown", [] { return arrowKey(3); });
});
}}  // namespace Tutorials
