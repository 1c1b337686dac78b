#pragma once

#include <functional>
#include <string>

#include "levels/Level.h"
#include "platform/Runtime.h"
#include "platform/Stage.h"
#include "support/TemporaryFolder.h"

class ParticlesManager;
struct ParticleKind;

// What a room stands on.
struct TestStage {
  TestStage();
  ~TestStage();
  TemporaryFolder storage;
  Stage stage{1280, 720};  // 320 by 180 pixels of the room
  Container rootMovie;
};

// A marker of a layout. A flipped one has its own point at its upper right corner.
std::string marker(const std::string& type, const Rectangle& area, const std::string& name = "",
                   bool isFlipped = false);

// A room with a layout that the test writes: 40 by 20 empty cells, and the given objects.
struct TestRoom : TestStage, Level {
  explicit TestRoom(const std::string& objects = "");
  void play();  // at once: nobody walks in
  void updates(int count);
  // How many updates it takes until that holds.
  static constexpr int kNever = -1;
  int updatesUntil(const std::function<bool()>& holds, int most = 2000);
  template <class Thing>
  int updatesUntil(const Thing& thing, State wanted) {
    return updatesUntil([&] { return thing.stateMachine.currentState == wanted; });
  }
};

// How many effects of that kind a layer shows.
int count(const ParticlesManager& layer, const ParticleKind& kind);
