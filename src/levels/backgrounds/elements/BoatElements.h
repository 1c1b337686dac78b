#pragma once

#include "levels/backgrounds/BackgroundElement.h"
#include "sprites/background/BackgroundSprites.h"

// A ship with a propeller behind its hull. Cutscenes bring it and steer it.
class PropellerElement : public BackgroundElement {
 public:
  Container sub_container;
  FlyingBoatWindEngineBackgroundSprite propeller;
  double propeller_anim_speed = 0.2;  // frames in an update

  void update() override;
  void updateScreenPosition(const ScreenCamera&) override { place(sub_container); }

 protected:
  PropellerElement(Level& level, double x, double y, Container& container, int type, Point propellerAt);
  void addHull(DisplayObject& hull, bool flipped, bool flippedVer);

 private:
  double propeller_anim_frame = 0;
};

class FlyingBoatElement : public PropellerElement {
 public:
  FlyingBoatElement(Level& level, double x, double y, Container& container, bool flipped = false,
                    bool flippedVer = false);

  FlyingBoatBackgroundSprite sprite;
  bool IS_WORKING = true;  // its engine shakes it

  void update() override;

 private:
  int counter_1 = 0;
};

class CruiseBoatElement : public PropellerElement {
 public:
  CruiseBoatElement(Level& level, double x, double y, Container& container, bool flipped = false,
                    bool flippedVer = false);
  void update() override;
};

// A boat that bobs at its mooring.
class BackgroundBoatElement : public BackgroundElement {
 public:
  BackgroundBoatElement(Level& level, double x, double y, std::string_view imageName, Container& container,
                        bool flipped = false);
  void update() override;

 private:
  double sin_counter;
};
