/*
 * Draws small scenes on a screen of 8 × 4 pixels and compares what comes out, pixel by pixel. The
 * fixture holds the application, its stage and a test picture; a test hangs objects on the stage,
 * and drawn() gives the screen back as text, one letter a pixel and a line break after each row.
 * Later checks in a test often change the same objects and draw again, so their order matters. The
 * last tests cover textures that look up their colours, leave the card or are painted on first
 * use.
 */
#include <GLES2/gl2.h>
#include <gtest/gtest.h>
#include <zlib.h>

#include <numbers>

#include "platform/Application.h"
#include "platform/Image.h"
#include "platform/PixelMask.h"
#include "platform/Quad.h"
#include "platform/RenderTexture.h"
#include "platform/Renderer.h"
#include "support/Pixels.h"

namespace {
// The names match the letters in the expected pictures, where W is white, a dot is black and a
// small letter is the colour at half strength.
constexpr int R = 0xFF0000, G = 0x00FF00, B = 0x0000FF, Y = 0xFFFF00;

// A black screen of 8 × 4 pixels and a picture of 3 × 2 pixels whose every pixel can be told from the others.
class Drawing : public testing::Test {
 protected:
  Drawing() { stage.color = 0; }

  static std::vector<uint8_t> pixels(std::initializer_list<int> colors) {
    std::vector<uint8_t> rgba;
    for (const int color : colors)
      rgba.insert(rgba.end(), {uint8_t(color >> 16), uint8_t(color >> 8), uint8_t(color), 255});
    return rgba;
  }

  // Declared first, so that it is built before the texture below and destroyed after it; stage is
  // only a reference into it.
  Application application{{.width = 8, .height = 4, .stepped = true}};
  Stage& stage = application.stage;
  Texture letters{pixels({R, G, B, Y, 0xFFFFFF, R}), 3, 2};
};

TEST_F(Drawing, PlacesPicturesByPivotScaleAndRotation) {
  constexpr double kQuarter = std::numbers::pi / 2;
  struct Case {
    const char* what;
    double x, y, pivotX, pivotY, scaleX, scaleY, rotation;
    const char* expected;
  };
  // The pivot is the point of the picture that lands on x, y: pivot (3, 2) at (4, 3) puts the
  // upper left corner at (1, 1). Scaling comes before turning, and a positive turn takes right to
  // down and down to left, so the turned picture at (4, 0) covers columns 2 and 3.
  for (const Case& c : {
           Case{"as it is", 1, 1, 0, 0, 1, 1, 0, "........\n.RGB....\n.YWR....\n........\n"},
           Case{"by its pivot", 4, 3, 3, 2, 1, 1, 0, "........\n.RGB....\n.YWR....\n........\n"},
           Case{"mirrored about its pivot", 4, 1, 1, 0, -1, 1, 0, "........\n..BGR...\n..RWY...\n........\n"},
           Case{"upside down and larger", 0, 4, 0, 0, 2, -2, 0, "YYWWRR..\nYYWWRR..\nRRGGBB..\nRRGGBB..\n"},
           Case{"a quarter turn to the right", 4, 0, 0, 0, 1, 1, kQuarter,
                "..YR....\n..WG....\n..RB....\n........\n"},
           Case{"mirrored, then turned", 4, 3, 0, 0, -1, 1, kQuarter,
                "..RB....\n..WG....\n..YR....\n........\n"},
       }) {
    // The image lives for one turn of the loop and is gone from the stage after it; otherwise the
    // next case would show two pictures.
    Image image(letters);
    image.moveTo(c.x, c.y);
    image.pivotX = c.pivotX, image.pivotY = c.pivotY;
    image.scaleX = c.scaleX, image.scaleY = c.scaleY;
    image.rotation = c.rotation;
    stage.addChild(image);
    EXPECT_EQ(drawn(stage), c.expected) << c.what;
  }
}

TEST_F(Drawing, CutAwayBordersStayEmpty) {
  TextureRegion region = letters;
  // Of a picture that was 5 × 4 before its borders were cut, only 2 × 2 pixels are stored, and
  // they belong at (2, 1). Mirrored at x = 5 they span 5 - 4 = 1 to 5 - 2 = 3, so the empty border
  // is mirrored too.
  region.source = {1, 0, 2, 2};
  region.width = 5, region.height = 4;
  region.drawn = {2, 1, 2, 2};
  Image image(region);
  stage.addChild(image);
  EXPECT_EQ(drawn(stage), "........\n..GB....\n..WR....\n........\n");
  EXPECT_EQ(image.width(), 5);
  image.scaleX = -1;
  image.x = 5;
  EXPECT_EQ(drawn(stage), "........\n.BG.....\n.RW.....\n........\n");
}

TEST_F(Drawing, AnEdgeInTheMiddleOfAPixelShowsNothingOfTheNeighbours) {
  TextureRegion green = letters;
  green.source = {1, 0, 1, 1};
  Image image(green);
  stage.addChild(image);
  for (const double mirror : {1, -1}) {
    // The edges run exactly through pixel centres, where a lookup could fall on the red, blue or
    // white next to the green. Whether such a pixel is filled is left open; only its colour is
    // checked.
    image.moveTo(4.5, mirror > 0 ? 0.5 : 2.5);
    image.scaleX = image.scaleY = mirror;
    EXPECT_EQ(drawn(stage).find_first_not_of(".G\n"), std::string::npos) << drawn(stage);
  }
}

TEST_F(Drawing, AlphaMultipliesDownTheTreeAndTintsTheColour) {
  Quad quad(8, 4, 0xFFFFFF);
  Container group;
  group.addChild(quad);
  stage.addChild(group);
  group.alpha = 0.5;
  const std::string half = "wwwwwwww\n", full = "WWWWWWWW\n";
  EXPECT_EQ(drawn(stage), half + half + half + half);
  Image image(letters);
  // The tint multiplies each channel, so green and blue turn into opaque black, which hides the
  // grey below, while yellow and white turn red.
  image.tint = 0xFF0000;
  stage.addChild(image);
  EXPECT_EQ(drawn(stage), "R..wwwww\nRRRwwwww\n" + half + half);
  quad.visible = false;
  EXPECT_EQ(drawn(stage), "R.......\nRRR.....\n........\n........\n");
}

TEST_F(Drawing, ColoursRunFromCornerToCorner) {
  Quad quad(8, 4);
  quad.colors = {R, R, B, B};
  stage.addChild(quad);
  const auto channels = [&](int x, int y) {
    Renderer::instance().drawStage(stage);
    const auto pixels = Renderer::instance().readPixels();
    return std::pair<int, int>{pixels[(y * 8 + x) * 4], pixels[(y * 8 + x) * 4 + 2]};
  };
  // Colours are sampled at pixel centres: row 0 lies at 0.5 / 4 = 1/8 of the height, giving 7/8 ×
  // 255 = 223 red and 32 blue. The corners go upper left, upper right, lower left, lower right.
  EXPECT_EQ(channels(2, 0), (std::pair{223, 32}));  // 7/8 and 1/8
  EXPECT_EQ(channels(5, 3), (std::pair{32, 223}));
  quad.setColor(R);
  quad.alphas = {1, 0, 1, 0};
  EXPECT_EQ(channels(0, 3), (std::pair{239, 0}));  // 15/16
  EXPECT_EQ(channels(7, 0), (std::pair{16, 0}));
}

TEST_F(Drawing, ClipsNest) {
  Quad quad(8, 4, R);
  Container outer, inner;
  stage.addChild(outer);
  outer.addChild(inner);
  inner.addChild(quad);
  outer.clip = Rectangle{0, 0, 4, 3};
  inner.clip = Rectangle{0, 0, 4, 3};
  // The inner clip moves with its container to columns 2 to 5 and rows 1 to 3. What it shares with
  // the outer one is 2 × 2 pixels at (2, 1).
  inner.moveTo(2, 1);
  EXPECT_EQ(drawn(stage), "........\n..RR....\n..RR....\n........\n");
  EXPECT_EQ(outer.boundsInParent(), (Rectangle{2, 1, 2, 2}));
  inner.moveTo(5, 0);
  EXPECT_EQ(drawn(stage), "........\n........\n........\n........\n");
}

TEST_F(Drawing, FiltersNestFromInsideOut) {
  Quad quad(8, 4, 0);
  Container outer, inner;
  stage.addChild(outer);
  outer.addChild(inner);
  inner.addChild(quad);
  inner.filter.emplace().adjustBrightness(0.5);
  EXPECT_EQ(drawn(stage).substr(0, 8), "wwwwwwww");
  outer.filter.emplace().tint(R, 1);
  EXPECT_EQ(drawn(stage).substr(0, 8), "rrrrrrrr");
  inner.filter.reset();
  // Within one filter the steps run in the order they were added: black stays black when tinted,
  // and the brightness then lifts all three channels to grey.
  outer.filter->adjustBrightness(0.5);
  EXPECT_EQ(drawn(stage).substr(0, 8), "wwwwwwww");
  quad.setColor(0x404080);
  outer.filter.emplace().adjustSaturation(-1).adjustBrightness(0.5 - 0x47 / 255.0);  // 0x47 is its light
  EXPECT_EQ(drawn(stage).substr(0, 8), "wwwwwwww");
}

TEST_F(Drawing, AMaskLeavesOutWhatItCovers) {
  Quad quad(8, 4, R), hole(2, 2), veil(2, 2);
  Container holes;
  holes.addChild(hole);
  holes.addChild(veil);
  hole.moveTo(1, 0);
  veil.moveTo(3, 1);
  veil.alpha = 0.5;
  PixelMask masked;
  // The mask is no child of the masked object, yet it is placed in its coordinates: the hole at
  // (1, 0) opens at (2, 1) on the screen. The veil's alpha of 0.5 takes away only half.
  masked.mask = &holes;
  masked.addChild(quad);
  masked.moveTo(1, 1);
  stage.addChild(masked);
  EXPECT_EQ(drawn(stage), "........\n.R..RRRR\n.R..rrRR\n.RRRrrRR\n");
  masked.alpha = 0.5;
  EXPECT_EQ(drawn(stage).substr(9, 9), ".r..rrrr\n");
}

TEST_F(Drawing, WhatIsFinerThanTheArtLiesOverWhatWasDrawnBefore) {
  stage.pixelSize = 2;
  Image art(letters);
  art.setScale(2);
  // With art pixels of 2, a quad from 1 to 4 doesn't fit the grid. The hole takes columns 0 and 1
  // and the clip the lower rows, so red is left on columns 2 and 3 of the upper two.
  Quad fine(3, 4, R), hole(2, 2), coarse(2, 2, B);
  PixelMask masked;
  masked.mask = &hole;
  masked.clip = Rectangle{0, 0, 8, 2};
  masked.addChild(fine);
  fine.x = 1;
  coarse.moveTo(6, 2);
  for (DisplayObject* picture : std::initializer_list<DisplayObject*>{&art, &masked, &coarse})
    stage.addChild(*picture);
  EXPECT_EQ(drawn(stage), "RRRRBB..\nRRRRBB..\nYYWWRRBB\nYYWWRRBB\n");
}

TEST_F(Drawing, AtAnUnevenScaleAllPicturesShareOneGrid) {
  stage.pixelSize = 1.5;
  Image left(letters), right(letters);
  left.setScale(1.5), right.setScale(1.5);
  // The right picture goes on where the left one ends, 3 × 1.5 = 4.5. Pixel 4 has its centre at
  // 4.5 / 1.5 = 3, the first column of the right picture, so no gap or doubled column appears at
  // the seam.
  right.x = 4.5;
  stage.addChild(left), stage.addChild(right);
  EXPECT_EQ(drawn(stage), "RGGBRRGB\nYWWRYYWR\nYWWRYYWR\n........\n");
}

TEST_F(Drawing, ALargerWindowShowsTheStageInItsMiddle) {
  Stage small(3, 2);
  Image image(letters);
  Quad fine(0.5, 0.5, B);
  // The stage is doubled to 6 × 4 with one empty column at each side, so this half unit becomes
  // the single pixel at 1 + 0.5 × 2 = 2 in row 3.
  fine.moveTo(0.5, 1.5);
  small.addChild(image);
  EXPECT_EQ(drawn(small), ".RRGGBB.\n.RRGGBB.\n.YYWWRR.\n.YYWWRR.\n");
  small.addChild(fine);
  EXPECT_EQ(drawn(small), ".RRGGBB.\n.RRGGBB.\n.YYWWRR.\n.YBWWRR.\n");
}

// A texture with two bytes a pixel: column and row of its colour.
class Numbered {
 public:
  Numbered(const std::vector<uint8_t>& numbers, const Texture& colors) : packed_(64) {
    // On the way in, size is the room in the buffer; compress() sets it to the length used, and
    // the buffer is cut to that.
    uLongf size = packed_.size();
    EXPECT_EQ(compress(packed_.data(), &size, numbers.data(), numbers.size()), Z_OK);
    packed_.resize(size);
    texture.emplace(packed_, numbers.size() / 2, 1, colors);
  }
  std::optional<Texture> texture;

 private:
  std::vector<uint8_t> packed_;
};

TEST_F(Drawing, NumberedPixelsHaveTheirColoursInAnotherTexture) {
  std::vector<uint8_t> rgba(2 * 256 * 4);
  const auto setColor = [&](int column, int row, const std::vector<uint8_t>& color) {
    std::ranges::copy(color, &rgba[(row * 256 + column) * 4]);
  };
  setColor(0, 0, {255, 0, 0, 255});
  setColor(255, 0, {0, 255, 0, 255});
  setColor(0, 1, {0, 0, 255, 255});
  setColor(255, 1, {255, 0, 0, 128});
  const Texture colors(rgba, 256, 2);
  const Numbered numbered({0, 0, 255, 0, 0, 1, 255, 1}, colors);
  Image image(*numbered.texture);
  stage.addChild(image);
  EXPECT_EQ(drawn(stage).substr(0, 8), "RGBr....");
  // Halfway between columns 0 and 255 lies a colour that was never set, so mixing the numbers
  // would show at once.
  image.smooth = true;  // numbers can't be mixed
  EXPECT_EQ(drawn(stage).substr(0, 8), "RGBr....");
  stage.filter.emplace().adjustSaturation(-1);
  EXPECT_EQ(drawn(stage).find_first_of("RGBr"), std::string::npos);
}

TEST_F(Drawing, AtlasesThatWereNotSeenForLongLeaveTheCardAndComeBack) {
  constexpr int kTextures = 40, kMostOnCard = 20;
  const Texture colors(pixels({R, G, B, Y}), 4, 1);
  std::vector<std::unique_ptr<Numbered>> numbered;
  for (uint8_t i = 0; i < kTextures; ++i)
    numbered.push_back(std::make_unique<Numbered>(std::vector<uint8_t>{uint8_t(i % 4), 0, 0, 0}, colors));
  Image image;
  stage.addChild(image);
  // By the second round each texture has waited while 39 others were shown, more than may stay on
  // the card, so the right colour proves that it was loaded again.
  for (int round = 0; round < 2; ++round)
    for (int i = 0; i < kTextures; ++i) {
      image.picture = *numbered[i]->texture;
      EXPECT_EQ(drawn(stage)[0], "RGBY"[i % 4]) << i;
    }
  int onCard = 0;
  for (unsigned id = 1; id < 1000; ++id) onCard += glIsTexture(id);
  EXPECT_LE(onCard, kMostOnCard);
}

TEST_F(Drawing, PaintedTexturesStandUprightAndArePaintedOnce) {
  int painted = 0;
  std::optional<RenderTexture> texture;
  texture.emplace(4, 3, [&](const auto& draw) {
    ++painted;
    Image image(letters);
    image.moveTo(1, 0);
    draw(image);
    // Moving the image after the first draw leaves that copy alone. The second copy sticks out on
    // the left and at the bottom, so only its upper right pixel, B, remains.
    image.moveTo(-2, 2);
    draw(image);
  });
  Image image(*texture), plain(letters);
  stage.addChild(plain);
  plain.moveTo(5, 0);
  stage.addChild(image);
  EXPECT_EQ(painted, 0);
  EXPECT_EQ(drawn(stage), ".RGB.RGB\n.YWR.YWR\nB.......\n........\n");
  drawn(stage);
  EXPECT_EQ(painted, 1);
  // Another one in the place of the first.
  texture.emplace(4, 3, [&](const auto& draw) { draw(Image(letters)); });
  // The image was not told of the change, so what was painted for the old texture must not be
  // taken for the new one.
  EXPECT_EQ(drawn(stage), "RGB..RGB\nYWR..YWR\n........\n........\n");
}
}  // namespace
