#include "states/DebugStates.h"

#include "game_utils/Story.h"
#include "levels/RoomIds.h"
#include "states/LevelState.h"
#include "support/MenuPlay.h"

TEST(LevelPicker, BacksTheSaveUpAndGoesToTheEndOfALongLevel) {
  MenuPlay play;
  play.game().jumpTo(std::make_unique<DemoLevelSelectionState>());
  play.frames(25);
  const auto& buttons = play.in<DemoLevelSelectionState>()->buttons;
  Story::set(Story::shinjiMet), Story::set(Story::bigFin);
  play.tapOn(buttons[25]), play.tapOn(buttons[24]);
  EXPECT_EQ(Story::get(Story::shinjiMet), 0);
  play.tapOn(buttons[26]), play.tapOn(buttons[8]);
  EXPECT_EQ(Utils::CurrentLevel, 9);
  EXPECT_EQ(Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL], int(RoomIds::LEVEL_2_1_5));
  EXPECT_EQ(Utils::Slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID], 4);
  play.waitFor<LevelState>();
}
