/*
 * Sets up and resets the state shared by the whole game, and computes the pixel scale and the
 * level time. Init needs the device size in __width and __height beforehand. The timer functions
 * work on common fields, in which a start of -1 means that no run is being timed.
 */
#include "Utils.h"

#include <cmath>
#include <cstdio>

#include "game_utils/LevelTimer.h"

void Utils::Init(Stage& stage) {
  random = Random(1);
  rootStage = &stage;
  LEVEL_ITEMS = LEVEL_DECORATION_ITEMS = LEVEL_CLOD_ITEMS = {};
  // At 2436 the search would settle on 8, a field 305 wide; 6 makes it 406.
  GFX_SCALE = __width == 2436 ? 6 : EvaluateGfxScale();
  GFX_INV_SCALE = 1 / GFX_SCALE;
  SCREEN_WIDTH = static_cast<int>(__width);
  SCREEN_HEIGHT = static_cast<int>(__height);
  // Rounded up so that a partly visible pixel at the edge is covered too: 1366 / 4 = 341.5 becomes
  // 342.
  WIDTH = static_cast<int>(std::ceil(__width / GFX_SCALE));
  HEIGHT = static_cast<int>(std::ceil(__height / GFX_SCALE));
  if (IS_IPHONE_X) X_SCREEN_MARGIN = 24;
  Slot = GameSlot();
}

// The largest pixels that leave the play field at least 304 of them wide.
double Utils::EvaluateGfxScale() {
  // Whole steps down to 2, then halves, never below 0.5. A width of 1920 ends at 6 (320 pixels),
  // since 7 would leave 274.
  double scale = 10;
  while (scale > 0.5 && std::trunc(__width / scale) < 304) scale -= scale > 2 ? 1 : 0.5;
  return scale;
}

void Utils::ResetGameplay() {
  ResetTimer();
  PlayerItems = 0;
  PlayerCoins = 0;
  PERFECT_GAME = true;
  LEVEL_LEVER = {};
  LEVEL_ITEMS = LEVEL_DECORATION_ITEMS = LEVEL_CLOD_ITEMS = {};
  ResetFlags();
}

void Utils::ResetTimer() {
  TimerPauseTotal = 0;
  TimerPenalty = 0;
  TimerPlayStartedAt = -1;
  TimerPauseStartedAt = -1;
  PauseTimeToDisplay = 0;
  IS_NEW_RECORD = false;
  LevelTimer::getInstance().resetTimer();
}

void Utils::ResetFlags() { PauseOn = ShopOn = FreezeOn = CatOn = HelperOn = false; }

void Utils::ItemCollected(int slot) {
  // Setting a bit twice changes nothing, and other slots are ignored. Slot 2 adds 4; all three
  // make 7.
  if (slot >= 0 && slot < 3) PlayerItems |= 1 << slot;
}

void Utils::StartTimer() { TimerPlayStartedAt = Runtime::milliseconds(); }

void Utils::StartPause() {
  if (TimerPlayStartedAt >= 0) TimerPauseStartedAt = Runtime::milliseconds();
  // Stored now, because a pause is subtracted only when it ends and the computed time runs on
  // until then.
  PauseTimeToDisplay = GetLevelTimeSeconds();
}

void Utils::EndPause() {
  if (TimerPlayStartedAt >= 0) TimerPauseTotal += Runtime::milliseconds() - TimerPauseStartedAt;
}

int Utils::GetLevelTimeSeconds() {
  if (TimerPlayStartedAt < 0) return -1;
  // Started at 1000, now 61000, with 15000 paused and a penalty of 5: 45 + 5 = 50 seconds.
  return (Runtime::milliseconds() - TimerPlayStartedAt - TimerPauseTotal) / 1000 + TimerPenalty;
}

std::string Utils::GetFormattedTimeString(int seconds) {
  if (seconds < 0) return "---";
  char text[12];
  std::snprintf(text, sizeof text, "%03d", seconds);
  return text;
}

bool Utils::CircleHitTest(Point centre, double radius, Point point) {
  const double x = point.x - centre.x, y = point.y - centre.y;
  // Comparing squares saves the root. A point exactly on the rim is outside.
  return x * x + y * y < radius * radius;
}
