#include "levels/decorations/CaneFlowerDecoration.h"

#include "levels/Level.h"
#include "levels/LevelData.h"
#include "sprites/decorations/CaneFlowerDecorationSprite.h"

namespace {
constexpr int kHeadHeight = 20, kLeafStep = 8;
constexpr int kMostRows = 6;         // in which it looks for ground
constexpr int kStem = 1, kLeaf = 2;  // frames of the body
}  // namespace

CaneFlowerDecoration::CaneFlowerDecoration(Level& level, double x, double y) : Decoration(level, x + 4, y) {
  show(std::make_unique<CaneFlowerDecorationSprite>(), Utils::topWorld);
  const int parity = int(xPos / 8) % 2 != 0;  // close neighbours take turns, with heads and with leaves
  if (parity == 0) clip().gotoAndPlay(2);

  const double ground = findGround(), neck = yPos + kHeadHeight;
  GameSprite& stem = addPart(kStem, neck);
  stem.scaleY = std::max(ground - neck + 1, 0.0) / stem.gfxHandleClip().height();

  if (Utils::SEA_LEVEL == 0) return;
  const int slots = (ground - Utils::SEA_LEVEL) / kLeafStep;
  for (int slot = parity; slot < slots; slot += 2) addPart(kLeaf, Utils::SEA_LEVEL + kLeafStep * slot);
}

// Over an abyss the stem ends where the search does.
double CaneFlowerDecoration::findGround() const {
  const int first = yPos / Utils::TILE_HEIGHT;
  int row = first;
  while (row < first + kMostRows && level.levelData->getTileValueAt(column(), row) == 0) ++row;
  return row * Utils::TILE_HEIGHT;
}

GameSprite& CaneFlowerDecoration::addPart(int frame, double y) {
  GameSprite& part = *parts.emplace_back(std::make_unique<CaneFlowerDecorationSprite>(), y).sprite;
  part.gotoAndStop(2);
  part.gfxHandleClip().gotoAndStop(frame);
  part.updateScreenPosition();
  Utils::topWorld->addChild(part);
  return part;
}

void CaneFlowerDecoration::destroy() {
  for (const Part& part : parts) part.sprite->destroy();
  Decoration::destroy();
}

void CaneFlowerDecoration::updateScreenPosition(const ScreenCamera& camera) {
  Decoration::updateScreenPosition(camera);
  for (const Part& part : parts) part.sprite->moveTo(sprite->x, camera.place(xPos, part.y).y);
}
