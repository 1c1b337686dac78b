#pragma once

#include "SoundId.h"
#include "levels/decorations/Decoration.h"

struct ParticleKind;

// It bursts when a cat runs through it, and stays so until the room is built again. A coin in it is paid once
// in a run.
class BlowableDecoration : public Decoration {
 public:
  BlowableDecoration(Level& level, double x, double y, bool hasCoin, SoundId sound = "decoration_blown"_sound)
      : Decoration(level, x, y), HAS_COIN(hasCoin), sound_(sound) {}

  bool isBlown = false;
  const bool HAS_COIN;

  void update() override;

 protected:
  // Changes the picture and throws the pieces. The push is a factor on their speed sideways.
  virtual void burst(double push) = 0;

 private:
  void blow();

  SoundId sound_;
};

class SandCastleDecoration : public BlowableDecoration {
 public:
  SandCastleDecoration(Level& level, double x, double y, int hasCoin = 0);

 private:
  void burst(double push) override;
};

class OutsideBoneDecoration : public BlowableDecoration {
 public:
  OutsideBoneDecoration(Level& level, double x, double y, int variant, int hasCoin = 0);

 private:
  void burst(double push) override;
};

// What is made of snow has a second animation: the heap that is left.
class SnowFigureDecoration : public BlowableDecoration {
 public:
  using BlowableDecoration::BlowableDecoration;

 private:
  void burst(double push) override;
};

struct SnowmanDecoration : SnowFigureDecoration {
  SnowmanDecoration(Level& level, double x, double y, int hasCoin = 0);
};

struct SnowmanMinigameDecoration : SnowFigureDecoration {
  SnowmanMinigameDecoration(Level& level, double x, double y, int variant);
};

// A flower or a flame. Its head drifts away, and its foot is left.
class DriftingDecoration : public BlowableDecoration {
 protected:
  struct Look {
    PictureName whole, foot;
    const ParticleKind& motes;
    double headY = 6;
  };
  DriftingDecoration(Level& level, double x, double y, const Look& look, bool hasCoin = false);

 private:
  void burst(double push) override;

  const Look look_;
};

struct DandelionFlowerDecoration : DriftingDecoration {
  DandelionFlowerDecoration(Level& level, double x, double y, int theme = 0, int hasCoin = 0);
};

struct YellowDandelionFlowerDecoration : DriftingDecoration {
  YellowDandelionFlowerDecoration(Level& level, double x, double y);
};

struct AshFlowerDecoration : DriftingDecoration {
  AshFlowerDecoration(Level& level, double x, double y);
};

// It stands 8 pixels below the given place.
struct CandleDecoration : DriftingDecoration {
  CandleDecoration(Level& level, double x, double y);
};
