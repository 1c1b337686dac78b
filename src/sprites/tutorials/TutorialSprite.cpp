/*
 * Shows the looped or single film of one tutorial lesson as a sprite with one clip. The lesson's
 * number chooses the pictures, the frame times and the clock, so the enum, the table below and the
 * numbered picture names must stay in the same order.
 */
#include "sprites/tutorials/TutorialSprite.h"

#include "platform/Stage.h"

namespace {
// One row for each Lesson, in the order of the enum, with the seconds of each frame. The run row,
// for example, waits one second on its first frame and shows the other five in 0.45.
const std::vector<double> kSeconds[] = {{0.2, 0.1, 0.1, 0.2, 0.1, 0.1},                          // walk
                                        {1.5, 0.075, 0.075, 0.075, 0.075, 0.075, 0.075, 0.075},  // bells
                                        {0.3, 0.2, 0.3, 0.2},                                    // goal
                                        {0.2, 0.2},                                              // climb
                                        {1, 0.1, 0.1, 0.05, 0.1, 0.1},                           // run
                                        {0.2, 0.2, 0.2, 0.2, 0.1, 0.1, 0.1, 0.1, 0.1, 0.4},      // wallJump
                                        {0.2, 0.2, 0.2, 0.2, 0.1, 0.1, 0.1, 0.1, 0.1, 0.4},      // jump
                                        {0.2, 0.2},                                              // stun
                                        {0.2, 0.2, 0.2, 0.2, 0.1, 0.1},                          // headPound
                                        {0.2, 0.2, 0.2, 0.2, 0.2, 0.2},                          // swim
                                        {0.2, 0.2, 0.2, 0.2, 0.2, 0.1, 0.1, 0.2},                // bricks
                                        {0.2},                                                   // brake
                                        {0.2, 0.2},                                              // charge
                                        {0.4, 0.1, 0.1, 0.4},                                    // cannon
                                        {0.2, 0.1, 0.1, 0.2, 0.1, 0.1},                          // drive
                                        {1, 0.1, 0.1, 0.05, 0.1, 0.1}};                          // shoot
}

TutorialSprite::TutorialSprite(Lesson lesson) {
  // Lessons count from 1 and the table from 0: walk reads kSeconds[0] and shoot, number 16, reads
  // kSeconds[15]. A new lesson needs a row there and a wider {1..16} in both names.
  add({.frames = Utils::IS_ON_WINDOWS ? "tutorialKeys{1..16}SpriteAnim_"_hud(lesson)
                                      : "tutorial{1..16}SpriteAnim_"_hud(lesson),
       .seconds = kSeconds[lesson - 1],
       .clock = lesson == run || lesson == shoot ? &Utils::rootStage->clock : &Utils::juggler});
}
