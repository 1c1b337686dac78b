/*
 * Owns the atlases and turns picture names into regions or clips cut from them. A PictureName
 * looks its atlas up at the moment of conversion, so Init must have run before. The two intro
 * atlases can be dropped and loaded again on their own.
 */
#include "TextureManager.h"

namespace {
const TextureAtlas* atlas(Sheet sheet) {
  switch (sheet) {
    case Sheet::sprites: return TextureManager::sTextureAtlas.get();
    case Sheet::hud: return TextureManager::hudTextureAtlas.get();
    case Sheet::intro: return TextureManager::introTextureAtlas.get();
    case Sheet::intro2: return TextureManager::intro2TextureAtlas.get();
    default: return TextureManager::GetBackgroundTexture();
  }
}
}  // namespace

PictureName::operator TextureRegion() const {
  const TextureAtlas* from = atlas(sheet);
  // A sheet that isn't loaded gives an empty region, and below an empty clip, instead of following
  // a null pointer.
  return from ? from->getTexture(text()) : TextureRegion();
}

PictureName::operator std::vector<TextureRegion>() const {
  const TextureAtlas* from = atlas(sheet);
  return from ? from->getTextures(text()) : std::vector<TextureRegion>();
}

void TextureManager::Init() {
  sTextureAtlas = std::make_unique<TextureAtlas>("SpriteSheet");
  hudTextureAtlas = std::make_unique<TextureAtlas>("HudSpriteSheet");
  group1TextureAtlas = std::make_unique<TextureAtlas>("Group1Sheet");
  LoadIntroTexture();
}

void TextureManager::LoadIntroTexture() {
  // The null checks make repeated calls harmless: an atlas already loaded is kept, not read again.
  if (!introTextureAtlas) introTextureAtlas = std::make_unique<TextureAtlas>("IntroSpriteSheet");
  if (!intro2TextureAtlas) intro2TextureAtlas = std::make_unique<TextureAtlas>("Intro2SpriteSheet");
}

void TextureManager::UnloadIntroTexture() {
  introTextureAtlas.reset();
  intro2TextureAtlas.reset();
}
