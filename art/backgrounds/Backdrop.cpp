/*
 * Turns landscapes written as rows of letters into lists of placed pieces. Page objects enter
 * backdrops by name in one registry; named() finds one there and laidOut() expands it for a room.
 * For this a row first becomes one period of pieces, sized by drawing their pictures, and copies
 * of that period then fill the width and the storeys. Pieces keep the order of their rows, from
 * back to front.
 */
#include "backgrounds/Backdrop.h"

#include <algorithm>
#include <stdexcept>

#include "Album.h"
#include "backgrounds/Scenery.h"
#include "levels/backgrounds/BackgroundPieces.h"

namespace {
constexpr int kStep = 16;
constexpr int kWidestView = 512;
constexpr int kBefore = 64, kBeyond = 192;  // views shake and sway, and the train's layers slide
constexpr int kAboveAndBelow = 128;
constexpr int kAlong = 151;  // from one storey to the next, so that no columns show

// A static inside the function is made on first use, so Page objects in other files can enter
// themselves at start-up in whatever order those files are initialised.
std::map<std::string, Backdrop>& all() {
  static std::map<std::string, Backdrop> backdrops;
  return backdrops;
}

// The piece that a letter stands for, as large as its picture.
Backdrop::Piece pieceOf(const Backdrop& backdrop, char letter) {
  static const std::vector<Album::Entry> entries = Album::entries();
  for (const auto& [stem, letters] : backdrop.legend) {
    // The place of the letter gives the number: S is third in "wsSq", which makes
    // DesertBackground3. The first stem that holds a letter wins, so a letter should stand only
    // once in a legend.
    const size_t index = letters.find(letter);
    if (index == letters.npos) continue;
    const std::string type = BackgroundPiece::find(stem) ? stem : stem + std::to_string(index + 1);
    const auto entry =
        std::ranges::find(entries, BackgroundPiece::find(type).value().picture, &Album::Entry::name);
    const Canvas picture = entry == entries.end() ? Canvas(0, 0) : entry->draw();
    return {type, Rectangle(0, 0, picture.width(), picture.height())};
  }
  throw std::invalid_argument("the scenery " + backdrop.name + " has no letter " + letter);
}
}  // namespace

Backdrop::Page::Page(std::initializer_list<Backdrop> backdrops) {
  for (const Backdrop& backdrop : backdrops) all()[backdrop.name] = backdrop;
}

const Backdrop& Backdrop::named(const std::string& name) {
  if (all().contains(name)) return all().at(name);
  std::string known;
  for (const auto& [other, backdrop] : all()) known += " " + other;
  throw std::invalid_argument("no scenery " + name + "; there are" + known);
}

std::map<std::string, std::vector<Backdrop::Piece>> Backdrop::laidOut(int width, int height,
                                                                      int ground) const {
  std::map<std::string, std::vector<Piece>> groups;
  for (const Row& row : rows) {
    const bool isSky = row.layer == kSkyLayer;
    const int left = isSky ? 0 : -kBefore,
              right = isSky ? kWidestView : std::max(width, kWidestView) + kBeyond;

    std::vector<Piece> pieces;
    for (size_t i = 0; i < row.letters.size(); ++i) {
      if (row.letters[i] == '<') pieces.back().flipX = true;
      if (row.letters[i] == '<' || row.letters[i] == '.') continue;
      Piece& piece = pieces.emplace_back(pieceOf(*this, row.letters[i]));
      Rectangle& area = piece.area;
      piece.flipY = row.isUpsideDown;
      if (area.height == 1) area.height = -kDeep;
      area.x = i * kStep, area.y = (isSky ? row.line : ground - row.line) - area.height;
      if (area.width == 1) area.x = left, area.width = right - left, area.y = isSky ? row.line : area.y;
    }
    const int period = row.letters.size() == 1 ? pieces[0].area.width : row.letters.size() * kStep;
    // With ground 150, height 400, line -18 and a row every 168, above is 278 / 168 = 1 and below
    // is 360 / 168 + 1 = 3, so storeys -1 to 3 are laid.
    const int above = row.every && !row.isDownwards ? (ground + kAboveAndBelow) / row.every : 0,
              below = row.every ? (height - ground + row.line + kAboveAndBelow) / row.every + 1 : 0;
    const int along = row.isDownwards ? kAlong : 0;

    // Copies start at least one period to the left, so that one cut by the left edge is there too.
    // A downward row shifts by 151 per storey: with a period of 384, storey 3 moves 453 % 384 = 69
    // pixels left.
    for (int storey = -above; storey <= below; ++storey)
      for (int start = -period - storey * along % period; start < right; start += period)
        for (Piece piece : pieces) {
          piece.area.x += start, piece.area.y += storey * row.every;
          if (piece.area.right() > left && piece.area.x < right)
            groups[isSky ? "layer_sky" : "layer_" + std::to_string(row.layer)].push_back(piece);
        }
  }
  return groups;
}

Backdrop::Rows operator+(Backdrop::Rows behind, const Backdrop::Rows& inFront) {
  behind.insert(behind.end(), inFront.begin(), inFront.end());
  return behind;
}

Backdrop::Rows nearer(Backdrop::Rows rows) {
  // Layer 0 becomes 1 and layer 1 becomes 2, while 2 stays, so former rows of 1 and 2 share a
  // group in their old order.
  for (Backdrop::Row& row : rows)
    if (row.layer != kSkyLayer) row.layer = std::min(row.layer + 1, 2);
  return rows;
}
