// check-layouts ROOM...: tells what is wrong with the layouts of rooms, by file and line.
#include <algorithm>
#include <iostream>
#include <stdexcept>

#include "levels/LevelData.h"
#include "levels/ScriptsManager.h"

namespace {
constexpr int kBottle = 2;  // the type of its record

bool isInManyGroups(const ScriptsManager& scripts, const GenericScript& enemy) {
  return std::ranges::count_if(scripts.levelGroups, [&](const GenericScript& group) {
           return Rectangle{group.x, group.y, group.width, group.height}.contains({enemy.x, enemy.y});
         }) > 1;
}

void check(const std::string& file) {
  for (const int frame : {1, 2}) {
    LevelData data;
    const ScriptsManager scripts(LayoutClip::load(file, ScriptsManager::pointOf, frame), data);
    const bool hasBottle = std::ranges::count(scripts.levelItems, kBottle, &GenericScript::type);
    const std::pair<bool, const char*> needed[] = {
        {data.T_WIDTH > 0 && data.T_HEIGHT > 0, "LevelStartScript and LevelEndScript at its corners"},
        {data.LEFT_MARGIN >= 0 && data.RIGHT_MARGIN > data.LEFT_MARGIN,
         "CameraLeftMargin and CameraRightMargin"},
        {!scripts.levelHeroStartPositions.empty(), "a start for the hero"},
        {!hasBottle || !std::ranges::count(data.butterflyPositions, Point{}),
         "ButterflyScript1 to 5, where the bottle's butterflies appear"},
        {std::ranges::none_of(scripts.levelEnemies,
                              [&](const GenericScript& enemy) { return isInManyGroups(scripts, enemy); }),
         "each enemy in one GroupScript at most: once beaten it comes back with each"}};
    for (const auto& [isThere, what] : needed)
      if (!isThere)
        throw std::runtime_error(file + ": frame " + std::to_string(frame) + " needs " + what + "\n");
  }
}
}  // namespace

int main(int count, char** files) {
  bool isGood = true;
  for (int i = 1; i < count; ++i) try {
      check(files[i]);
    } catch (const std::runtime_error& error) {
      std::cerr << error.what();
      isGood = false;
    }
  return isGood ? 0 : 1;
}
