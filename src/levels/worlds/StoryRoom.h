#pragma once

#include "game_utils/Story.h"
#include "levels/Level.h"
#include "levels/backgrounds/BackgroundsManager.h"
#include "levels/items/ItemsManager.h"

class BellItem;
class Entity;

// A room of a world. Its constructor names what it is made of and calls init(); what happens in it follows
// the base's update():
//   struct Level_1_1_3 : StoryRoom {
//     Level_1_1_3() : StoryRoom({"neko_house", BackgroundsManager::KITTY_HOUSE_INSIDE}) {
//       init();
//       holdGround(160);
//     }
//   };
class StoryRoom : public Level {
 public:
  struct Plan {
    MusicId music;
    int background;
    std::array<Point, 4> parallax = {{{0.8, 1}, {0.8, 1}, {1, 1}, {1, 1}}};
    std::unique_ptr<ScreenCamera> (*camera)(Level&) = nullptr;  // ownCamera<Level1_2_2Camera>
    int frame = 1;                                              // of the layout
  };

  std::unique_ptr<ScreenCamera> getCamera() override;
  int getBackgroundId() const override { return plan_.background; }
  std::array<Point, 4> getBackgroundDistanceMultipliers() const override { return plan_.parallax; }
  MusicId getMusicName() const override { return plan_.music; }
  void playMusic() override;

 protected:
  explicit StoryRoom(const Plan& plan);

  template <class Camera>
  static std::unique_ptr<ScreenCamera> ownCamera(Level& level) {
    return std::make_unique<Camera>(level);
  }
  // For rooms without one.
  void holdGround(double y);
  void holdMiddle(double y);
  void holdCentre(double x);

  virtual bool fadesMusicIn() const { return false; }
  static bool isEnteredFromMap() {
    return Utils::Slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID] == 0;
  }
  bool isPlaying() const { return stateMachine.currentState == IS_PLAYING_STATE; }

  // True the first time that the condition holds: if (once(CUTSCENE_FLAG, hero->xPos >= 488)) …
  static bool once(bool& hasHappened, bool condition) { return !hasHappened && (hasHappened = condition); }

  void exitThrough(int door);           // where the room has no exit
  void fadeColours();                   // for rooms that somebody remembers
  void hint(int item, bool wouldHelp);  // tells of it, unless the cat carries it
  // Tells of the feather while the cat jumps between these x, no lower than that y, without it.
  void hintFeather(double left, double right, double lowest);
  // A bell that appears, unless it was taken in this run, and falls no lower than `lowest`, if that is given.
  // `slot`: which special item it is.
  BellItem* offerBell(int slot, Point place, double lowest = 0);
  void offerBell(int slot, Entity& above);  // it hovers over somebody
  // What a scene has given lies in the room from then on, unless it was taken in this run.
  template <class Reward>
  void leaveReward(double x, double y, int slot) {
    if (!ItemsManager::isRewardTaken()) itemsManager->leaveReward(make<Reward>(x, y, slot));
  }

 private:
  const Plan plan_;
};
