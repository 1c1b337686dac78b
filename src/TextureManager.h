#pragma once

#include <memory>

#include "Sheet.h"
#include "game_utils/Name.h"
#include "platform/TextureAtlas.h"

// A picture of an atlas, or a clip by what the names of its frames begin with.
struct PictureName : Name {
  Sheet sheet;

  constexpr PictureName(Sheet sheet, std::string_view pattern, std::array<int, 3> numbers = {})
      : Name{pattern, numbers}, sheet(sheet) {}
  constexpr PictureName operator()(int first, int second = 0, int third = 0) const {
    return {sheet, pattern, {first, second, third}};
  }
  operator TextureRegion() const;               // NOLINT: Image image{"whiteQuad"_hud}
  operator std::vector<TextureRegion>() const;  // NOLINT: .frames = "bellItemSpriteStandAnim_"_sprite
};

constexpr PictureName operator""_sprite(const char* name, size_t size) {
  return {Sheet::sprites, {name, size}};
}
constexpr PictureName operator""_hud(const char* name, size_t size) { return {Sheet::hud, {name, size}}; }
constexpr PictureName operator""_intro(const char* name, size_t size) { return {Sheet::intro, {name, size}}; }
constexpr PictureName operator""_background(const char* name, size_t size) {
  return {Sheet::background, {name, size}};
}

// The atlases that every picture of the game is cut from.
struct TextureManager {
  static inline std::unique_ptr<TextureAtlas> sTextureAtlas;      // the game's own art
  static inline std::unique_ptr<TextureAtlas> hudTextureAtlas;    // interface, fonts and map
  static inline std::unique_ptr<TextureAtlas> introTextureAtlas;  // logo, intro, title, cat-unlock scene
  static inline std::unique_ptr<TextureAtlas> intro2TextureAtlas;
  static inline std::unique_ptr<TextureAtlas> group1TextureAtlas;  // backgrounds

  static void Init();
  static TextureAtlas* GetBackgroundTexture() { return group1TextureAtlas.get(); }
  static void LoadIntroTexture();
  static void UnloadIntroTexture();
};
