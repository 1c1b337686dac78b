// Measures what is said in each language where it is said.
#include <gtest/gtest.h>

#include <pugixml.hpp>
#include <regex>

#include "entities/Hero.h"
#include "interfaces/Hud.h"
#include "interfaces/buttons/BalloonButton.h"
#include "interfaces/buttons/TextButtons.h"
#include "interfaces/dialogs/Paragraph.h"
#include "interfaces/panels/CounterPanels.h"
#include "levels/Level.h"
#include "platform/Embedded.h"
#include "play/Play.h"
#include "sprites/tutorials/TutorialSprite.h"
#include "support/Ink.h"

namespace {
const std::regex kNotSpoken(
    "newline|yes|no|time|best.*|perfect|continue|exit|game_ending.*|"
    "(level|cat|panel|reset|credits|question|save)_.*|rate_android_[345]");
const std::regex kNarrated("world2_cutscene_story_.*"), kOnSign("tutorial_.*"),
    kAsked("rate_android_1|npc_rate");

// What fits over the head of a cat that stands two thirds down the screen.
constexpr int kMaxBalloonHeight = 76, kMaxSignHeight = 112;
constexpr int kNarrationFrames = 420, kNarrationHold = 180;  // from one line of the tapestry to the next

struct EveryTextFits : testing::TestWithParam<const char*> {
  EveryTextFits() { play.enterRoom("TestMap"); }

  // A phone with the lowest screen: 343 by 155.
  Play play{{.width = 2400, .height = 1080, .phone = true, .language = GetParam()}};

  static std::vector<std::string> names() {
    const auto table = embeddedFile("strings/StringXML.xml");
    pugi::xml_document xml;
    xml.load_buffer(table.data(), table.size());
    std::vector<std::string> names;
    for (const pugi::xml_node string : xml.child("strings"))
      names.push_back(string.attribute("name").value());
    return names;
  }
  // The frames that it takes.
  static int reveal(Dialog& dialog) {
    int frames = 0;
    for (; dialog.stateMachine.currentState != IS_WAITING_INPUT_STATE; ++frames) {
      Utils::juggler.advanceTime(1 / 60.0);
      dialog.update();
    }
    return frames;
  }
};

TEST_P(EveryTextFits, ItsBalloon) {
  DialogsManager& manager = *play.room()->hud->dialogsManager;
  const Hero& speaker = *play.room()->hero;
  int spoken = 0;
  for (const std::string& name : names()) {
    if (name.empty() || std::regex_match(name, kNotSpoken)) continue;
    ++spoken;
    const std::string text = TextName{{name}};
    SCOPED_TRACE(name + ": " + text);
    const bool isNarrated = std::regex_match(name, kNarrated), isOnSign = std::regex_match(name, kOnSign),
               isAsked = std::regex_match(name, kAsked);
    if (isNarrated)
      manager.createNarrationAt(text, 0, 0, kNarrationHold);
    else if (isOnSign)
      for (const int onScreen : {0, Utils::HEIGHT})
        manager.createTutorialDialog(text, 0, play.room()->camera->yPos() + onScreen,
                                     std::make_unique<TutorialSprite>(TutorialSprite::walk));
    else if (isAsked)
      manager.createQuestionBalloonOn(text, speaker);
    else
      manager.createBalloonOn(text, speaker);

    if (isOnSign) {  // high up its film stands beside the text
      const Dialog& wide = *manager.dialogs.end()[-2];
      EXPECT_LE(wide.WIDTH, Utils::WIDTH);
      EXPECT_LE(wide.HEIGHT, kMaxBalloonHeight);
    }
    Dialog& dialog = *manager.dialogs.back();
    const int frames = reveal(dialog);
    EXPECT_EQ(dialog.paragraphs.size(), 1u);  // in play nobody can turn a page
    EXPECT_LE(dialog.WIDTH, dialog.MAX_WIDTH);
    const Rectangle ink = inkOf(*dialog.paragraphs[0], dialog);
    EXPECT_TRUE(liesIn(ink, {2, 2, dialog.WIDTH - 4.0, dialog.HEIGHT - 4.0}));
    if (isNarrated) {
      EXPECT_LE(frames + kNarrationHold, kNarrationFrames);
      EXPECT_LE(Utils::HEIGHT * 0.85 + ink.bottom() - dialog.pivotY, Utils::HEIGHT);
    } else {
      EXPECT_LE(dialog.HEIGHT, isOnSign ? kMaxSignHeight : kMaxBalloonHeight + 19 * isAsked);
    }
    dialog.destroy();
  }
  EXPECT_GT(spoken, 400);
}

TEST_P(EveryTextFits, ItsButton) {
  const BalloonButton offer;
  EXPECT_TRUE(liesIn(inkOf(offer.title, offer), {14, -1, 200, 26}));
  EXPECT_TRUE(liesIn(inkOf(offer.textBody, offer), {14, 22, 200, offer.adImage.y - 22}));
  EXPECT_LE(offer.adImage.boundsInParent().bottom(), 91);

  const auto& answer =
      *play.room()->hud->dialogsManager->createQuestionBalloonOn("", *play.room()->hero).questionButton;
  EXPECT_TRUE(liesIn(inkOf(answer.buy_text, answer), {2, 1, answer.WIDTH - 4.0, answer.HEIGHT - 2.0}));

  const KuroCoinsPanel coins;
  EXPECT_TRUE(liesIn(inkOf(*coins.childAt(1), coins), {1, 1, 58, 17}));
}

INSTANTIATE_TEST_SUITE_P(Languages, EveryTextFits,
                         testing::Values("en", "de", "fr", "it", "es", "pt-BR", "ru", "ja", "zh"),
                         [](const auto& info) { return std::string(info.param, 2); });
}  // namespace
