#pragma once

#include <cstdint>

// 0xRRGGBB. The top byte is transparency, so that a plain number is a solid colour.
using Color = std::uint32_t;
constexpr Color kClear = 0xFF000000;
constexpr Color veiled(Color color, double opacity) {
  return color | static_cast<Color>(255 * (1 - opacity)) << 24;
}

// A colour with its shadow and its light. A shape painted with it is lit from the upper left; painted with a
// single colour (also kRed.base) it stays flat.
struct Tones {
  Color dark, base, light;
  constexpr Tones(Color flat) : dark(flat), base(flat), light(flat) {}
  constexpr Tones(Color dark, Color base, Color light) : dark(dark), base(base), light(light) {}
  constexpr bool flat() const { return dark == base && base == light; }
  constexpr bool has(Color c) const { return c == dark || c == base || c == light; }
};

// So far on the way from one colour to another.
constexpr Color mix(Color a, Color b, double share) {
  Color mixed = 0;
  for (int shift = 0; shift <= 16; shift += 8) {
    const double from = a >> shift & 255, to = b >> shift & 255;
    mixed |= Color(from + (to - from) * share + 0.5) << shift;
  }
  return mixed;
}
constexpr Tones mix(Tones t, Color air, double share) {
  return {mix(t.dark, air, share), mix(t.base, air, share), mix(t.light, air, share)};
}

// The one palette of the game.
constexpr Tones kWhite{0xD8C4CC, 0xFFF1E8, 0xFFFFFF};
constexpr Tones kSnow{0x8FD9F5, 0xD8F3FA, 0xFFFFFF};
constexpr Tones kSky{0x5FB4E0, 0x8FD9F5, 0xC4F0FB};
constexpr Tones kMint{0x78C8B4, 0xACE5E0, 0xD6F6EE};
constexpr Tones kTeal{0x3C8C8A, 0x5CAEA0, 0x78C8B4};
constexpr Tones kBlue{0x1C6FCB, 0x29ADFF, 0x7FD4FF};
constexpr Tones kNavy{0x14183A, 0x1D2B53, 0x35498A};
constexpr Tones kGrey{0x5F5F86, 0x8B93AF, 0xB0C0D3};
constexpr Tones kIron{0x4A5060, 0x6C7C9C, 0xB0C0D3};
constexpr Tones kSilver{0x8B93AF, 0xB0C0D3, 0xE4EEF4};
constexpr Tones kLavender{0x5E5276, 0x83769C, 0xA99BC0};
constexpr Tones kViolet{0x7A5CC8, 0xA88CF0, 0xD8C8FF};
constexpr Tones kPlum{0x4F1734, 0x7E2553, 0xAB3F72};
constexpr Tones kWine{0x322937, 0x4F1734, 0x7E2553};
constexpr Tones kRed{0xB00A48, 0xFF004D, 0xFF6480};
constexpr Tones kPink{0xD4477F, 0xFF77A8, 0xFFB3C8};
constexpr Tones kOrange{0xD4661E, 0xFFA300, 0xFFCC4D};
constexpr Tones kGinger{0xB23A2A, 0xE8602C, 0xFF9A4D};
constexpr Tones kYellow{0xFFA300, 0xFFEC27, 0xFFF9A8};
constexpr Tones kSand{0xD9A066, 0xF2D08A, 0xFFEBB8};
constexpr Tones kPeach{0xE09A5E, 0xFFCCAA, 0xFFE8D6};
constexpr Tones kWood{0xAB5236, 0xE09A5E, 0xFFCCAA};
constexpr Tones kBrown{0x7E3535, 0xAB5236, 0xD08050};
constexpr Tones kTerracotta{0x96402E, 0xC8603A, 0xE8935A};
constexpr Tones kStone{0x6B5F6E, 0x9A8C98, 0xC9BCC0};
constexpr Tones kSoot{0x322937, 0x574960, 0x83769C};
constexpr Tones kGreen{0x055F4A, 0x008751, 0x2BAF5A};
constexpr Tones kFern{0x008751, 0x2BAF5A, 0x6BD14F};
constexpr Tones kLeaf{0x2FA04F, 0x6BD14F, 0xB4EE6A};
constexpr Tones kMoss{0x2F8F6A, 0x4CBF8A, 0xA8F0B8};
constexpr Tones kNightLeaf{0x1C4A5E, 0x2C7A78, 0x4CBF8A};
constexpr Tones kCoal{0x191A22, 0x292C33, 0x4A5060};
constexpr Tones kInk{0x211A26, 0x322937, 0x574960};

constexpr Color kOutline = kInk.base;        // around whatever lives
constexpr Color kThingOutline = kWine.base;  // around things and plants
