#pragma once

#include "entities/npcs/NPCsManager.h"
#include "interfaces/Hud.h"
#include "interfaces/buttons/TextButtons.h"
#include "support/HeroRoom.h"

// A flat room with characters. They stand at y 224, like the cat, which is at x 100.
struct NPCRoom : HeroRoom {
  using HeroRoom::HeroRoom;

  template <class Kind>
  Kind& add(double x, int direction = Entity::LEFT, auto... more) {
    return npcsManager->add<Kind>(x, 224, direction, more...);
  }
  void putCat(double x) {
    hero->xPos = x;
    updates(1);
  }
  static int pose(const NPC& npc) { return npc.sprite->gfxHandle().frame; }
  void answer(const NPC& npc) {
    updates(300);  // until all is said
    const BalloonTextButton& button = *npc.dialog->questionButton;
    const Point middle = button.localToGlobal({8, 8});
    stage.touch(0, TouchPhase::began, middle);
    stage.touch(0, TouchPhase::ended, middle);
  }
  int balloons() const { return hud->dialogsManager->dialogs.size(); }

  // Whether its balloon holds that text, by the size that the text takes.
  bool says(const NPC& npc, const TextName& text) {
    Dialog& model = hud->dialogsManager->createBalloonOn(text, npc);
    model.dead = true;
    return npc.dialog && npc.dialog->WIDTH == model.WIDTH && npc.dialog->char_index == model.char_index;
  }
};
