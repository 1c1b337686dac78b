#pragma once

#include <functional>
#include <string>
#include <vector>

#include "Canvas.h"
#include "Sheet.h"

// Every picture of the game is drawn in a file of this folder and entered from there, so a new picture
// touches only its own file:
//
//   const Album::Page pages([] {
//     picture(Sheet::hud, "bellIcon", [] { return bell(0); });
//     clip(Sheet::sprites, "bellItemSpriteStandAnim_", 3, [](int frame) { return bell(frame); });
//   });
//
// All art faces left. Look at it: `artist --sheet bellItem bells.png`.

void picture(Sheet sheet, const std::string& name, std::function<Canvas()> draw);
// The frames are named prefix01, prefix02 …; `draw` gets them counted from 0.
void clip(Sheet sheet, const std::string& prefix, int frames, const std::function<Canvas(int frame)>& draw);
// The same with frames named prefixa, prefixb …, of which the game asks for one by name.
void lettered(Sheet sheet, const std::string& prefix, int frames,
              const std::function<Canvas(int frame)>& draw);

// The picture that another file entered by that name, for one that quotes it. Only while drawing.
Canvas pictureNamed(const std::string& name);

struct Album {
  // Enters the pictures of one file.
  struct Page {
    explicit Page(void (*enter)());
  };
  struct Entry {
    Sheet sheet;
    std::string name;
    std::function<Canvas()> draw;
    int page;  // the file that it comes from
  };
  // All pictures by name. Ends the program when two share a name, or when a clip's prefix catches foreign
  // frames.
  static std::vector<Entry> entries();
  // Draws them on all cores.
  static std::vector<Canvas> drawn(const std::vector<Entry>& entries);
};
