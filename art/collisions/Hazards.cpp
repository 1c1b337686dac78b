// What shoots, burns and falls.
#include "collisions/Ironwork.h"

namespace Hazards { namespace {
using namespace Kit;
using namespace Ironwork;

// A circus barrel, turned by eighths from up.
Canvas heroBarrel(int pose) {
  return outlined(
      40, 40,
      [&](Canvas& c) {
        // Drawn upright about its middle and then turned. The far corners of the rim are about
        // 18.9 from there, so it fits the canvas of 40 at each of the eight angles.
        c.placed({.at = {20, 20}, .angle = pose * pi / 4}, [&] {
          c.polygon({{-8, -12},
                     {8, -12},
                     {11.5, -4},
                     {11.5, 5},
                     {8, 11},
                     {3, 13},
                     {-3, 13},
                     {-8, 11},
                     {-11.5, 5},
                     {-11.5, -4}},
                    kRed);
          // The band is wider than the barrel at this height and is trimmed to it.
          c.onArt([&] { c.rect(-12, 7, 24, 2, kOrange.light); });
          c.polygon({{0, -9}, {7, -1}, {2.5, -1}, {2.5, 5}, {-2.5, 5}, {-2.5, -1}, {-7, -1}}, kWhite.base);
          c.over(kOutline, [&] { c.rect(-10, -16, 20, 4, kOrange); });
        });
      },
      kOutline);
}

// The ring of lamps in which it turns.
Canvas heroRing(double radius, int lit) {
  return outlined(
      40, 40,
      [&](Canvas& c) {
        ball(c, {20, 20}, radius, kNavy.light), ball(c, {20, 20}, radius - 4, kNavy.dark);
        // Twelve lamps sit in the middle of a rim 4 wide. A negative lit turns them all on; 0, 1
        // or 2 lights every third one, so counting it up makes the light run round.
        for (int lamp = 0; lamp < 12; ++lamp)
          ball(c, around({20, 20}, radius - 2, lamp * pi / 6), 1.2,
               lit < 0 || lamp % 3 == lit ? kYellow.light : kBlue.base);
      },
      kOutline);
}

// It takes a deep breath, and spits in the fifth frame.
Canvas wallCannon(int frame) {
  // One entry for each of the six frames. The mouth is the column where the barrel begins: it
  // draws back to 8 as the belly swells to 9.5, then jumps forward to 1 as the belly drops to 6.
  constexpr double kBelly[] = {7, 7.5, 8.5, 9.5, 6, 7}, kMouth[] = {4, 5, 7, 8, 1, 3};
  return outlined(
      24, 24,
      [&](Canvas& c) {
        const double mouth = kMouth[frame];
        c.rect(mouth + 1, 8, 14, 8, kSteel);
        c.ellipse(15, 12, 7, kBelly[frame], frame == 3 ? kRed : frame == 2 ? kPlum : kSteel);
        c.over(kOutline, [&] { c.rect(mouth, 6, 3, 12, frame == 4 ? kYellow : kBrass); });
        c.over(kOutline, [&] { c.rect(20, 2, 3, 20, kGrey); });
        rivet(c, {21, 4}, kGrey), rivet(c, {21, 18}, kGrey);
        paint(c, 12, 8, frame >= 2 && frame <= 4 ? "..kk kk.. ..kk" : "..kk kkWw WkWw");
      },
      kOutline);
}

// A penguin on a sledge, with a barrel for a beak. It looks to a side between -1 and 1, and may recoil.
Canvas snowCannon(double side, double recoil) {
  return outlined(
      32, 24,
      [&](Canvas& c) {
        // The recoil pushes the mouth back in full and the body by half. Looking right, a recoil
        // of 4.5 moves the mouth from 29 to 24.5 and the body from 16 to 13.75. At side 0 the
        // mouth lies on the face, so the barrel has no length and is seen from the front.
        const double body = 16 - side * recoil / 2, face = body + 2.5 * side,
                     mouth = 16 + side * (13 - recoil);
        c.rect(6, 21, 20, 3, kRed), c.rect(5, 19, 2, 3, kRed.light), c.rect(25, 19, 2, 3, kRed.base);
        c.over(kOutline, [&] {
          // The body gets wider and lower by the same amount, up to 9.125 by 8.375 for a recoil of
          // 4.5.
          c.ellipse(body, 12, 8 + recoil / 4, 9.5 - recoil / 4, Tones{kNavy.base, kNavy.light, kBlue.dark});
          c.onArt([&] {
            ball(c, {face - 2.5, 9.5}, 3.2, kWhite.base), ball(c, {face + 2.5, 9.5}, 3.2, kWhite.base);
            c.ellipse(face, 16, 6, 6, kWhite);
          });
        });
        paint(c, std::round(body) - 3, 1, "..WW.. .WWWB. WWBWBB");  // a dollop of snow
        paint(c, std::round(face) - 4, 7,
              recoil > 2 ? "kk....kk ..k..k.. kk....kk" : ".kk..kk. .kk..kk. .kk..kk.");
        c.over(kOutline, [&] {
          // The smaller end and the distance are taken because the mouth is left of the face when
          // it looks left.
          c.rect(std::min(mouth, face), 12, std::abs(mouth - face), 7, kOrange);
          // The mouth narrows from 5.5 to 2.2 as it turns from the front to the side; its dark
          // opening narrows along with it.
          c.ellipse(mouth, 15.5, 5.5 - 3.3 * std::abs(side), 5, kOrange);
        });
        c.ellipse(mouth + side / 2, 15.5, 3.6 - 2.7 * std::abs(side), 3.2, kWine.base);
      },
      kOutline);
}

Canvas nozzle(int heat) {
  return outlined(
      22, 18,
      [&](Canvas& c) {
        // Any heat but 0 gives the hot colours. The steel box comes afterwards and covers the
        // cone's narrow end.
        c.polygon({{12, 6}, {20, 3}, {20, 15}, {12, 12}}, heat ? kOrange : kBrass);
        c.over(kOutline, [&] { c.rect(1, 1, 13, 16, kSteel); });
        warning(c, 1, 1, 3, 16);
        paint(c, 6, 5, "...2.. ..22.. .2222. .22322 223322 233332 .2332.",
              heat ? kYellow : Tones{kRed.dark, kRed.base, kOrange.base});
      },
      kOutline);
}

// Tongues run along it to its tip.
Canvas jet(double length, int frame) {
  Canvas c(48, 18);
  // From the outside in: a later layer is shorter and thinner and is painted over those before it.
  const struct {
    Color color;
    double size;
  } layers[] = {{kRed.base, 1}, {kOrange.base, 0.82}, {kYellow.base, 0.58}, {kWhite.light, 0.3}};
  for (const auto [color, size] : layers)
    for (int x = 0; x < length * size; ++x) {
      // The wave moves by a quarter turn per frame, so four frames loop, and its crests travel
      // about three pixels towards the tip each time.
      const double along = (x + 0.5) / (length * size), wave = x * 0.5 - frame * pi / 2;
      // The 0.12 gives the flame some width where it leaves the nozzle. Flames shorter than 24 are
      // also thinner: at a length of 18 by a factor of 0.75.
      const double half = (1.5 + 5.5 * size) * std::pow(std::sin(pi * (0.12 + 0.88 * along)), 0.6) *
                          std::min(1.0, length / 24);
      // The wobble is weak at the root and grows along the flame. The two edges are 2 radians
      // apart, so they do not move as mirror images.
      const double above = half * (1 + 0.25 * along * std::sin(wave)),
                   below = half * (1 + 0.25 * along * std::sin(wave + 2));
      c.rect(x, 9 - above, 1, above + below, color);
    }
  return c;
}

// Its eyes light up as its jaw drops.
Canvas skull(int open) {
  return outlined(
      32, 32,
      [&](Canvas& c) {
        // The throat grows with the gap, so its end meets the jaw: at open = 3 it fills rows 18 to
        // 27 and the jaw starts at 28.
        c.rect(10, 18, 12, 4 + 2 * open, open ? kOrange.dark : kWine.base);
        // The fire is painted before the upper skull, which then covers whatever reaches above the
        // teeth.
        if (open > 1) ball(c, {16, 21.0 + open}, open, kYellow);
        c.ellipse(16, 11, 11, 9, kBone), c.rect(10, 17, 12, 4, kBone.base);
        c.rect(10, 22 + 2 * open, 12, 3, kBone);
        for (const int x : {12, 15, 16, 19})
          c.rect(x, 19, 1, 2, kBone.dark), c.dot(x, 22 + 2 * open, kBone.dark);
        // The glow grows from 1.1 to 2.3 and is red until the jaw is fully open, when it turns
        // yellow.
        for (const double x : {11.5, 20.5}) {
          ball(c, {x, 12.5}, 3.2, kWine.base);
          if (open) ball(c, {x, 12.5}, 0.5 + 0.6 * open, open > 2 ? kYellow : kRed);
        }
        paint(c, 14, 15, ".xx. xxxx"), paint(c, 18, 3, "x.. .x. .xx x..");
      },
      kOutline);
}

Canvas spirit() {
  Canvas c(10, 10);
  paint(c, 0, 0,
        "...BBBB... ..BWWWWB.. .BWWWWWWB. .WWnWWnWW. .WWnWWnWW. .WWWWWWWW. .BWWnnWWB. ..BWWWWB.. ...BBBB...");
  return c;
}

Canvas fireBrick(int frame) {
  return outlined(
      16, 16,
      [&](Canvas& c) {
        c.rect(1, 1, 14, 14, kSteel), c.rect(3, 3, 10, 10, kWine.dark);
        // The flame changes after two frames, at half the pace of the clip.
        flame(c, 5, 13, frame / 2);
        for (const double x : {2, 13}) c.dot(x, 2, kSilver.light), c.dot(x, 13, kSilver.light);
      },
      kOutline);
}

Canvas fireBall(int frame) {
  // The yellow heart swells and shrinks. The white one is 1.2 smaller, so no entry may fall to 1.2
  // or below if it is to remain.
  constexpr double kHeart[] = {3, 3.6, 2.8, 2};
  Canvas c(8, 8);
  ball(c, {4, 4}, 4.2, kRed.base), ball(c, {4, 4}, 3.2, kOrange.base);
  ball(c, {4, 4}, kHeart[frame], kYellow.base), ball(c, {4, 4}, kHeart[frame] - 1.2, kWhite.light);
  return c;
}

// A long tooth between two short ones, under a crust.
Canvas icicle(Tones tones, Tones crust, int shine) {
  Canvas c = outlined(
      13, 20,
      [&](Canvas& c) {
        paint(
            c, 1, 2,
            "32133222131 32133222131 32133221131 31.33221.21 31.33221.2. .2.33221.1. .2.33211... ...32211... "
            "...32211... ...3221.... ....321.... ....321.... ....321.... ....32..... .....2..... .....2..... "
            ".....3.....",
            tones);
        // The tooth starts at row 2 and the crust is four rows deep, so it has to come second to
        // cover the joint.
        paint(c, 1, 0, "33333333322 32223222221 11.1221.111 ....11.....", crust);
      },
      kOutline);
  // The glint runs down the tooth: at row 6, then larger at row 10, then small again at row 14.
  // With 0 there is none.
  if (shine) glint(c, 5 + shine / 2, 2 + 4 * shine, shine == 2 ? 3 : 1);
  return c;
}

// Its three holes look down anxiously, out of a bald patch in its hair.
Canvas coconut(int frame) {
  constexpr Tones kHair{kWine.light, kBrown.dark, kBrown.base};
  return outlined(
      24, 24,
      [&](Canvas& c) {
        // The angles run from 0.25 to 2.89, within the lower half, so the tufts stick out below.
        // The ball is painted over their roots.
        for (int tuft = 0; tuft < 5; ++tuft)
          spike(c, {12, 12.5}, 0.25 + tuft * 0.66, 6, 10.5, 0.4, kHair.base);
        ball(c, {12, 12.5}, 8.2, kHair);
        for (const Point strand : {Point{16, 7}, {18, 11}, {16, 15}, {6, 7}, {13, 18}})
          paint(c, strand.x, strand.y, "u. u. .u");
        c.ellipse(10.5, 13.5, 5.8, 5, kSand);
        // It blinks in the last of its 24 frames; a change to the length of the clip must change
        // this number too.
        paint(c, 7, 11,
              frame == 23 ? "....... xx...xx ....... ....... ..xxx.."
                          : "Wx...Wx xx...xx xx...xx ...xx.. ...xx..");
        // Whole division makes this 0 for six frames and 1 for the next six. The two leaves use it
        // with opposite signs, so one tip drops as the other rises.
        const double flutter = frame / 6 % 2;
        leaf(c, {12, 5}, {4, 3 + flutter}, 1.7, kLeaf), leaf(c, {12, 5}, {20, 4 - flutter}, 1.7, kLeaf);
        c.rect(11, 2, 2, 4, kGreen);
      },
      kOutline);
}

const Album::Page pages([] {
  clip(Sheet::sprites, "cannonHeroCollisionSpriteAnim_", 8, heroBarrel);
  clip(Sheet::sprites, "cannonHeroBaseCollisionStandAnim_", 6,
       [](int frame) { return heroRing(16, frame / 2); });
  // The radius goes 19, 18, 17 with all lamps lit. The shot begins squeezed to 13, then springs
  // out to 19 and settles to 18.
  clip(Sheet::sprites, "cannonHeroBaseCollisionBiggerAnim_", 3,
       [](int frame) { return heroRing(19 - frame, -1); });
  clip(Sheet::sprites, "cannonHeroBaseCollisionShootAnim_", 3,
       [](int frame) { return heroRing(frame == 0 ? 13 : 20 - frame, -1); });
  clip(Sheet::sprites, "wallCannonCollisionSpriteAnim_", 6, wallCannon);
  for (const int side : {-1, 1}) {
    const std::string way = side < 0 ? "SxAnim_" : "DxAnim_";
    clip(Sheet::sprites, "cannonCollisionStand" + way, 1, [=](int) { return snowCannon(side, 0); });
    // For the right side the look goes -0.6, 0, 0.6, and for the left side the other way round.
    clip(Sheet::sprites, "cannonCollisionTurn" + way, 3,
         [=](int frame) { return snowCannon(side * 0.6 * (frame - 1), 0); });
    // The recoil fades from 4.5 by 1.5 per frame. It ends at 0, which is the standing picture.
    clip(Sheet::sprites, "cannonCollisionShoot" + way, 4,
         [=](int frame) { return snowCannon(side, 4.5 - 1.5 * frame); });
  }
  clip(Sheet::sprites, "flameThrowerCollisionSpriteStandAnim_", 1, nozzle);
  // The frames alternate hot and cold, and start and end hot.
  clip(Sheet::sprites, "flameThrowerCollisionSpriteShootAnim_", 5,
       [](int frame) { return nozzle(1 - frame % 2); });
  clip(Sheet::sprites, "flameCollisionSpriteAnim_", 4, [](int frame) { return jet(46 - frame % 2, frame); });
  clip(Sheet::sprites, "flameCollisionSpriteIgniteAnim_", 3,
       [](int frame) { return jet(frame == 1 ? 18 : 10, frame); });
  clip(Sheet::sprites, "cemeterySkullCollisionAttackAnim_", 4, skull);
  // Starts at 2, since the attack has already ended with the jaw at 3.
  clip(Sheet::sprites, "cemeterySkullCollisionRestoreAnim_", 3, [](int frame) { return skull(2 - frame); });
  picture(Sheet::sprites, "spiritFrontPart", spirit);
  picture(Sheet::sprites, "spiritBackPart", [] {
    return outlined(
        14, 14,
        [](Canvas& c) {
          ball(c, {7, 6.5}, 5.4, kBlue.base);
        },
        kNavy.base);
  });
  clip(Sheet::sprites, "fireBrickCollisionSpriteAnim_", 4, fireBrick);
  clip(Sheet::sprites, "fireBallCollisionSpriteAnim_", 4, fireBall);
  // The frame serves as the glint's position, so the first frame has none.
  clip(Sheet::sprites, "bigIcycleCollisionSpriteAnim_", 4, [](int frame) {
    return icicle({kBlue.base, kSky.base, kWhite.light}, kFrost, frame);
  });
  clip(Sheet::sprites, "rockBigIcycleCollisionSpriteAnim_", 1,
       [](int) { return icicle(kStone, kLavender, 0); });
  clip(Sheet::sprites, "coconutCollisionSpriteAnim_", 24, coconut);
});
}}  // namespace Hazards
