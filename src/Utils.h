#pragma once

#include <array>
#include <string>

#include "game_utils/GameSlot.h"
#include "game_utils/Random.h"
#include "platform/Geometry.h"
#include "platform/TweenClock.h"

class Container;
class Stage;

// The state that the whole game shares.
struct Utils {
  // Screen. Sizes and positions in the game are in logical pixels, GFX_SCALE device pixels wide.
  static inline double __width = 0, __height = 0;  // device pixels, known before Init
  static inline int SCREEN_WIDTH = 320, SCREEN_HEIGHT = 240;
  static inline double GFX_SCALE = 1, GFX_INV_SCALE = 1;
  static inline int WIDTH = 0, HEIGHT = 0;
  static inline double X_SCREEN_MARGIN = 0, Y_SCREEN_MARGIN = 0;  // kept free beside controls at the edges
  static constexpr int TILE_WIDTH = 16, TILE_HEIGHT = 16;

  // What the game runs on.
  static inline bool IS_ANDROID = false;     // of this build it is true on a desktop too
  static inline bool IS_ON_WINDOWS = false;  // a desktop: keys instead of touches
  static inline bool IS_IPHONE_X = false;    // a screen with a notch
  static inline bool IS_IPAD = false;
  static inline std::string OS;  // in lower case
  static inline int VER_ANDROID = 4;
  static inline std::string Lang = "_en";        // the string table in use
  static inline bool EnableFontStrings = false;  // texts are drawn with the device's font
  static constexpr const char* VERSION_STRING = "1.0.15";
  static constexpr const char* ANDROID_VERSION_STRING = "1.0.5";

  // Display layers, from back to front. The screen that makes them sets and clears them.
  static inline Stage* rootStage = nullptr;
  static inline Container* rootMovie = nullptr;
  static inline Container* gameMovie = nullptr;  // holds the layers below, scaled by GFX_SCALE
  static inline Container* backgroundWorld = nullptr;
  static inline Container* backWorld = nullptr;
  static inline Container* world = nullptr;
  static inline Container* darkWorld = nullptr;
  static inline Container* topWorld = nullptr;

  static inline TweenClock juggler;         // the game's clock
  static inline TweenClock freeze_juggler;  // goes on while FreezeOn stops the game's
  static inline Random random{1};           // the same numbers at every start
  static inline GameSlot Slot;              // the working copy: save what you change, by SaveManager
  static inline int CurrentSlot = 0;

  // What stops play.
  static inline bool PauseOn = false;
  static inline bool FreezeOn = false;  // for a few frames when the hero is hurt
  static inline bool CatOn = false;
  static inline bool ShopOn = false;
  static inline bool HelperOn = false;
  static inline bool RateOn = false;
  static inline bool GameOverOn = false;
  static inline bool CheckPause = false;  // stops nothing yet: a room or the map turns it into PauseOn

  // Interface.
  static inline int ShopIndex = -1;   // the helper item to show first in the shop
  static inline int HintCounter = 0;  // frames until the next hint may come
  static inline int LAST_DIALOG = 0;  // sound of the last dialog
  static inline bool CROSS_PROMOTION_SHOWN = false;
  static inline bool SpeedUpMapMusic = false;
  static inline int CutsceneDelayTime = 120;  // frames until a cutscene of the map starts

  // The level being played.
  static inline int CurrentLevel = 1;             // 1 to 24, or 251 to 253
  static inline int CurrentSubLevel = 1;          // the room's number in it, from 0
  static inline int LEVEL_LOCAL_PROGRESSION = 0;  // the story step that its rooms share
  static inline bool RESET_LEVEL_STATS = false;   // the next room starts a new run

  // The room's surroundings.
  static inline int SEA_LEVEL = 0;  // y of the surface of water or lava; 0 means none
  static inline int SEA_X_SHIFT = 0;
  static inline bool IS_LAVA = false;
  static inline int SAND_LEVEL = 0;
  static inline int MUD_LEVEL = 0;
  static inline int ICE_TYPE = 0;  // 1 red goo, 2 ice, 0 ice without particles
  static inline double WIND_X_VEL = 0;
  static inline bool IS_DARK = false;
  static inline double GLOBAL_VAR_1 = 0;  // how near the giant flying ship is, 0 to 2
  static inline bool DRACULA_GONE = false;

  // What was already taken or done in this run. Each room owns ITEMS_PER_LEVEL places, from
  // CurrentSubLevel * ITEMS_PER_LEVEL on.
  static constexpr int ITEMS_PER_LEVEL = 50;
  using RoomFlags = std::array<bool, 9 * ITEMS_PER_LEVEL>;
  static inline std::array<bool, 8> LEVEL_LEVER{};  // by lever
  static inline RoomFlags LEVEL_ITEMS{}, LEVEL_DECORATION_ITEMS{}, LEVEL_CLOD_ITEMS{};

  // Results of this run.
  static inline int PlayerItems = 0;  // bit i: special item i of the level
  static inline int PlayerCoins = 0;
  static inline bool PERFECT_GAME = false;  // no hit taken
  static inline bool IS_NEW_RECORD = false;

  // Its time, by the clock of Runtime in milliseconds; see LevelTimer.
  static inline int TimerPlayStartedAt = -1;
  static inline int TimerPauseStartedAt = -1;
  static inline int TimerPauseTotal = -1;
  static inline int TimerPenalty = -1;       // seconds
  static inline int PauseTimeToDisplay = 0;  // seconds

  // Settings and input. A double tap is a second press DOUBLE_TAP_MIN to DOUBLE_TAP_MAX * DOUBLE_TAP_RATIO
  // milliseconds after the first.
  static inline bool SoundOn = true, MusicOn = true;
  static constexpr double DOUBLE_TAP_MIN = 50, DOUBLE_TAP_MAX = 350;
  static constexpr double DOUBLE_TAP_RATIO_LOW = 1.33, DOUBLE_TAP_RATIO_NORMAL = 1,
                          DOUBLE_TAP_RATIO_HIGH = 0.67;
  static inline double DOUBLE_TAP_RATIO = DOUBLE_TAP_RATIO_NORMAL;
  static constexpr int KEY_LEFT = 37, KEY_UP = 38, KEY_RIGHT = 39, KEY_DOWN = 40, KEY_SPACE = 32;

  static void Init(Stage& stage);
  static double EvaluateGfxScale();
  static constexpr bool getSmoothing() { return false; }  // pixel art

  static bool isPanelOpen() { return PauseOn || CatOn || ShopOn || HelperOn || RateOn || GameOverOn; }

  static void ResetGameplay();  // a new run
  static void ResetTimer();
  static void ResetFlags();
  static void AddCoins(int count) { PlayerCoins += count; }
  static void ItemCollected(int slot);  // one of the level's special items

  static void StartTimer();
  static void StartPause();
  static void EndPause();
  static int GetLevelTimeSeconds();                        // -1 before the run starts
  static std::string GetFormattedTimeString(int seconds);  // "042"; "---" for a negative time

  static bool CircleHitTest(Point centre, double radius, Point point);
  static bool RectPointHitTest(const Rectangle& rect, Point point) { return rect.contains(point); }
  static constexpr const char* GetBigFont() { return "Upheaval Pro"; }
  static constexpr const char* GetBigFontWhite() { return "Upheaval Pro White"; }
  static constexpr const char* GetSmallFont() { return "04b11"; }
  static constexpr const char* GetSmallFontWhite() { return "04b11 White"; }
};
