// Who stands beside the roads: the people of the story, a third of their size.
#include "map/Country.h"

namespace People { namespace {
// On feet that stay, a body that breathes.
Canvas standing(int width, int height, int frame, Color feet, const Drawing& body) {
  Canvas c(width, height);
  for (const int x : {width / 2 - 4, width / 2 + 1}) c.rect(x, height - 4, 3, 3, feet);
  c.placed({{0, double(frame)}}, [&] { body(c); });
  c.outline();
  return c;
}

void eyes(Canvas& c, int x, int y) { c.rect(x, y, 1, 2, kOutline), c.rect(x + 4, y, 1, 2, kOutline); }

Canvas mayor(int frame) {
  return standing(18, 23, frame, kWine.base, [](Canvas& c) {
    c.ellipse(8.5, 13, 5.5, 6, kWood), c.ellipse(8.5, 8, 7, 2.6, kBrown);
    c.rect(5, 1, 7, 5, kCoal), c.rect(5, 5, 7, 1, kRed.base), eyes(c, 6, 11);
    c.pixels(5, 14, {".ww.ww.", "www.www"}, {{'w', kWhite.light}});
    c.rect(6, 17, 5, 1, kYellow.base);
  });
}

// A tin head with a lamp for an eye, 11 wide and 12 high with its cap.
void officer(Canvas& c, int x, int y, Tones cloth, bool beaten = false) {
  c.ellipse(x + 6, y + 8, 5, 4.5, beaten ? kCoal : kSilver);
  c.rect(x + 2, y, 9, 4, cloth), c.rect(x, y + 4, 11, 1, kCoal.base), c.dot(x + 5, y + 1, kWhite.light);
  if (beaten) return c.pixels(x + 3, y + 6, {"w.w", ".w.", "w.w"}, {{'w', kWhite.light}});
  c.rect(x + 3, y + 6, 2, 2, kRed.base), c.rect(x + 1, y + 9, 6, 1, kOutline), c.dot(x, y + 8, kOutline);
}

// A coffee mill that turns its own crank.
Canvas greenGeneral(int frame, bool beaten) {
  return standing(24, 26, frame, kCoal.base, [=](Canvas& c) {
    c.rect(6, 13, 12, 9, kGreen), c.rect(8, 17, 7, 3, kWood), c.dot(11, 18, kYellow.base);
    c.rect(18, 15, 3, 1, kSilver.base), c.rect(20, frame ? 15 : 10, 2, 6, kWood);
    c.strip({{6, 16, 1.2}, {3.5, 19, 1.2}}, kGreen.light);
    officer(c, 6, 1, kGreen, beaten);
  });
}

// A fridge, with his orders on its door.
Canvas blueGeneral(int frame) {
  return standing(22, 29, frame, kCoal.base, [](Canvas& c) {
    c.rect(4, 13, 14, 12, kBlue), c.rect(4, 17, 14, 1, kBlue.dark), c.rect(6, 19, 1, 4, kSilver.light);
    c.rect(11, 19, 4, 4, kWhite.light), c.dot(12, 19, kRed.base);
    c.rect(2, 13, 4, 2, kYellow.base), c.rect(16, 13, 4, 2, kYellow.base);
    c.rect(2, 15, 2, 7, kBlue.dark), c.rect(18, 15, 2, 7, kBlue.dark);
    officer(c, 5, 1, kBlue);
  });
}

// A kettle on a flame.
Canvas yellowGeneral(int frame, bool beaten) {
  Canvas c(28, 28);
  c.strip({{21, 14, 0.9}, {25, 16, 0.9}, {21, 21, 0.9}}, kCoal.light),
      c.strip({{9, 19, 1.8}, {4, 17, 1.3}, {3, 12, 1}}, kYellow);
  c.ellipse(15, 17.5, 8, 5, kYellow), c.line({18, 14}, {11, 21}, kRed.base);
  officer(c, 9, 1 + frame, kYellow, beaten);
  c.outline();
  if (!beaten) c.polygon({{12, 23}, {18, 23}, {15, 27.0 + frame}}, kGlow);
  return c;
}

// His cap on a heap of screws.
Canvas remains(Tones cloth) {
  Canvas c(26, 20);
  c.ellipse(13, 15, 11, 3.5, kCoal), c.rect(4, 12, 4, 3, kSilver), c.rect(18, 13, 5, 2, cloth);
  c.pixels(17, 6, {".ss", "s..", ".ss", "s..", ".ss", "s.."}, {{'s', kSilver.light}});
  c.placed({{11, 11}, -0.3}, [&] { c.rect(-4, -4, 9, 5, cloth), c.rect(-6, 1, 11, 1, kSilver.base); });
  c.outline();
  return c;
}

Canvas laal(int frame) {
  return standing(22, 25, frame, kPeach.dark, [=](Canvas& c) {
    c.strip({{15, 19, 1.5}, {19, 15.0 + frame, 2}}, kPeach),
        c.polygon({{5, 21}, {8, 12}, {14, 12}, {17, 21}}, kTeal);
    c.rect(6, 18, 10, 1, kRed.base), c.line({5, 16}, {2, 12}, kSilver.base);
    for (const double side : {-1, 1}) {
      c.polygon({{11 + side, 7}, {11 + 9 * side, 1}, {11 + 6 * side, 10}}, kPeach.base);
      c.line({11 + 4 * side, 6}, {11 + 6 * side, 4}, kPink.base);
    }
    c.ellipse(11, 9.5, 5.5, 4, kPeach.base), c.ellipse(10, 12, 3, 1.5, kWhite.light), eyes(c, 8, 8),
        c.dot(10, 11, kOutline);
  });
}

Canvas kallio(int frame) {
  return standing(22, 25, frame, kCoal.base, [](Canvas& c) {
    c.rect(3, 13, 16, 6, kNavy.light), c.rect(5, 12, 12, 9, kSilver), c.rect(9, 15, 3, 3, kWhite.light);
    c.ellipse(11, 7, 6, 5.5, kWood), c.ellipse(4.5, 8, 1.8, 4, kBrown.dark),
        c.ellipse(17.5, 8, 1.8, 4, kBrown.dark);
    c.ellipse(10, 10.5, 3.6, 2.4, kWhite.base), eyes(c, 8, 6), c.rect(9, 9, 3, 1, kOutline);
    c.rect(7, 4, 3, 1, kWhite.base), c.rect(11, 4, 3, 1, kWhite.base);
  });
}

Canvas monkey(int frame) {
  return standing(18, 19, frame, kPeach.dark, [=](Canvas& c) {
    c.strip({{12, 14, 0.7}, {16, 11, 0.7}, {14, 8, 0.7}}, kBrown.base), c.ellipse(9, 12.5, 4, 3.5, kBrown);
    c.strip({{6, 12, 0.9}, {2, frame ? 12.0 : 8.0, 0.9}}, kBrown.base);
    c.rect(2, 4, 13, 3, kPeach.base), c.ellipse(8.5, 5.5, 5, 4.5, kBrown),
        c.ellipse(8.5, 6.5, 3.8, 3, kPeach.base);
    eyes(c, 6, 5), c.rect(7, 8, 3, 1, kRed.dark);
  });
}

// Only eyes between turban and veil.
Canvas raider(int frame) {
  return standing(20, 22, frame, kWine.base, [=](Canvas& c) {
    c.strip({{5, 15, 0.6}, {2, 11, 1}, {3, 6.0 - frame, 0.6}}, kSilver.light);
    c.polygon({{5, 18}, {7, 9}, {14, 9}, {16, 18}}, kPlum.light), c.rect(6, 14, 9, 1, kYellow.base);
    c.ellipse(10.5, 6.5, 5.5, 5.2, kWhite), c.rect(6, 6, 8, 3, kInk.dark), c.dot(10, 3, kRed.base);
    c.dot(7, 7, kLamp), c.dot(11, 7, kLamp);
  });
}

Canvas goat(int frame) {
  Canvas c(22, 19);
  for (const int x : {8, 11, 15, 18}) c.rect(x, 13, 1, 5, kStone.light);
  c.ellipse(13, 11, 6.5, 4, kWhite), c.rect(19, 7, 2, 2, kWhite.base);
  c.placed({{0, 4.0 * frame}}, [&] {  // it grazes
    c.strip({{6, 4, 1}, {8, 1.5, 0.9}, {11, 3, 0.6}}, kWood.base), c.ellipse(5.5, 7, 4, 3, kWhite.light);
    c.rect(4, 6, 1, 2, kOutline), c.rect(3, 10, 2, 2, kWhite.dark), c.dot(1, 7, kPink.base);
  });
  c.outline();
  return c;
}

Canvas snowman(int frame) {
  Canvas c(18, 22);
  c.ellipse(9, 15.5, 6.5, 5.5, kSnow);
  c.placed({{0, double(frame)}}, [&] {
    c.ellipse(9, 7.5, 4.8, 4.2, kSnow), c.rect(6, 1, 7, 3, kRed), eyes(c, 6, 6),
        c.rect(2, 8, 5, 1, kOrange.base);
  });
  c.outline();
  return c;
}

const Album::Page pages([] {
  lettered(Sheet::hud, "mapMajorSpriteAnim_", 2, mayor), lettered(Sheet::hud, "mapLaalSpriteAnim_", 2, laal);
  lettered(Sheet::hud, "mapKallioSpriteAnim_", 2, kallio),
      lettered(Sheet::hud, "mapMonkeySpriteAnim_", 2, monkey);
  lettered(Sheet::hud, "mapRaiderSpriteAnim_", 2, raider),
      lettered(Sheet::hud, "mapGoatSpriteAnim_", 2, goat);
  lettered(Sheet::hud, "mapSnowmanSpriteAnim_", 2, snowman),
      lettered(Sheet::hud, "mapBlueGeneralSpriteAnim_", 2, blueGeneral);
  lettered(Sheet::hud, "mapGreenGeneralSpriteAnim_", 2, [](int frame) { return greenGeneral(frame, false); });
  lettered(Sheet::hud, "mapYellowGeneralSpriteAnim_", 2,
           [](int frame) { return yellowGeneral(frame, false); });
  enter("mapGreenGeneralSpriteHurtAnim_a", [] { return greenGeneral(1, true); });
  enter("mapYellowGeneralDead", [] { return yellowGeneral(1, true); });
  enter("mapGreenGeneralRemains", [] { return remains(kGreen); });
  enter("mapYellowGeneralRemains", [] { return remains(kYellow); });
});
}}  // namespace People
