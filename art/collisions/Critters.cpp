// The bluebird and the mouse.
#include "decorations/Kit.h"

namespace Critters { namespace {
using namespace Kit;

// A pose is given as its differences from a bird that stands still, so {} is the resting picture.
struct Bird {
  int lift = 0;  // off its feet
  int bow = 0;   // of its head
  // Negative, zero or positive picks one of three pairs of feet; it has no effect while the wing
  // is spread.
  int step = 0;
  int wing = 0;  // folded; -1 up, 1 down
  bool sings = false;
};

Canvas bird(const Bird& pose) {
  Canvas c = outlined(
      24, 24,
      [&](Canvas& c) {
        // The body hangs from y and the head from the body, so a lift moves both. With a bow of 4,
        // y is 16 and the head starts at row 17 instead of 13.
        const int y = 16 - pose.lift, head = y - 3 + pose.bow;
        // The tail tips up by one row when the head goes down.
        paint(c, 15, y - 1 - (pose.bow > 0), "..nn .bbn bbn.");
        paint(c, 8, y, "bbbbbbbb OOObbbbn oOOOwbn. .oowwv.. ........");
        paint(c, 7, head, ".BBbb. Bbbbbb bkWbbb bkkbbb .OOObb");
        paint(c, 5, head + 2 - pose.sings, pose.sings ? "o. .o .. oo" : ".O oo");
        if (pose.wing == 0) paint(c, 12, y, "Bbbn nnn.");
        if (pose.wing < 0) paint(c, 12, y - 5, "...BB. ..BBbn .BBbbn .Bbbn. Bbbn.. bbn...");
        if (pose.wing > 0) paint(c, 11, y + 1, "Bbbbn. .Bbbn. ..Bbbn ...bbn ....n.");
      },
      kOutline);
  // The feet come after the outlining, so they stay thin. They start at row 21, just below the
  // five rows of the body, and are left out in flight.
  if (pose.wing == 0)
    paint(c, 9, 21 - pose.lift,
          pose.step < 0 ? ".f..f. f....f ff..ff"
          : pose.step   ? "..ff.. ..ff.. .fff.."
                        : "..f.f. ..f.f. .ffff.");
  if (pose.sings) paint(c, 1, 5, "..WW ..W. WWW. WW..");
  return c;
}

// It rears up by 0, 1 or 2, and its tail swings.
Canvas mouse(int rear, int step, int sniff) {
  Canvas c = outlined(
      24, 24,
      [&](Canvas& c) {
        const int hop = step % 2, head = 17 - 3 * rear - hop - sniff, x = 4 + rear;
        // As it rears, the body gets narrower and taller but keeps its foot: 20 + 3 and 18 + 5
        // both end at row 23. Only a hop takes it off the ground.
        c.ellipse(13, 20 - rear - hop, 4.5 - rear * 0.5, 3 + rear, kStone);
        if (rear) c.ellipse(11.5, 20 - rear, 1.5, 1.5 + rear, kWhite.base);
        paint(c, x, head - 3, "....333. ...33P32 ...3PPp2 ..333p2. .3k3222. p332222. .wwww2..", kStone);
        if (rear) paint(c, x + 3, head + 5, "PP");
      },
      kOutline);
  paint(c, 18, 17,
        step % 2 ? "..... ..... ..ppp pp... ....."
        : sniff  ? "..p.. ...p. ...p. ..p.. pp..."
                 : "....p ...p. ...p. ..p.. pp...");
  // The feet cycle over four steps: under the body, stretched out, under it again, gathered.
  paint(c, 8, 23, step == 1 ? "PP......PP" : step == 3 ? "...PPPP..." : "..PP..PP..");
  return c;
}

void poses(const std::string& prefix, const std::vector<Bird>& birds) {
  // The lambda keeps its own copy of the list, and the frame count comes from its size, so a new
  // pose needs no other change.
  clip(Sheet::sprites, prefix, birds.size(), [=](int frame) { return bird(birds[frame]); });
}

const Album::Page pages([] {
  poses("birdCollisionSpriteAStandAnim_", {{}, {.bow = 4}, {.bow = 1}, {.bow = 4}});
  poses("birdCollisionSpriteAWalkAnim_", {{.step = -1}, {.bow = 1, .step = 1}});
  poses("birdCollisionSpriteAJumpAnim_", {{.lift = 1, .wing = -1}, {.lift = 1, .step = 1}});
  poses("birdCollisionSpriteAFlyAnim_", {{.bow = 1, .wing = -1}, {.lift = 1, .bow = 1, .wing = 1}});
  poses("birdCollisionSpriteAChirpAnim_", {{}, {.bow = -1, .sings = true}, {}, {.bow = -1, .sings = true}});
  clip(Sheet::sprites, "mouseCollisionSpriteAStandAnim_", 4,
       [](int frame) { return mouse(0, 0, frame % 2); });
  clip(Sheet::sprites, "mouseCollisionSpriteAWalkAnim_", 4, [](int frame) { return mouse(0, frame, 0); });
  // The rears are 1, 2 and 2: the full height is held for two frames.
  clip(Sheet::sprites, "mouseCollisionSpriteARaiseAnim_", 3,
       [](int frame) { return mouse(frame ? 2 : 1, 0, 0); });
});
}}  // namespace Critters
