#include "entities/enemies/BatEnemy.h"
#include "entities/enemies/FireFlameEnemy.h"
#include "entities/enemies/GenieEnemy.h"
#include "entities/enemies/SpiderEnemy.h"
#include "game_utils/Story.h"
#include "levels/RoomIds.h"
#include "levels/cameras/ScreenCamera.h"
#include "support/EnemyRoom.h"

namespace {
BatEnemy& addBat(EnemyRoom& room, Point fromCat, double radius = 0, int ai = 0) {
  return room.add<BatEnemy>(room.hero->getMidXPos() + fromCat.x, room.hero->getMidYPos() + fromCat.y,
                            Entity::LEFT, radius, ai);
}

TEST(Bat, WakesAtACatBelowItOrAtAPound) {
  const struct {
    Point at;
    int ai;
    bool hears, feels;
  } cases[] = {{{0, -128}, 0, true, true}, {{0, -129}, 0, false, true}, {{50, -32}, 0, false, true},
               {{50, -33}, 0, true, true}, {{200, 0}, 0, false, false}, {{0, -64}, 1, false, false}};
  EnemyRoom room;
  for (const auto& one : cases) {
    SCOPED_TRACE(testing::Message() << one.at.x << ", " << one.at.y);
    BatEnemy& bat = addBat(room, one.at, 0, one.ai);
    bat.update();
    EXPECT_EQ(bat.is(IS_WAKING_UP_STATE), one.hears);
    bat.shake();
    EXPECT_EQ(bat.is(IS_WAKING_UP_STATE), one.feels);
  }
}

TEST(Bat, GivesUpAtItsRadiusAndNapsAtHome) {
  EnemyRoom room;
  const int pictures = Utils::darkWorld->numChildren();
  BatEnemy& bat = addBat(room, {80, -80}, 50);
  room.updatesUntil(bat, IS_FLYING_STATE);
  EXPECT_GT(room.updatesUntil(bat, IS_SLEEPING_STATE), 90);
  EXPECT_FALSE(room.isHeroHurt());
  EXPECT_EQ(bat.xPos, bat.originalXPos);
  EXPECT_EQ(room.updatesUntil(bat, IS_WAKING_UP_STATE), 90);
  bat.hit();
  room.updates(30);
  EXPECT_EQ(Utils::darkWorld->numChildren(), pictures) << "its eyes stay behind";
}

TEST(Bat, OnlyTheDarkCatsLookScaresIt) {
  const struct {
    int cat, facing;
    bool scares;
  } cases[] = {{3, Entity::RIGHT, true}, {3, Entity::LEFT, false}, {0, Entity::RIGHT, false}};
  for (const auto& one : cases) {
    EnemyRoom room;
    Utils::Slot.gameVariables[GameSlot::VARIABLE_CAT] = one.cat;
    room.hero->DIRECTION = one.facing;
    BatEnemy& bat = addBat(room, {100, -40});
    room.updatesUntil(bat, IS_FLYING_STATE);
    room.updatesUntil([&] { return bat.is(IS_SLEEPING_STATE, IS_HIT_STATE); });
    EXPECT_EQ(room.isHeroHurt(), !one.scares) << one.cat << ", " << one.facing;
  }
}

TEST(Bat, IsChargedOnlyHeadOn) {
  for (const double aside : {-4, 4}) {
    EnemyRoom room;
    room.changeCat(room.kBigCat, false);
    room.hero->DIRECTION = Entity::RIGHT;
    room.touch(addBat(room, {100, -40}), IS_RUNNING_STATE, aside);
    EXPECT_EQ(room.isHeroHurt(), aside > 0);
    Utils::FreezeOn = false;
  }
}

TEST(Spider, KeepsItsRhythmAndTakesItsThreadAlong) {
  EnemyRoom room;
  const int pictures = Utils::topWorld->numChildren();
  auto& first = room.add<SpiderEnemy>(200, 100, 4, true);
  auto& second = room.add<SpiderEnemy>(240, 100, 4, false);
  EXPECT_EQ(room.updatesUntil(first, IS_GOING_DOWN_STATE), 60);
  room.updates(30);
  EXPECT_NEAR(first.yPos, 100 + 56 * 0.75, 0.01);
  EXPECT_NEAR(room.updatesUntil(first, IS_STANDING_DOWN_STATE), 30, 1);
  EXPECT_EQ(first.yPos, 156);
  EXPECT_EQ(second.yPos, 100);
  EXPECT_EQ(Utils::topWorld->childAt(pictures + 1)->height(), 54);
  EXPECT_EQ(room.updatesUntil(second, IS_GOING_DOWN_STATE), 60);
  room.updates(30);
  EXPECT_NEAR(first.yPos, 128, 0.01);
  first.hit(), second.hit();
  room.updates(30);
  EXPECT_EQ(Utils::topWorld->numChildren(), pictures);
}

TEST(FireFlame, LightsEachCellOnce) {
  EnemyRoom room;
  room.add<FireFlameEnemy>(208, 224, Entity::RIGHT, 0);
  const auto burning = [&](int flames) {
    return [&, flames] { return room.shots(FireFlameBulletSprite) == flames; };
  };
  EXPECT_EQ(room.updatesUntil(burning(1)), 11);
  EXPECT_EQ(room.bulletsManager->bullets[0]->xPos, 216);
  EXPECT_EQ(room.bulletsManager->bullets[0]->yPos, 237);
  room.updatesUntil(burning(2));
  EXPECT_NEAR(room.updatesUntil(burning(3)), 40, 1);
}

TEST(Genie, ComesFromAboveTheViewAndTurnsAfterTheCat) {
  EnemyRoom room;
  const double edge = room.hero->getMidXPos() + Utils::WIDTH / 2.0 - 8;
  auto& genie = room.add<GenieEnemy>(edge, 200, Entity::RIGHT);
  genie.hit();
  room.updates(1);
  EXPECT_TRUE(genie.is(IS_HIDDEN_STATE));
  EXPECT_FALSE(genie.sprite->gfxHandle().visible);
  room.hero->xPos += 1;
  room.updates(1);
  EXPECT_TRUE(genie.sprite->gfxHandle().visible);
  EXPECT_EQ(genie.yPos, room.camera->yPos() - 16);
  EXPECT_EQ(room.updatesUntil(genie, IS_TURNING_STATE), 122);
  EXPECT_GT(count(*room.particlesManager, GenieParticleSprite), 0);
  genie.reset();
  EXPECT_TRUE(genie.is(IS_HIDDEN_STATE));
}

TEST(Genie, IsBoundByTheStory) {
  EnemyRoom room;
  Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL] = RoomIds::LEVEL_2_8_1;
  Utils::Slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID] = 0;
  room.hero->xPos = 660;
  for (const bool isOpen : {false, true}) {
    Utils::Slot.doorUnlocked[1] = isOpen;
    auto& genie = room.add<GenieEnemy>(656, 100, Entity::RIGHT);
    genie.update();
    EXPECT_EQ(genie.yPos, room.camera->yPos() - 128);
    EXPECT_EQ(genie.is(IS_TURNING_STATE), !isOpen);
  }
  Utils::Slot.gameProgression[Story::townQuest] = 3;
  EXPECT_TRUE(room.add<GenieEnemy>(656, 100, Entity::RIGHT).dead);
}
}  // namespace
