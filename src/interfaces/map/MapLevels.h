#pragma once

#include <map>
#include <vector>

#include "game_utils/ButtonCluster.h"
#include "interfaces/buttons/MapLevelButton.h"
#include "interfaces/map/MapScenery.h"
#include "levels/GenericScript.h"

class WorldMap;

// What can be tapped on a page: the buttons of its levels and the arrows to its neighbours. A shadow may lie
// where a button is still to come.
class MapLevels : public MapScenery {
 public:
  explicit MapLevels(WorldMap& worldMap);

  std::vector<MapLevelButton*> buttons;
  std::vector<Button*> pageButtons;
  std::deque<ButtonCluster> buttonClusters;

  void update();
  void updateScreenPosition(const MapCamera& camera) override;

  Point getLevelButtonCoordinates(int level) const;  // (0, 0) for a level of another page
  Image* getShadow(int level) const;
  void setLevelButtonVisible(int level);
  void setOnTop();
  void enableButtons() { setTouchable(true); }
  void disableButtons() { setTouchable(false); }

 private:
  void addButton(int level, Point at);
  Button& addArrow(bool toLeft, Point at);
  void addShadow(const GenericScript& record);
  void onTrigger(Button& button, std::function<void()> act);
  void selectLevel(MapLevelButton& button);
  void turnPage(bool toLeft);
  void setTouchable(bool touchable);

  WorldMap& worldMap;
  std::map<int, Point> buttonsData;  // by level
  std::map<int, Image*> shadows;
  std::vector<Subscription> triggers_;
};
