#include "Pictures.h"

#include <stb/stb_image_write.h>
#include <unistd.h>

#include <algorithm>
#include <filesystem>
#include <iostream>

#include "levels/Level.h"
#include "levels/LevelData.h"
#include "play/Play.h"

namespace {
using Pixels = std::vector<uint8_t>;
constexpr int kAcross = 5, kDown = 6, kGap = 2;  // of a film's sheet

struct Sheet {
  const int width, height;
  Pixels pixels = Pixels(4 * width * height, 255);

  void dot(int x, int y, const uint8_t* color) {
    if (x >= 0 && x < width && y >= 0 && y < height) std::copy_n(color, 3, &pixels[4 * (y * width + x)]);
  }
  void stamp(const Pixels& view, int left, int top) {
    for (int y = 0; y < Utils::HEIGHT; ++y)
      for (int x = 0; x < Utils::WIDTH; ++x) dot(left + x, top + y, &view[4 * (y * Utils::WIDTH + x)]);
  }
  void write(const std::string& png) const {
    if (!stbi_write_png(png.c_str(), width, height, 4, pixels.data(), 4 * width))
      std::cerr << "Can't write " << png << '\n';
  }
};

Pixels smallView(Play& play) {
  const Pixels screen = play.pixels();
  const auto middle = [](int place, int size) {
    return std::min<int>((place + 0.5) * Utils::GFX_SCALE, size - 1);
  };
  Sheet view{Utils::WIDTH, Utils::HEIGHT};
  for (int y = 0; y < view.height; ++y)
    for (int x = 0; x < view.width; ++x)
      view.dot(x, y,
               &screen[4 * (middle(y, Utils::SCREEN_HEIGHT) * Utils::SCREEN_WIDTH +
                            middle(x, Utils::SCREEN_WIDTH))]);
  return view.pixels;
}
}  // namespace

Film::Film(Play& play, std::string png, int frames) : png_(std::move(png)) {
  frames_ = Utils::rootStage->frame.listen([this, &play, frames, frame = 0, process = getpid()]() mutable {
    if (frame++ % std::max(frames, 1) == 0 && getpid() == process)  // not in the scout's copies
      pictures_.push_back(smallView(play));
  });
}

Film::~Film() {
  const int stepX = Utils::WIDTH + kGap, stepY = Utils::HEIGHT + kGap, perSheet = kAcross * kDown;
  for (int first = 0; first < int(pictures_.size()); first += perSheet) {
    const int count = std::min<int>(perSheet, pictures_.size() - first);
    Sheet sheet{std::min(count, kAcross) * stepX, (count + kAcross - 1) / kAcross * stepY};
    for (int i = 0; i < count; ++i)
      sheet.stamp(pictures_[first + i], i % kAcross * stepX, i / kAcross * stepY);
    const std::string stem = std::filesystem::path(png_).replace_extension();
    sheet.write(first ? stem + "-" + std::to_string(first / perSheet + 1) + ".png" : png_);
  }
}

void writePanorama(Play& play, const std::string& png) {
  if (!play.room()) throw std::invalid_argument("not in a room");
  Level& level = *play.room();
  const LevelData& room = *level.levelData;
  std::vector<DisplayObject*> hidden;
  const auto hideAllBut = [&](Container& parent, std::vector<DisplayObject*> kept) {
    for (int i = 0; i < parent.numChildren(); ++i)
      if (DisplayObject* child = parent.childAt(i); child->visible && !std::ranges::count(kept, child))
        hidden.emplace_back(child)->visible = false;
  };
  hideAllBut(*Utils::rootMovie, {Utils::gameMovie});
  hideAllBut(*Utils::gameMovie, {Utils::backgroundWorld, Utils::backWorld, Utils::world, Utils::topWorld});

  Sheet sheet{room.LEVEL_WIDTH, room.LEVEL_HEIGHT};
  const Point before{level.camera->x, level.camera->y};
  for (int top = sheet.height - Utils::HEIGHT; top > -Utils::HEIGHT; top -= Utils::HEIGHT)
    for (int left = 0; left < sheet.width; left += Utils::WIDTH) {
      level.camera->x = room.START_X + left, level.camera->y = room.START_Y + top;
      level.updateScreenPositions();
      sheet.stamp(smallView(play), level.camera->xPos() - room.START_X, level.camera->yPos() - room.START_Y);
    }
  constexpr uint8_t kMark[] = {255, 0, 77};
  for (int x = 0; x < sheet.width; x += 10 * Utils::TILE_WIDTH)
    for (int i = 0; i < 12; ++i) sheet.dot(x + i % 2, i / 2, kMark);
  sheet.write(png);

  level.camera->x = before.x, level.camera->y = before.y;
  level.updateScreenPositions();
  for (DisplayObject* picture : hidden) picture->visible = true;
}
