#pragma once

#include "levels/decorations/Decoration.h"

// It rests on its first frame for a while, glints, and begins again.
class GlintingDecoration : public Decoration {
 public:
  using Decoration::Decoration;
  void update() override;

 protected:
  virtual double nextRest() const = 0;  // in seconds
};

class CrystalDecoration : public GlintingDecoration {
 public:
  CrystalDecoration(Level& level, double x, double y, int variant);

 private:
  double nextRest() const override;
};

class DiamondRockDecoration : public GlintingDecoration {
 public:
  DiamondRockDecoration(Level& level, double x, double y, int variant);

 private:
  double nextRest() const override;
};

class SmallIcycleDecoration : public GlintingDecoration {
 public:
  SmallIcycleDecoration(Level& level, double x, double y);

 private:
  double nextRest() const override;
};

// Its load glints in three places, never twice in the same.
class MinecartDecoration : public Decoration {
 public:
  MinecartDecoration(Level& level, double x, double y, int kind);
  void update() override;

 private:
  int last_anim = 0;
};
