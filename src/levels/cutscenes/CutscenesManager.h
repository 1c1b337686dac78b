/*
 * Holds the current cutscene of a room and passes the update, the placing and the late update on
 * to it. A new scene pushes out the old one, and a scene that marks itself dead goes at the end of
 * its own update.
 */
#pragma once

#include "levels/ObjectList.h"
#include "levels/cutscenes/Cutscene.h"

// Runs the cutscene of a room, at most one at a time.
class CutscenesManager {
 public:
  ~CutscenesManager() { cutscenes.removeAll(); }

  ObjectList<Cutscene> cutscenes;

  void addCutscene(Cutscene& cutscene) {
    cutscenes.removeAll();
    cutscenes.push_back(cutscene);
  }
  Cutscene* getCurrentCutscene() const { return cutscenes.find<Cutscene>(); }

  void update() {
    for (Cutscene& cutscene : cutscenes) {
      cutscene.update();
      // Checked only after update() has returned, so a scene can end itself there and still finish
      // its step.
      if (cutscene.dead) cutscenes.remove(cutscene);
    }
  }
  void updateScreenPositions(const ScreenCamera& camera) {
    for (Cutscene& cutscene : cutscenes) cutscene.updateScreenPosition(camera);
  }
  void postUpdate() {
    for (Cutscene& cutscene : cutscenes) cutscene.postUpdate();
  }
};
