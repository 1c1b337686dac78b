#pragma once

#include <optional>

#include "interfaces/Spotlight.h"
#include "levels/cutscenes/StoryCutscene.h"

// A scene that shows the player a new button. Its initState() makes the spotlight.
class SpotlightCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;
  void update() override;
  void destroy() override;

 protected:
  // Darkens the screen and waits so many frames, in the first of which the button blinks four times. On a
  // desktop its key lies below it.
  Script::Wait pointOut(DisplayObject& button, TextureRegion key, int duration);

  std::optional<Spotlight> spotlight;

 private:
  struct KeyPicture : ScreenLayer {
    KeyPicture(const TextureRegion& picture, const DisplayObject& button);
    Image image;
  };
  std::optional<KeyPicture> key_;
};
