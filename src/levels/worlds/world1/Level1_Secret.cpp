// The great onion: three floors to climb, each with a bell for who catches the butterflies of its bottle.
#include "entities/Hero.h"
#include "levels/cameras/behaviours/TunnelVelShiftVerScrollBehaviour.h"
#include "levels/items/ButterflyItem.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
class OnionRoom : public StoryRoom {
 public:
  void update() override {
    StoryRoom::update();
    if (!once(BONUS_FLAG, ButterflyItem::CAUGHT_COUNTER >= ButterflyItem::kCount)) return;
    ButterflyItem::CAUGHT_COUNTER = 0;
    // In an updraft it waits where the cat floats: who is blown up would not get down to it.
    offerBell(Utils::CurrentSubLevel, {hero->xPos + hero->WIDTH * 0.5, hero->yPos - 32},
              hero->IS_IN_AIR ? hero->yPos : 0);
  }

 protected:
  explicit OnionRoom(bool comesFromBelow)
      : StoryRoom({"torotoki",
                   BackgroundsManager::TURNIP_GARDEN,
                   {{{0.4, 0.4}, {0.6, 0.6}, {1, 1}, {0.25, 0.25}}}}) {
    IS_SECRET_LEVEL = true;
    init();
    camera->y = camera->ground(comesFromBelow ? 864 : 208);
    camera->changeVerBehaviour(std::make_shared<TunnelVelShiftVerScrollBehaviour>(*this));
    holdCentre(256);
  }

  static int lastDoor() { return Utils::Slot.gameVariables[GameSlot::VARIABLE_DOOR]; }

 private:
  bool BONUS_FLAG = false;
};

// The roots.
struct Level_1_Secret_1 : OnionRoom {
  Level_1_Secret_1() : OnionRoom(isEnteredFromMap()) {}
};

// The heart.
struct Level_1_Secret_2 : OnionRoom {
  Level_1_Secret_2() : OnionRoom(lastDoor() == 1) {}
};

// The crown.
struct Level_1_Secret_3 : OnionRoom {
  Level_1_Secret_3() : OnionRoom(lastDoor() == 2) {}
};
}  // namespace

RoomClasses kLevel1_Secret = {{RoomIds::LEVEL_1_SECRET_1, room<Level_1_Secret_1>},
                              {RoomIds::LEVEL_1_SECRET_2, room<Level_1_Secret_2>},
                              {RoomIds::LEVEL_1_SECRET_3, room<Level_1_Secret_3>}};
