#pragma once

#include <memory>

class CatUnlockScene;

// Announces a cat that joins the team. A cutscene asks for the scene and waits until it is gone.
class CatUnlocksManager {
 public:
  CatUnlocksManager();
  ~CatUnlocksManager();

  std::unique_ptr<CatUnlockScene> unlockScene;  // none unless one is playing

  void showUnlockScene(int cat);  // 1 to 3, in place of a scene that still plays
  void update();
};
