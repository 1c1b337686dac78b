#pragma once

#include "sprites/GameSprite.h"

// A character in all its poses: gfxHandle() chooses one of them by its number, and mirrors it.
class NPCSprite : public GameSprite {
 public:
  enum { stand = 1, turn, walk };  // what most begin with

  // The point `pivot` of the frames lies at `at` from the character's place. They are mirrored about it.
  explicit NPCSprite(std::initializer_list<Clip> clips, Point at = {8, -15}, Point pivot = {16, 0});

  // Its first frames last so many seconds.
  static Clip once(PictureName frames, std::vector<double> seconds = {});
  static Clip looping(PictureName frames, std::vector<double> seconds = {});
  static Clip blinking(PictureName frames);                // a rest and a blink, once
  static Clip steady(PictureName frames, double seconds);  // loops, and all frames last equally long
};
