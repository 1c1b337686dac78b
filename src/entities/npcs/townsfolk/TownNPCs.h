#pragma once

#include "entities/npcs/TownsfolkNPC.h"

// The people of the first world who have a habit of their own.

// Of the four looks, only the first one strolls.
class GreyTomoNPC : public TownsfolkNPC {
 public:
  GreyTomoNPC(Level& level, double x, double y, int direction, int stringId = 0, int type = 0);
};

// Every one of them waits on a bench, and says so.
class BigAcornNPC : public TownsfolkNPC {
 public:
  BigAcornNPC(Level& level, double x, double y, int direction);
};

// He keeps still during scenes.
class BellGuyNPC : public TownsfolkNPC {
 public:
  BellGuyNPC(Level& level, double x, double y, int direction, int stringId = 0);

 protected:
  void updateStanding() override;
};

// At the harbour he sleeps.
class PandaNPC : public TownsfolkNPC {
 public:
  PandaNPC(Level& level, double x, double y, int direction, int stringId = 0);

 protected:
  void updateState() override;
};

// A scene puts him into IS_CRYING_STATE, and out of it.
class MayorNPC : public TownsfolkNPC {
 public:
  MayorNPC(Level& level, double x, double y, int direction, int stringId = 0);

 protected:
  void updateState() override;
};

// Gives his hint once, and only in a room that still has a bell.
class DynaBoyNPC : public TownsfolkNPC {
 public:
  DynaBoyNPC(Level& level, double x, double y, int direction, int stringId = 0);

  void update() override;
  void heroInteractionEnd() override;

 private:
  bool FETCH_BELL = true;
};
