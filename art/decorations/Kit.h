#pragma once

#include "Sketch.h"

// What all decorations are drawn with. A picture fills whole cells, and what stands touches its lower edge.
// Plants and stones have a rim in their own darkest colour, which keeps them behind what can be touched. Pure
// yellow is left to the coins, and sharp points to the dangers.
namespace Kit {
// The rows at the foot of a cell, in its middle.
Canvas standing(std::string_view rows, Tones own = kStone, Color rim = kThingOutline);
// In its second frame, what is above the row leans by a pixel.
Canvas swayed(const Canvas& picture, int frame, int row);
// Covers whatever is open to the sky.
void cap(Canvas& c, Tones cover, int depth, int downTo = 1000);
void leaf(Canvas& c, Point root, Point tip, double width, Tones tones);
void flame(Canvas& c, int x, int bottom, int frame);  // 6 wide, 9 high
void glint(Canvas& c, int x, int y, int size);        // a star; none of size 0

// Colours of the grounds that several files share.
constexpr Color kLeafRim = 0x05463A, kSnowRim = 0x5F7FB8, kSandRim = 0xA86A48, kNightRim = 0x14121A;
constexpr Tones kFrost{0x9CC3E8, 0xF0FAFF, 0xFFFFFF};
constexpr Tones kBrass{0xA86A48, 0xE0A850, 0xF2D08A}, kBone{0xC8B090, 0xF4E0C0, 0xFFF1E8};
}  // namespace Kit
