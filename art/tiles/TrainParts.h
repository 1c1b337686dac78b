#pragma once

#include "Canvas.h"

// What the engine, its wagons and their insides have in common.
namespace TrainParts {
constexpr Color kLine = 0x241C38;
constexpr Tones kLacquer{0x84243C, 0xC43C4C, 0xF48C78}, kCream{0xC09C94, 0xECD4BC, 0xFFF4E4},
    kSheet{0x50547C, 0x8894B4, 0xDCE4F0}, kSteel{0x2C2C48, 0x505C7C, 0x98A8C4},
    kBoards{0x1C4C64, 0x38808C, 0x90CCC4}, kTimber{0x6C344C, 0xA85C4C, 0xE09C70},
    kPane{0x2C4468, 0x4C7898, 0xA4D4DC}, kEnamel{0x24306C, 0x3C54A0, 0x84ACE0},
    kBrass{0x94583C, 0xC88C5C, 0xF0C898}, kPitch{0x181828, 0x30304C, 0x686C94},
    kFur{0x5C5C84, 0x9494B4, 0xD0D0E0};

// Something to stand on: its upper edge is lit and has no outline.
std::function<Canvas()> car(int width, int height, Drawing draw);
// Behind the cats, on a floor.
std::function<Canvas()> standing(int width, int height, Drawing draw);
// Sheet metal, lit along its upper edge.
void sheet(Canvas& c, double x, double y, double width, double height, Tones paint);
void rivets(Canvas& c, double x, double y, double width, int step, Tones metal);
// What carries a wagon, and the steps below its doors.
void underframe(Canvas& c, double x, double y, double width);
void coalHeap(Canvas& c, double x, double y, double width,
              int seed);  // its lumps reach 5 pixels above that line
// Somebody in a window of that size.
void passenger(Canvas& c, double x, double y, double width, double height, int who);
}  // namespace TrainParts
