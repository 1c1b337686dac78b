// Measures every text of the panels and the level cards, in each language on each shape of screen.
#include "interfaces/panels/ExitPanel.h"
#include "interfaces/panels/PausePanel.h"
#include "interfaces/panels/RatePanel.h"
#include "interfaces/panels/SettingsPanel.h"
#include "interfaces/panels/ShopPanel.h"
#include "interfaces/panels/TitlePanels.h"
#include "play/Play.h"
#include "states/fading/LevelCompleteFadeState.h"
#include "states/fading/LevelIntroFadeState.h"
#include "support/Ink.h"

namespace {
constexpr double kLeastSqueeze = 0.75;  // narrower letters are hard to read

template <class Kind>
bool is(const DisplayObject& object) {
  return dynamic_cast<const Kind*>(&object);
}

// Goes through what is seen, and into it as long as `visit` says so.
void walk(const DisplayObject& object, const std::function<bool(const DisplayObject&)>& visit) {
  if (!object.visible || !visit(object)) return;
  if (const auto* container = dynamic_cast<const Container*>(&object))
    for (const DisplayObject* child : container->children()) walk(*child, visit);
}

Point sizeOf(const Container& ground) {
  if (const auto* panel = dynamic_cast<const BluePanel*>(&ground)) return Point(panel->WIDTH, panel->HEIGHT);
  if (is<Button>(ground) || is<TextPanel>(ground))
    return {ground.childAt(0)->width(), ground.childAt(0)->height()};
  return Point(Utils::WIDTH, Utils::HEIGHT);
}

// A text lies within the rim of what it is written on, and touches nothing else there.
void expectFits(const Lettering& text, const Container& screen) {
  const Container* ground = text.parent();
  while (ground != &screen && !is<BluePanel>(*ground) && !is<Button>(*ground) && !is<TextPanel>(*ground))
    ground = ground->parent();
  const Rectangle ink = inkOf(text, *ground);
  const double rim = is<BluePanel>(*ground) ? 4 : 1;
  EXPECT_TRUE(liesIn(ink, {rim, rim, sizeOf(*ground).x - 2 * rim, sizeOf(*ground).y - 2 * rim}));
  EXPECT_GE(text.scaleX, kLeastSqueeze);
  const int ownPieces = is<BluePanel>(*ground) ? 9 : 1;
  for (int i = ownPieces; i < ground->numChildren(); ++i)
    walk(*ground->childAt(i), [&](const DisplayObject& other) {
      if (!is<Image>(other)) return &other != &text;
      const Rectangle shared = inkOf(other, *ground).intersection(ink);
      EXPECT_TRUE(shared.empty()) << "touches something at " << shared.x << ", " << shared.y << " for "
                                  << shared.height << " rows";
      return false;
    });
}

void expectAllFit(const Container& screen, const std::string& name) {
  int texts = 0;
  walk(screen, [&](const DisplayObject& object) {
    if (!is<Lettering>(object)) return true;
    SCOPED_TRACE(name + ", text " + std::to_string(++texts));
    expectFits(static_cast<const Lettering&>(object), screen);
    return false;
  });
  EXPECT_GT(texts, 0) << name;
}

struct Screen {
  int width, height;
  friend void PrintTo(const Screen& screen, std::ostream* out) { *out << screen.width; }
};

struct PanelTextsFit : testing::TestWithParam<std::tuple<const char*, Screen>> {
  const Screen screen = std::get<Screen>(GetParam());
  Play play{
      {.width = screen.width, .height = screen.height, .phone = true, .language = std::get<0>(GetParam())}};

  PanelTextsFit() {
    play.enterRoom("TestMap");
    Utils::Slot.playerInventory[LevelItems::ITEM_COIN] = 99999;
    Utils::Slot.levelTime.fill(Utils::PauseTimeToDisplay = 8888);
  }
  void check(Panel&& panel, const std::string& name) {
    panel.popUp();
    Utils::rootStage->clock.advanceTime(1);
    expectAllFit(panel, name);
  }
  void check(LevelCard&& card, const std::string& name) {
    card.updateState(play.game()), card.updateState(play.game());
    Utils::rootStage->clock.advanceTime(2);
    expectAllFit(card.container, name);
  }
};

TEST_P(PanelTextsFit, TheirPlaces) {
  check(PausePanel(), "pause");
  check(PausePanel(PausePanel::onMap), "pause on the map");
  check(RatePanel(*play.room()), "rating");
  for (const Helper& helper : kHelpers) {
    Utils::ShopIndex = helper.item;
    check(ShopPanel(), "page " + std::to_string(helper.shopIndex));
  }
  Utils::Slot.playerInventory[Utils::ShopIndex = LevelItems::ITEM_FIRE] = 1;
  check(ShopPanel(), "page of an owned helper");
  check(ShopPanel(), "list");
  for (const TextName& message : {"panel_purchase_ok"_text, "panel_purchase_bad_1"_text}) {
    DialogPanel box;
    box.setText(message);
    expectAllFit(box, message.text());
  }

  play.game().fadingOut = Utils::PERFECT_GAME = true;
  check(LevelCompleteFadeState(), "level clear");
  for (int& level = Utils::CurrentLevel = 1; level <= 253; level = level == 24 ? 251 : level + 1)
    check(LevelIntroFadeState(), "card " + std::to_string(level));
}

TEST_P(PanelTextsFit, OnTheTitle) {
  expectAllFit(TapToPlayPanel(), "tap to play");
  check(ExitPanel(), "exit");

  SettingsPanel settings;
  settings.popUp();
  Utils::rootStage->clock.advanceTime(1);
  for (const GameText& line : settings.creditsPanel.texts)  // upwards they move out of sight
    EXPECT_TRUE(liesIn(inkOf(line, settings.creditsPanel), {4, 0, settings.creditsPanel.WIDTH - 8.0, 1000}));
  settings.creditsPanel.visible = false;
  expectAllFit(settings, "settings");
  settings.stateMachine.performAction(RESET_ACTION);
  expectAllFit(settings, "erasing");
}

INSTANTIATE_TEST_SUITE_P(
    Languages, PanelTextsFit,
    testing::Combine(testing::Values("en", "de", "fr", "it", "es", "pt-BR", "ru", "ja", "zh"),
                     testing::Values(Screen{1280, 720}, Screen{2400, 1080}, Screen{1024, 768})),
    [](const auto& info) {
      return std::string(std::get<0>(info.param), 2) + std::to_string(std::get<1>(info.param).width);
    });
}  // namespace
