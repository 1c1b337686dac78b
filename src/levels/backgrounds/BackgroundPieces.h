#pragma once

#include <optional>
#include <string>
#include <string_view>

// What a layout may place in the layers of its background, by editor class.
struct BackgroundPiece {
  enum Kind {
    still,
    waterfall,
    light,
    nightStar,
    neon,
    boat,
    sun,
    dawnStar,
    desertLight,
    moon,
    flag,
    snowFlag,
    guard,
    lamp,
    cabin,
    diamond
  };

  Kind kind;
  std::string picture;  // none where an element brings its own sprite
  int type;             // which one of its row it is, from 0

  static std::optional<BackgroundPiece> find(std::string_view editorClass);
};
