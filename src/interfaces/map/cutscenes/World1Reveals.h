/*
 * Declares the reveals of the first page. Plain ones add just a constructor that passes data to
 * LevelReveal; the classes with hooks also keep birds, ships and timers between updates.
 */
#pragma once

#include "interfaces/map/cutscenes/LevelReveal.h"
#include "interfaces/map/decorations/MapProps.h"

struct MapParticle;

// The first button scares three birds away.
class Level1MapCutscene : public LevelReveal {
 public:
  explicit Level1MapCutscene(WorldMap& map);
  void update() override;

 private:
  bool isRoadDue() override;
  bool isEndDue() override;
  void takeOff();

  // Not owned here; kept in the order of the kBirds table.
  std::vector<BirdMapSprite*> birdSprites;
  int sound_delay = 0;  // updates since the fright
};

// The army's ship falls out of the sky.
class Level2MapCutscene : public LevelReveal {
 public:
  explicit Level2MapCutscene(WorldMap& map);
  void updateScreenPosition(const MapCamera& camera) override;

 private:
  bool isRoadDue() override;
  void crash();

  // Moves only forward, from isRoadDue.
  enum { WAITING, FALLING, CRASHING, QUAKING, SILENCE } act_ = WAITING;
  MapFlyingShipDecoration flyingShip;
  // Drives the ship's height, and is set in the constructor once the start is known.
  Glide fall_;
  // Borrowed from the particles manager. It is null until the crash, and read only while QUAKING.
  const MapParticle* explosion_ = nullptr;
  double shakeAmount = 0;
};

struct Level3MapCutscene : LevelReveal {
  explicit Level3MapCutscene(WorldMap& map);
};
struct Level4MapCutscene : LevelReveal {
  explicit Level4MapCutscene(WorldMap& map);
};
struct Level5MapCutscene : LevelReveal {
  explicit Level5MapCutscene(WorldMap& map);
};

// Another ship glides in and moors above the factory.
class Level6MapCutscene : public LevelReveal {
 public:
  explicit Level6MapCutscene(WorldMap& map);
  void update() override;
  void updateScreenPosition(const MapCamera& camera) override;

 private:
  void createButton() override;
  // The road may be done earlier; the reveal still waits for the ship to moor.
  bool isEndDue() override { return glide_.isOver(); }

  MapFlyingShipDecoration flyingShip;
  // Its position is fed to the ship's x on each update after the prelude.
  Glide glide_;
};

struct Level7MapCutscene : LevelReveal {
  explicit Level7MapCutscene(WorldMap& map);
};

// The green general steps before the gate.
class Level8MapCutscene : public LevelReveal {
 public:
  explicit Level8MapCutscene(WorldMap& map);

 private:
  bool isButtonDue() override;
};

struct SecretLevel1MapCutscene : LevelReveal {
  explicit SecretLevel1MapCutscene(WorldMap& map);
};
