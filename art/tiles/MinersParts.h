#pragma once

#include "Canvas.h"
#include "tiles/TownParts.h"

// What the houses, the tavern and the quarry of the miners have in common.
namespace MinersParts {
constexpr Tones kBeam{0x38202C, 0x6C4040, 0xA87058}, kOak{0x5C343C, 0x9C6048, 0xD89868};
constexpr Tones kSlate{0x1E3244, 0x3C5864, 0x84A4A0}, kBrass{0x9C5C30, 0xD0904C, 0xF0C484};
constexpr Tones kCopper{0x2C7868, 0x48A888, 0x98DCB8}, kPewter{0x4C5470, 0x848CA4, 0xC0C8D8};
constexpr Tones kDusk{0x1C3048, 0x30506C, 0x6890A0};  // glass, with nobody at home
constexpr Tones kHearth{0xD08048, 0xF8C078, 0xFFE8B4};
constexpr Tones kDrift{0xA498D0, 0xE4DCF4, 0xFFFFFF};

void beam(Canvas& c, double x, double y, double width, double height);  // lit from the upper left
void brace(Canvas& c, Point from, Point to);                            // askew between two posts
// Shingles, each split by hand. They narrow towards the ridge by `inset` on each side; below is a board to
// run on.
void shakes(Canvas& c, int x, int y, int width, int height, int inset, Tones wood, bool isSnowy = false);
void roundDoor(Canvas& c, int x, int foot, Tones paint);  // 28 × 31, for who is used to tunnels
void pane(Canvas& c, int x, int y, int width, int height, Tones glass);  // a window with a frame of beams
void minersLamp(Canvas& c, double x, double y, Tones glass);             // 7 × 11, hangs from there
void pick(Canvas& c, Point at, double angle, double size);
void stones(Canvas& c, int x, int y, int width, int height);  // a wall of cut slate
void frame(Canvas& c, int x, int y, int width, int height, int fields, int seed,
           Tones glass);  // a timbered wall
void dormer(Canvas& c, double middle, int foot, Tones plaster, Tones roof, Tones glass, bool isSnowy);
// Each floor is shifted by so many pixels, down to that line.
Canvas settled(const Canvas& house, std::initializer_list<std::pair<int, int>> floors);
// Snow on whatever is open to the sky.
void snowCap(Canvas& c);
void drift(Canvas& c, int x, int y, int width);               // on a ledge
Canvas standing(int width, int height, const Drawing& draw);  // with an outline all round but at its foot
}  // namespace MinersParts
