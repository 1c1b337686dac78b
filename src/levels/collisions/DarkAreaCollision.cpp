#include "levels/collisions/DarkAreaCollision.h"

#include <algorithm>

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/backgrounds/DarkManager.h"

DarkAreaCollision::DarkAreaCollision(Level& level, double x, double y, double width, double height)
    : Collision(level, x, y) {
  WIDTH = width, HEIGHT = height;
  aabb = {0, 0, width, height};
  readLayout();
  container.touchable = false;
  Utils::topWorld->addChild(container);

  const auto fade = [this](double from) { container.alpha = from, counter1 = 0; };
  stateMachine = {{{IS_DARK_STATE, LIGHT_ACTION, IS_LIGHT_UP_STATE},
                   {IS_LIGHT_UP_STATE, END_ACTION, IS_LIGHT_STATE},
                   {IS_LIGHT_STATE, DARK_ACTION, IS_DARK_UP_STATE},
                   {IS_DARK_UP_STATE, END_ACTION, IS_DARK_STATE}},
                  {{IS_LIGHT_UP_STATE, [=] { fade(1); }}, {IS_DARK_UP_STATE, [=] { fade(0); }}}};
  stateMachine.setState(IS_DARK_STATE);
}

// The shade and the entrances are what begins in the area.
void DarkAreaCollision::readLayout() {
  for (const LayoutClip& child : level.levelMap.children) {
    if (!getAABB().contains({child.x, child.y})) continue;
    const auto addTile = [&](const TextureRegion& picture) -> Image& {
      Image& tile = *tiles.emplace_back(std::make_unique<Image>(picture));
      tile.moveTo(rounded(child.x - xPos), rounded(child.y - yPos));
      container.addChild(tile);
      return tile;
    };
    const double width = rounded(child.width), height = rounded(child.height);
    if (child.type == "DarkShadeTile1") {
      Image& tile = addTile("dark_shade_1"_sprite);
      tile.setWidth(width), tile.setHeight(height);
    } else if (child.type == "DarkShadeTile2") {
      addTile("dark_shade_2"_sprite);
    } else if (child.type == "DarkShadeTile3") {
      addTile("dark_shade_3"_sprite);
    } else if (child.type == "DarkCollisionEntranceArea") {
      collisionAreas.push_back({rounded(child.x), rounded(child.y), width, height});
    }
  }
}

void DarkAreaCollision::destroy() {
  container.removeFromParent();
  stateMachine.destroy();
  Collision::destroy();
}

void DarkAreaCollision::update() {
  if (stateMachine.currentState == IS_LIGHT_UP_STATE) {
    Utils::IS_DARK = true;
    if (++counter1 % 5 == 0) container.alpha -= 0.3;
    if (container.alpha == 0) stateMachine.performAction(END_ACTION);
  } else if (stateMachine.currentState == IS_DARK_UP_STATE) {
    if (++counter1 % 3 == 0) container.alpha += 0.5;
    if (container.alpha < 1) return;
    Utils::IS_DARK = false;
    stateMachine.performAction(END_ACTION);
  }
}

void DarkAreaCollision::checkEntitiesCollision() {
  // Whoever comes back at once waits until the darkness has gone: only then can it begin again.
  const bool isReady = level.darkManager->stateMachine.currentState != IS_FADING_OUT_STATE;
  if (stateMachine.currentState == IS_DARK_STATE && isReady && isHeroAtEntrance()) {
    stateMachine.performAction(LIGHT_ACTION);
    level.darkManager->turnOn();
  } else if (stateMachine.currentState == IS_LIGHT_STATE && !isHeroAtEntrance() && !touchesHero()) {
    stateMachine.performAction(DARK_ACTION);
    level.darkManager->turnOff();
  }
}

bool DarkAreaCollision::isHeroAtEntrance() const {
  const Rectangle hero = level.hero->getAABB();
  return std::ranges::any_of(collisionAreas, [&](const Rectangle& area) { return area.intersects(hero); });
}

void DarkAreaCollision::updateScreenPosition(const ScreenCamera& camera) {
  const Point place = camera.place(xPos, yPos);
  container.moveTo(place.x, place.y);
  Utils::topWorld->setChildIndex(container, 0);
}
