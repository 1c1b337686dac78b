#include "sprites/cats/CatSprite.h"

CatSprite::CatSprite(Cat cat, const Style& style) {
  poses_.touchable = false;
  poses_.pivotX = 20;
  poses_.moveTo(8, -20);

  constexpr PictureName kFrames =
      "{hero,ruVeru,waterCat,darkCat,smallCat,glideCat,moonCat,bigCatHero}"
      "{Stand,Walk,Turn,Jump,Fall,Climb,Slide,Run,Brake,Hop,FallRun,Hurt,Swim}Anim_"_sprite;
  const Point wall{style.wallDistance, 0};
  const Clip clips[] = {style.stand,
                        {.fps = 16},
                        {.loop = false},
                        style.jump,
                        {},
                        {.at = wall, .fps = 20},
                        {.at = wall},
                        style.run,
                        {},
                        {},
                        style.fallRun,
                        {}};
  int word = 0;
  for (Clip clip : clips) {
    ++word;
    if (clip.frames.empty()) clip.frames = kFrames(cat, word);
    add(std::move(clip));
  }
  add({.frames = style.levelStart, .seconds = {0.1, 0.2, 0.3, 0.1}, .loop = false});
  add(style.levelComplete);
  add({.frames = kFrames(cat, word + 1), .seconds = {0.2, 0.1}, .loop = false});
}

void CatSprite::addBack(PictureName frames) {
  add({.frames = frames, .seconds = {1, 0.1, 0.1, 0.1}, .loop = false});
}

void CatSprite::addRope(PictureName hang, PictureName turn) {
  add({.frames = hang, .loop = false});
  add({.frames = turn, .loop = false});
}
