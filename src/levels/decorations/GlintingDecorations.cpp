/*
 * Plays a clip again once it has run through, after a random wait on its first frame, so that
 * equal decorations fall out of step. Subclasses of the glinting base supply the length of the
 * wait. The cart instead switches between a resting clip and one of three glints.
 */
#include "levels/decorations/GlintingDecorations.h"

#include "game_utils/Chance.h"
#include "sprites/decorations/GlintingDecorationSprites.h"

void GlintingDecoration::update() {
  if (!clip().isComplete()) return;
  clip().setFrameDuration(0, nextRest());
  clip().gotoAndPlay(1);
}

CrystalDecoration::CrystalDecoration(Level& level, double x, double y, int variant)
    : GlintingDecoration(level, x, y) {
  show(std::make_unique<CrystalDecorationSprite>(), Utils::topWorld);
  play(variant);
  // The base class picks a rest when a round has ended, so the first one has to be set here.
  clip().setFrameDuration(0, nextRest());
}

double CrystalDecoration::nextRest() const { return rounded(Chance::between(1, 3)); }

DiamondRockDecoration::DiamondRockDecoration(Level& level, double x, double y, int variant)
    : GlintingDecoration(level, x, y) {
  show(std::make_unique<DiamondRockDecorationSprite>(), Utils::topWorld);
  // Variant 0 plays animation 1.
  play(variant + 1);
  clip().setFrameDuration(0, Chance::between(1, 3));
}

double DiamondRockDecoration::nextRest() const { return Chance::between(1, 2); }

SmallIcycleDecoration::SmallIcycleDecoration(Level& level, double x, double y)
    : GlintingDecoration(level, x, y) {
  show(std::make_unique<SmallIcycleDecorationSprite>(), Utils::topWorld);
}

double SmallIcycleDecoration::nextRest() const { return rounded(Chance::between(2, 5)); }

MinecartDecoration::MinecartDecoration(Level& level, double x, double y, int kind) : Decoration(level, x, y) {
  show(std::make_unique<MinecartDecorationSprite>(kind), Utils::topWorld);
}

void MinecartDecoration::update() {
  if (!clip().isComplete()) return;
  if (sprite->frame != 1) {
    play(1);
    clip().setFrameDuration(0, Chance::between(0.1, 0.3));
    return;
  }
  // Draws until the number changes: after a 2, a draw of 20 gives 2 again and repeats, while 70
  // gives 4 and ends the loop. The initial 0 matches no glint.
  for (const int last = last_anim; last_anim == last;) {
    const double draw = Chance::between(0, 100);
    last_anim = draw < 33 ? 2 : draw < 66 ? 3 : 4;
  }
  play(last_anim);
}
