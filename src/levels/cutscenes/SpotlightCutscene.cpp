#include "levels/cutscenes/SpotlightCutscene.h"

#include "SoundSystem.h"

static constexpr int kFlips = 8, kFramesPerFlip = 11;

void SpotlightCutscene::update() {
  StoryCutscene::update();
  spotlight->update();
}

void SpotlightCutscene::destroy() {
  spotlight.reset();
  StoryCutscene::destroy();
}

Script::Wait SpotlightCutscene::pointOut(DisplayObject& button, int duration) {
  spotlight->fadeIn();
  button.visible = true;
  return until([&button, duration, frame = 0]() mutable {
    if (++frame % kFramesPerFlip == 0 && frame <= kFlips * kFramesPerFlip) {
      button.visible = !button.visible;
      if (button.visible) SoundSystem::PlaySound("blip");
    }
    return frame == duration;
  });
}
