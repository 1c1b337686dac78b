#pragma once

#include "Album.h"

// What all decorations are drawn with. A picture fills whole cells, and what stands touches its lower edge.
// Plants and stones have a rim in their own darkest colour, which keeps them behind what can be touched. Pure
// yellow is left to the coins, and sharp points to the dangers.
namespace Kit {
using Drawing = std::function<void(Canvas&)>;

// Rows of letters, parted by white space. 1, 2 and 3 are the dark, base and light of `own`; Kit.cpp has the
// other letters.
void paint(Canvas& c, int x, int y, std::string_view rows, Tones own = kStone);

// The drawing with a rim around it.
Canvas thing(int width, int height, const Drawing& draw, Color rim = kThingOutline);
// The rows at the foot of a cell, in its middle.
Canvas standing(std::string_view rows, Tones own = kStone, Color rim = kThingOutline);
// In its second frame, what is above the row leans by a pixel.
Canvas swayed(const Canvas& picture, int frame, int row);
// Covers whatever is open to the sky.
void cap(Canvas& c, Tones cover, int depth, int downTo = 1000);
void leaf(Canvas& c, Point root, Point tip, double width, Tones tones);
void flame(Canvas& c, int x, int bottom, int frame);  // 6 wide, 9 high
void glint(Canvas& c, int x, int y, int size);        // a star; none of size 0

void still(const std::string& name, std::function<Canvas()> draw);
void frames(const std::string& prefix, int count, const std::function<Canvas(int)>& draw);
// Frames that are named a, b, c …
void lettered(const std::string& prefix, int count, const std::function<Canvas(int)>& draw);

// Colours of the grounds that several files share.
constexpr Color kLeafRim = 0x05463A, kSnowRim = 0x5F7FB8, kSandRim = 0xA86A48, kNightRim = 0x14121A;
constexpr Tones kFrost{0x9CC3E8, 0xF0FAFF, 0xFFFFFF}, kNightLeaf{0x1C4A5E, 0x2C7A78, 0x4CBF8A};
constexpr Tones kIron{0x4A5060, 0x6C7C9C, 0xB0C0D3}, kClay{0x96402E, 0xC8603A, 0xE8935A};
constexpr Tones kBrass{0xA86A48, 0xE0A850, 0xF2D08A}, kBone{0xC8B090, 0xF4E0C0, 0xFFF1E8};
constexpr Tones kViolet{0x7A5CC8, 0xA88CF0, 0xD8C8FF};
}  // namespace Kit
