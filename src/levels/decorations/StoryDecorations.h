#pragma once

#include "levels/decorations/Decoration.h"

// Who stands in the cage is between its two bars. The front one can be broken out.
class CageDecoration : public Decoration {
 public:
  CageDecoration(Level& level, double x, double y, int withBar, int flip);

  void setWithBar(bool show) { image->visible = show; }
  bool isWithBar() const { return image->visible; }

  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  Image *image, *backImage;
};

// A door that leads nowhere: people of the story come through it. Who moves it plays its sound.
class DoorExitDecoration : public Decoration {
 public:
  DoorExitDecoration(Level& level, double x, double y, int isLeftExit);

  void openDoor();
  void closeDoor();
  void setOnTop();  // of whoever stands in it now

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  const bool IS_SX_EXIT;
};

class TrainWheelsDecoration : public Decoration {
 public:
  TrainWheelsDecoration(Level& level, double x, double y, int off);

  double speed = 0;  // of the rod, in radians an update. Wheels that are on set it themselves.

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  const bool IS_ON;
  Image* rod;
  double sin_counter = 0;
};

// It bobs. Its string, if it has one, is tied at a height of the room.
class CircusBalloonDecoration : public Decoration {
 public:
  CircusBalloonDecoration(Level& level, double x, double y, int withString = 0, int colour = 0,
                          double anchorY = 0);

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  const double anchor_y;
  double sin_counter;
  Image* stringImage = nullptr;
};
