/*
 * Gives townsfolk small habits on top of TownsfolkNPC, mostly through the Manner passed to it.
 * Where that isn't enough, extra states are added in the constructor and an update method adds
 * snoring or tears after the base call. Setting stringId to 0 is how a figure here falls silent.
 */
#include "entities/npcs/townsfolk/TownNPCs.h"

#include <utility>

#include "entities/npcs/Lines.h"
#include "levels/Level.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"
#include "sprites/npcs/TownsfolkSprites.h"

namespace {
constexpr int kBenchLine = 7;
constexpr int kHarbourLevel = 9;

// The position is the type given to GreyTomoNPC. It is read with at, so a type of 4 throws
// std::out_of_range.
constexpr std::array kGreyTomoLooks{makeLook<GreyTomoNPCSprite>, makeLook<GreyTomoBlueHatNPCSprite>,
                                    makeLook<GreyTomoYellowHatNPCSprite>,
                                    makeLook<GreyTomoBluePunkNPCSprite>};
}  // namespace

GreyTomoNPC::GreyTomoNPC(Level& level, double x, double y, int direction, int stringId, int type)
    : TownsfolkNPC(level, x, y, direction, stringId, kGreyTomoLooks.at(type)(), Lines::tomo,
                   {.pace = type == 0 ? 0.1 : 0}) {}

BigAcornNPC::BigAcornNPC(Level& level, double x, double y, int direction)
    : TownsfolkNPC(level, x, y, direction, kBenchLine, std::make_unique<BigAcornNPCSprite>(), Lines::acorn,
                   {.turnsIdly = false}) {}

BellGuyNPC::BellGuyNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<BellGuyNPCSprite>(), Lines::bellGuy) {}

void BellGuyNPC::updateStanding() {
  // Written before the base call that uses it and on each standing update, so he turns idly again
  // by himself after a scene, and a value set elsewhere doesn't last.
  manner.turnsIdly = !isInCutscene();
  TownsfolkNPC::updateStanding();
}

PandaNPC::PandaNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<PandaNPCSprite>(), Lines::bellGuy,
                   {.facesCat = false, .turnsIdly = false, .balloon = {12, -20}}) {
  WIDTH = 24;
  addStates({}, {{IS_SLEEPING_STATE, [this] { playClip(PandaNPCSprite::sleep), counter1 = 0; }}});
  if (Utils::CurrentLevel != kHarbourLevel) return;
  // The parameter hides the member, so without this-> only the parameter would be cleared and he
  // would keep his line.
  this->stringId = 0;
  stateMachine.setState(IS_SLEEPING_STATE);
}

void PandaNPC::updateState() {
  TownsfolkNPC::updateState();
  // With WIDTH at 24 the snoring starts at {16, 4}.
  if (is(IS_SLEEPING_STATE)) snore({WIDTH - 8, 4});
}

MayorNPC::MayorNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<MayorNPCSprite>(),
                   "npc_mayor_{1..2}"_text, {.facesCat = false, .turnsIdly = false, .balloon = {8, -24}}) {
  // CRY_ACTION works only from standing, and END_ACTION brings him back there.
  addStates(
      {{IS_STANDING_STATE, CRY_ACTION, IS_CRYING_STATE}, {IS_CRYING_STATE, END_ACTION, IS_STANDING_STATE}},
      {{IS_CRYING_STATE, [this] { playClip(MayorNPCSprite::cry), counter3 = 0; }}});
}

void MayorNPC::updateState() {
  TownsfolkNPC::updateState();
  if (is(IS_CRYING_STATE)) weep({0, 0}, 12);
}

DynaBoyNPC::DynaBoyNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<DynaBoyNPCSprite>(),
                   "npc_dynaboy_{1..2}"_text) {
  stayBehind();
}

void DynaBoyNPC::update() {
  TownsfolkNPC::update();
  // The exchange stands first, so the room is searched on the first update alone. A bell taken
  // later doesn't silence him; the end of his talk does.
  if (std::exchange(FETCH_BELL, false) && !level.itemsManager->items.find<BellItem>()) stringId = 0;
}

void DynaBoyNPC::heroInteractionEnd() {
  TownsfolkNPC::heroInteractionEnd();
  // Cleared after the base call, which still finds the line that was spoken.
  stringId = 0;
}
