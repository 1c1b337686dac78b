#pragma once

#include <optional>
#include <vector>

#include "interfaces/map/cutscenes/MapCutscene.h"

class GameSprite;

// A level that was opened comes onto the map: after a while its road fades in piece by piece, its button
// leaps out of the ground, and the lasting decorations take over. Only then is it saved as revealed.
class LevelReveal : public MapCutscene {
 public:
  void update() override;

 protected:
  // A still beside the road. It shows once `from` pieces are laid, and takes its next opacity with each more.
  struct Figure {
    MapPiece still;
    int from;
    std::vector<double> opacities;
  };
  struct Script {
    int level;
    std::vector<MapPiece> road;
    std::optional<MapPiece> roadsEnd = {};  // over the last piece, and fades in with it
    std::vector<Figure> figures = {};
    bool soundsLaid = false;     // the end of the road is heard too
    bool shadowFlicker = false;  // the shadow is hidden whenever the button touches the ground
    bool splashes = false;       // the button lands in water
    bool raisesButtons = false;  // above the new decorations
  };
  enum Step { PRELUDE, ROAD, BUTTON, LANDING, END, OVER };

  LevelReveal(WorldMap& map, Script script);

  // Each is asked once a frame during its step, until it says yes.
  virtual bool isRoadDue();
  virtual bool isButtonDue() { return true; }
  virtual bool isEndDue() { return true; }
  virtual void createButton();

  const Script script;
  const Point button;  // its upper left corner
  std::vector<Image*> roadImages, figureImages;

 private:
  void showNextPiece();
  void fadePiece();
  void landButton();
  void splash();
  void endCutscene();

  int laid_ = 0;  // pieces of the road
  Image* roadsEnd_ = nullptr;
  bool hasSplashed_ = false;
  GameSprite* buttonSprite = nullptr;
};
