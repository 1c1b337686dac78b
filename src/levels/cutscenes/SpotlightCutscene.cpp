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

SpotlightCutscene::KeyPicture::KeyPicture(const TextureRegion& picture, const DisplayObject& button)
    : image(picture) {
  image.moveTo(button.x + (button.width() - image.width()) / 2, button.y + button.height() + 4);
  addChild(image);
}

Script::Wait SpotlightCutscene::pointOut(DisplayObject& button, TextureRegion key, int duration) {
  spotlight->fadeIn();
  if (Utils::IS_ON_WINDOWS) key_.emplace(key, button);
  button.visible = true;
  return until([this, &button, duration, frame = 0]() mutable {
    if (++frame % kFramesPerFlip == 0 && frame <= kFlips * kFramesPerFlip) {
      button.visible = !button.visible;
      if (button.visible) SoundSystem::PlaySound("blip");
    }
    if (frame == duration) key_.reset();
    return frame == duration;
  });
}
