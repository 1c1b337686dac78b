#pragma once

#include "interfaces/ScreenLayer.h"
#include "interfaces/panels/CounterPanels.h"
#include "interfaces/panels/ItemRow.h"
#include "interfaces/panels/RedPanel.h"
#include "interfaces/texts/TimeText.h"
#include "states/IState.h"

// An overlay between the map and a level. A curtain sweeps over the screen, a heading and the level's items
// slide onto it, coins and a time fade in; after the change of state all of it sweeps on and away.
class LevelCard : public IState {
 public:
  void enterState(Game& game) override;
  void updateState(Game& game) override;
  void exitState(Game& game) override;

  ScreenLayer container;
  GameText heading;
  ItemRow itemsPanel;
  CoinsPanel coinsPanel;
  TimeText time;

 protected:
  LevelCard(RedPanel::Side side, const std::string& headingText, const std::string& timeWord, int seconds);

  virtual bool isReadyToCover() { return true; }  // asked once a frame, when all is in its place
  virtual bool hasHeldLongEnough() const = 0;
  void addSliding(DisplayObject& part, double delay);  // to the middle of the screen

  Container details;                     // what fades in
  int delayCounter = 0, total_time = 0;  // updates since the last entry, and since the first

 private:
  void cover(Game& game);
  void uncover(Game& game);

  const int direction_;  // 1 to the right
  RedPanel redPanel;
  Container sheet;  // all that is on the curtain
  std::vector<std::pair<DisplayObject*, double>> sliding_;
  int slidesLeft_ = 0;
};
