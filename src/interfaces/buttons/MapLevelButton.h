#pragma once

#include "platform/Button.h"

// A level on the world map. The last level of each world is a gate, which wears a sign until enough bells
// have opened it.
class MapLevelButton : public Button {
 public:
  enum Selection { REFUSE, ENTER, OPEN_GATE };

  MapLevelButton(int level, double x, double y);

  const int index;  // the level's number
  double xPos, yPos;

  Selection getSelectionResult() const;
  void openGate() const;                // in the save slot
  void setImagesVisible(bool visible);  // the sign
  void update();

 private:
  Image topImageUp, topImageDown;  // on the button only while it is a closed gate
  bool images_visible = true;
  int counter1 = 0;
};
