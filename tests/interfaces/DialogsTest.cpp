/*
 * Checks dialogs from markup to closing. Text is read into words, set in lines and pages, and
 * shown letter by letter in a balloon that opens, waits and closes through a state machine. The
 * fixture adds a room with a hero, and the dialogs are driven by counted updates, so most timings
 * are exact. Who may turn or close a page depends on the kind of dialog and on whether a cutscene
 * is running, which beginCutscene() decides.
 */
#include "interfaces/Hud.h"
#include "interfaces/buttons/TextButtons.h"
#include "interfaces/dialogs/Paragraph.h"
#include "interfaces/dialogs/balloons/Balloon.h"
#include "levels/cutscenes/Cutscene.h"
#include "sprites/tutorials/TutorialSprite.h"
#include "support/Ear.h"
#include "support/HeroRoom.h"

namespace {
struct DialogsTest : HeroRoom, testing::Test {
  DialogsManager& manager = *hud->dialogsManager;
  int completed = 0;
  const DialogsManager::Callback complete = [this] { ++completed; };

  Dialog& say(const std::string& text, int delay = 0) {
    return manager.createBalloonOn(text, *hero, complete, delay);
  }
  void beginCutscene() {
    // A cutscene whose update does nothing never ends by itself, so the tests decide how long it
    // lasts.
    struct Endless : Cutscene {
      using Cutscene::Cutscene;
      void update() override {}
    };
    startCutscene<Endless>();
  }
  void tap(Point point = {640, 700}) {
    for (const TouchPhase phase : {TouchPhase::began, TouchPhase::ended}) stage.touch(0, phase, point);
  }
  static int shownGlyphs(const Dialog& dialog) {
    int count = 0;
    for (const auto& page : dialog.paragraphs)
      for (const auto& token : page->tokens)
        for (const auto& glyph : token->images) count += page->visible && glyph->visible;
    return count;
  }
  // Pages are parted by #, lines by /.
  static std::string layoutOf(const Dialog& dialog) {
    std::string layout;
    for (const auto& page : dialog.paragraphs)
      for (const auto& token : page->tokens)
        layout += (token == page->tokens[0] ? (token->y ? "#/" : "#")
                   : token->x               ? " "
                                            : "/") +
                  token->word.text;
    // Drops the mark of the first page. An empty layout would throw here, so even a text of
    // nothing but a tag must give one empty word.
    return layout.substr(1);
  }
};

TEST(Markup, TagsHoldUntilAnyOfTheirKindEndsThem) {
  const auto words =
      readMarkup("[red] a [shake] b [/green] c [/radio] [red]glued [nervous] [button] d e", false);
  ASSERT_EQ(words.size(), 5u);
  const Word expected[] = {{"a", Word::RED},
                           {"b", Word::RED, Word::SHAKE},
                           {"c", Word::WHITE, Word::SHAKE},
                           {.text = "d", .isButton = true},
                           {"e"}};
  const auto fields = [](const Word& word) {
    return std::tie(word.text, word.color, word.animation, word.isButton);
  };
  for (size_t i = 0; i < words.size(); ++i) EXPECT_EQ(fields(words[i]), fields(expected[i]));
  // With true as the second argument the markup stays in the text, which is kept as a single word.
  EXPECT_EQ(readMarkup("a [red] b", true)[0].text, "a [red] b");
}

TEST_F(DialogsTest, WordsAreSetInLinesAndPages) {
  const std::string half(10, 'a'), tooLong(21, 'a');  // two halves and their gap fill a line exactly
  // Breaks at the start or end make no empty pages, and of two breaks in a row the later one
  // counts. Running past the fourth line by wrapping turns the page, but [line] may go on to a
  // fifth. A word too wide for a line is moved down even when it is the first, and double spaces
  // keep their gap.
  const std::pair<std::string, std::string> cases[] = {
      {half + " " + half + " i", half + " " + half + "/i"},
      {"[br] a [br] b [br] [line] c [br]", "a#b/c"},
      {"a [line] b [line] c [line] d [line] e", "a/b/c/d/e"},
      {"a [line] b [line] c [line] " + half + " " + half + " e", "a/b/c/" + half + " " + half + "#e"},
      {tooLong, "/" + tooLong},
      {"a  b ", "a  b "},
      {"[red]", ""}};
  for (const auto& [text, layout] : cases) EXPECT_EQ(layoutOf(say(text)), layout);

  const Dialog& dialog = say("ab b [br] a [line] a\u00A0a");
  // One size serves all pages: the width comes from the first page's line of 23 pixels and the
  // height from the two lines of the second, each with its padding.
  EXPECT_EQ(dialog.WIDTH, 23 + 16);
  EXPECT_EQ(dialog.HEIGHT, 21 + 12);
  // A no-break space keeps both letters in one token.
  EXPECT_EQ(dialog.paragraphs[1]->tokens[1]->WIDTH, 13);
}

TEST_F(DialogsTest, TapsLeadThroughThePagesOfACutscene) {
  beginCutscene();
  Dialog& dialog = say("ab cd [br] efg", 3);
  // Taps before the text starts are ignored: neither the delay nor the opening gets shorter.
  tap();
  EXPECT_EQ(updatesUntil(dialog, IS_BALLOON_APPEARING_STATE), 3);
  tap();
  EXPECT_NEAR(updatesUntil(dialog, IS_RENDERING_PARAGRAPH_STATE), 6.5, 0.5);
  EXPECT_EQ(dialog.balloon->width(), dialog.WIDTH);
  updates(5);
  // A letter takes two updates, so five updates show two letters and the sixth brings the third.
  EXPECT_EQ(shownGlyphs(dialog), 2);
  updates(1);
  EXPECT_EQ(shownGlyphs(dialog), 3);

  // While the pause or shop panel is open, a tap must not reach the dialog behind it.
  for (bool* panel : {&Utils::PauseOn, &Utils::ShopOn}) *panel = true, tap(), *panel = false;
  EXPECT_EQ(shownGlyphs(dialog), 3);
  // The first tap completes the page that is being written, and the next one turns it.
  tap();
  EXPECT_EQ(shownGlyphs(dialog), 4);
  tap();
  EXPECT_EQ(shownGlyphs(dialog), 0);
  EXPECT_EQ(updatesUntil(dialog, IS_WAITING_INPUT_STATE), 6);
  tap();
  EXPECT_EQ(shownGlyphs(dialog), 0);
  EXPECT_EQ(completed, 0);
  // Closing takes seven updates, and the callback comes at their end, not with the tap.
  updates(7);
  EXPECT_EQ(completed, 1);
  EXPECT_TRUE(dialog.dead && !dialog.parent() && manager.dialogs.empty());
}

TEST_F(DialogsTest, InPlayOnlyItsOwnerClosesADialog) {
  Dialog& dialog = say("a");
  // Ending is refused until the page is complete, so this call must not close the dialog later
  // either.
  dialog.endRendering();  // too early
  updates(30);
  tap();
  updates(30);
  EXPECT_EQ(shownGlyphs(dialog), 1);
  dialog.endRendering();
  updates(7);
  EXPECT_EQ(completed, 1);

  // Its owner may go on calling it, may drop the next one, and may end a third itself.
  dialog.update(), dialog.endRendering(), dialog.destroy();
  // Marking a dialog as dead or destroying it drops it without its callback, so the count stays at
  // 1.
  say("b").dead = true;
  say("c").destroy();
  updates(1);
  EXPECT_TRUE(manager.dialogs.empty());
  EXPECT_EQ(completed, 1);
}

TEST_F(DialogsTest, ADialogThatIsOpenedByAnothersEndBeginsInTheSameUpdate) {
  Dialog* second = nullptr;
  // The callback adds to the manager's dialogs while the manager is updating them, so its loop has
  // to cope with a list that grows.
  Dialog& first = manager.createBalloonOn("a", *hero, [&] { second = &say("b"); });
  updates(1);
  first.endRendering();
  updatesUntil(first, NO_STATE);
  ASSERT_TRUE(second);
  EXPECT_EQ(second->stateMachine.currentState, IS_BALLOON_APPEARING_STATE);
  exitLevel();
  EXPECT_TRUE(second->dead);
  // Leaving the level drops the second dialog without its callback.
  EXPECT_EQ(completed, 0);
}

TEST_F(DialogsTest, ABalloonKeepsClearOfTheSidesAndItsTailPointsAtTheSpeaker) {
  // Pairs of the hero's x and the balloon's expected left edge. A hero at 152 has his middle at
  // 160, so a balloon of 98 starts at 160 - 49 = 111. At 52 that would be 11, and the balloon is
  // held at 32 instead; on the right it ends at 288.
  for (const auto [heroX, left] : {Point{282, 288 - 98}, {52, 32}, {152, 111}}) {
    hero->xPos = camera->xPos() + heroX;
    Dialog& dialog = say("aaaaaaaaaaali");  // a word of 82 pixels
    dialog.updateScreenPosition(*camera);
    ASSERT_EQ(dialog.WIDTH, 98);
    EXPECT_EQ(dialog.x - dialog.pivotX, left);
    // The tail makes up for the shift and still points at the hero's middle.
    EXPECT_EQ(left + dynamic_cast<CharacterBalloon&>(*dialog.balloon).arrow.x, heroX + 8);
  }
  manager.createCaptionNoCameraAt("a", 310, 20);
  manager.createCaptionAt("a", 310, 120);
  updates(1);
  // This caption takes screen coordinates as they are, while the next one has the camera's
  // position subtracted.
  EXPECT_EQ(Point(manager.dialogs[3]->x, manager.dialogs[3]->y), Point(310, 20));
  EXPECT_EQ(manager.dialogs[4]->y, 120 - camera->yPos());
}

TEST_F(DialogsTest, AQuestionIsAnsweredByItsButtonAlone) {
  beginCutscene();
  int answers = 0;
  Dialog& dialog = manager.createQuestionBalloonOn("a", *hero, complete, 0, [&] { ++answers; });
  Dialog& other = manager.createTutorialDialog("b", 0, 0);
  updatesUntil(dialog, IS_RENDERING_PARAGRAPH_STATE);
  // Two updates write the single letter and 18 more pass before the question takes input.
  EXPECT_EQ(updatesUntil(dialog, IS_WAITING_INPUT_STATE), 2 + 18);
  const Button& button = *dialog.questionButton;
  EXPECT_LE(button.width(), dialog.WIDTH - 16);
  tap(button.localToGlobal({10, 10}));
  EXPECT_EQ(answers, 1);
  updates(7);
  EXPECT_EQ(completed, 1);
  // The tap on the button is used up there and does not close the other dialog, although a
  // cutscene is running.
  EXPECT_FALSE(other.dead);

  manager.createQuestionBalloonOn("a", *hero, complete, 0, [&] { ++answers; });
  // A tap beside the button closes the question in a cutscene but does not count as an answer.
  updates(60), tap(), updates(7);
  EXPECT_EQ(completed, 2);
  EXPECT_EQ(answers, 1);
}

TEST_F(DialogsTest, AFilmWaitsForItsTextAndAPageWithAButtonWordForItsOwner) {
  beginCutscene();
  Dialog& sign =
      manager.createTutorialDialog("abcdefgh", 0, 0, std::make_unique<TutorialSprite>(TutorialSprite::walk));
  Dialog& held = say("a [button] b");
  // The eight letters are not all written yet, so the film has neither been attached nor started.
  updates(22);
  EXPECT_EQ(sign.sprite->gfxHandleClip().currentFrame(), 0);
  EXPECT_FALSE(sign.sprite->parent());
  // This completes the sign's text and brings in the film, but does not close the second dialog,
  // since its page holds a button word.
  tap();
  EXPECT_EQ(sign.sprite->alpha, 1);
  updates(20);
  EXPECT_GT(sign.sprite->gfxHandleClip().currentFrame(), 0);
  EXPECT_EQ(held.stateMachine.currentState, IS_WAITING_INPUT_STATE);
}

TEST_F(DialogsTest, ANarrationIsSilentAndTurnsEveryPageItself) {
  beginCutscene();
  Ear ear;
  manager.createNarrationAt("ab [br] c", 0, 0, 30, complete);
  Dialog& dialog = *manager.dialogs[0];
  updatesUntil(dialog, IS_RENDERING_PARAGRAPH_STATE);
  tap();
  // The tap changes nothing: a narration writes its two letters at three updates each.
  EXPECT_EQ(updatesUntil(dialog, IS_WAITING_INPUT_STATE), 6);
  EXPECT_EQ(updatesUntil(dialog, IS_RENDERING_PARAGRAPH_STATE), 29);
  // The last page also goes by itself, after 3 updates for its letter and the same 29 of waiting.
  EXPECT_EQ(updatesUntil(dialog, IS_BALLOON_DISAPPEARING_STATE), 3 + 29);
  const auto letterSounds = [&] {
    // A letter may use any of three sounds, so they are added up.
    return ear.heard("SoundFont1") + ear.heard("SoundFont2") + ear.heard("SoundFont3");
  };
  EXPECT_EQ(letterSounds(), 0);
  say("a");
  updates(20);
  EXPECT_EQ(letterSounds(), 1);
  EXPECT_EQ(completed, 1);
}

TEST_F(DialogsTest, MarkedWordsMoveAboutTheirPlaces) {
  // The leading [line] puts the words on the second line, whose y is 12, so the offsets show as 11
  // to 13.
  const auto& tokens = say("[line] [shake] a [wave] b [radio] c").paragraphs[0]->tokens;
  const double radioX = tokens[2]->x;
  std::set<double> shaken, waved, wobbled;
  for (int frame = 0; frame < 120; ++frame) {
    updates(1);
    // Shaking moves the whole token but a wave moves its single letters, so both positions are
    // added.
    shaken.insert(tokens[0]->y), waved.insert(tokens[1]->y + tokens[1]->images[0]->y);
    wobbled.insert(tokens[2]->x - radioX);
  }
  EXPECT_EQ(shaken, std::set<double>({11, 12, 13}));
  EXPECT_EQ(waved, shaken);
  EXPECT_EQ(wobbled, std::set<double>({-1, 0, 1}));
  // The radio effect ends by itself and must leave the word exactly where it was.
  EXPECT_EQ(tokens[2]->word.animation, Word::NONE);
  EXPECT_EQ(tokens[2]->x, radioX);
}

TEST_F(DialogsTest, ACutsceneAsksForATapThatDoesNotCome) {
  beginCutscene();
  say("a");
  // The frames add up: the request appears at update 240, lasts through 269, is hidden from 270 to
  // 280 and returns at 281.
  for (const auto& [frames, isShown] :
       {std::pair{239, false}, {1, true}, {29, true}, {1, false}, {10, false}, {1, true}}) {
    updates(frames);
    EXPECT_EQ(hud->continueText.visible, isShown) << frames;
  }
  tap();
  updates(300);
  EXPECT_FALSE(hud->continueText.visible);
}

TEST_F(DialogsTest, NoTapIsAskedForOnceTheCutsceneIsOver) {
  beginCutscene();
  say("a");
  updates(240);
  stateMachine.performAction(CUTSCENE_END_ACTION);
  // The request blinks, so a single check might fall into a gap; each of the 100 updates is looked
  // at.
  for (int frame = 0; frame < 100; ++frame) {
    updates(1);
    ASSERT_FALSE(hud->continueText.visible);
  }
}

TEST_F(DialogsTest, KeysAnswerAndGoOn) {
  int answers = 0;
  Dialog& question = manager.createQuestionBalloonOn("soup?", *hero, {}, 0, [&] { ++answers; });
  updatesUntil(question, IS_WAITING_INPUT_STATE);
  // Enter presses the question's button even outside a cutscene, and the empty callback given
  // above is allowed.
  stage.key(Key::enter, true);
  updates(60);
  EXPECT_TRUE(answers == 1 && question.dead);

  beginCutscene();
  updatesUntil(say("soup."), IS_WAITING_INPUT_STATE);
  stage.key(Key::space, true);
  updates(60);
  EXPECT_EQ(completed, 1);
}

TEST_F(DialogsTest, ABalloonStaysBelowTheTopOfTheScreen) {
  const Dialog& dialog = manager.createTutorialDialog("a line that is long enough to make a few more of it",
                                                      100, camera->yPos() + 20);
  updates(1);
  // A dialog's y is its lower edge here, so its top lies HEIGHT above.
  EXPECT_GE(dialog.y - dialog.HEIGHT, 0);
}

TEST_F(DialogsTest, ASignHidesNoReaderHoweverHighItStands) {
  constexpr int kEars = 12, kGround = 28;  // below the balloon's anchor
  for (const int height : {155, 180})
    for (int onScreen = 20; onScreen <= height * 3 / 4 - kGround; onScreen += 5) {
      SCOPED_TRACE(std::to_string(onScreen) + " of " + std::to_string(height));
      Utils::HEIGHT = height;
      const Dialog& dialog = manager.createTutorialDialog(
          "a line that is long enough to make a few more of it", 160, camera->yPos() + onScreen,
          std::make_unique<TutorialSprite>(TutorialSprite::brake));
      updates(1);
      const double top = dialog.y - dialog.HEIGHT;
      EXPECT_TRUE(top >= 0 && dialog.y <= height);
      // The balloon must end above the reader's ears or begin below the ground; anything between
      // would cover him.
      EXPECT_TRUE(dialog.y <= onScreen + kEars || top >= onScreen + kGround);
    }
}

TEST_F(DialogsTest, ASignsBalloonStaysWholeBesideTheScreensEdgeAndLeavesWithTheSign) {
  Dialog& dialog = manager.createTutorialDialog("a line that is long enough to make a few more of it", 0, 0);
  // Near an edge the balloon is pushed inwards while the sign is on screen. Once the sign is
  // outside, at -30, the balloon goes out with it.
  for (const auto& [signX, isWhole] : {std::pair{40, true}, {290, true}, {-30, false}, {160, true}}) {
    dialog.xPos = camera->xPos() + signX;
    dialog.updateScreenPosition(*camera);
    const double left = dialog.x - dialog.pivotX;
    EXPECT_EQ(left >= 0 && left + dialog.WIDTH <= Utils::WIDTH, isWhole) << signX;
    EXPECT_EQ(left + dynamic_cast<CharacterBalloon&>(*dialog.balloon).arrow.x, signX);
  }
}
}  // namespace
