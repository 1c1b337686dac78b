/*
 * Decides from the variant and the saved story whether a guest starts asleep or awake, and which
 * line he has. While he sleeps updateState lets him snore; wakeUp ends that, and a later
 * END_ACTION makes him stand.
 */
#include "entities/npcs/townsfolk/GreyRichTomoNPC.h"

#include "game_utils/Story.h"
#include "interfaces/dialogs/Dialog.h"
#include "levels/RoomIds.h"
#include "sprites/npcs/TownsfolkSprites.h"

namespace {
using RichTomoLook = GreyTomoRichNPCSprite;
constexpr int kWokenLine = 4;

bool wasWoken() { return Story::get(Story::guestWoken) == 1; }
}  // namespace

GreyRichTomoNPC::GreyRichTomoNPC(Level& level, double x, double y, int direction, int stringId, int variant)
    : RateMeNPC(level, x, y, direction, variant && wasWoken() ? kWokenLine : stringId,
                std::make_unique<RichTomoLook>(), "npc_tomo_rich_{1..5}"_text, {.coinLines = {3}}),
      WOKE_UP(!variant || wasWoken()) {
  addStates({{IS_SLEEPING_STATE, END_ACTION, IS_STANDING_STATE}},
            {{IS_SLEEPING_STATE, [this] { playClip(RichTomoLook::sleep), counter1 = 0; }}});
  if (!WOKE_UP) stateMachine.setState(IS_SLEEPING_STATE);
  if (RoomIds::current() == RoomIds::LEVEL_3_5_2) stayBehind();
}

void GreyRichTomoNPC::wakeUp() {
  WOKE_UP = true;
  stringId = kWokenLine;
  if (dialog) dialog->endRendering();  // what he said in his sleep
}

void GreyRichTomoNPC::updateState() {
  RateMeNPC::updateState();
  if (is(IS_SLEEPING_STATE) && !WOKE_UP) snore({DIRECTION == LEFT ? 0.0 : 12, -2}, DIRECTION);
}
