#include "Way.h"

#include <cstdio>
#include <stdexcept>

#include "entities/Hero.h"
#include "interfaces/Hud.h"
#include "interfaces/buttons/TextButtons.h"
#include "interfaces/dialogs/DialogsManager.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "play/Play.h"
#include "states/LevelState.h"

namespace {
constexpr int kLongestScene = 60 * 180, kLongestFade = 60 * 20;  // frames
constexpr int kBetweenTaps = 12;
constexpr int kLongestInGround = 15;  // frames; a cat that cuts a corner is through it sooner

bool isInGround(const Level& level) {
  return std::ranges::all_of(std::array{7, 9}, [&](int besideMiddle) {
    const int tile =
        level.levelData->getTileValueAt(level.hero->getTileX(besideMiddle), level.hero->getTileY(8));
    return tile == TileCode::solid || tile == TileCode::topOnly || tile == TileCode::ice;
  });
}
}  // namespace

Way wayOf(const std::vector<std::string>& words) {
  Way way;
  for (const std::string& word : words) {
    char letter, more;
    if (int frames;
        std::sscanf(word.c_str(), "cat%c%c", &letter, &more) == 1 && letter >= '0' && letter <= '5')
      way += letter;
    else if (word == "yes")
      way += 'Y';
    else if (std::sscanf(word.c_str(), "%c%5d%c", &letter, &frames, &more) == 2 && frames > 0 &&
             (letter == 'L' || letter == 'R' || letter == '-'))
      way.append(frames, letter);
    else
      throw std::invalid_argument("no step: " + word);
  }
  return way;
}

std::string wordsOf(const Way& way) {
  std::string words;
  for (size_t at = 0, next; at < way.size(); at = next) {
    const bool isCat = std::isdigit(way[at]), isYes = way[at] == 'Y';
    next = isCat || isYes ? at + 1 : std::min(way.find_first_not_of(way[at], at), way.size());
    words += (at ? " " : "") + (isCat   ? "cat" + way.substr(at, 1)
                                : isYes ? "yes"
                                        : way[at] + std::to_string(next - at));
  }
  return words;
}

Player::Player(Play& play) : play(play) {
  if (!play.room()) throw std::invalid_argument("not in a room");
  sitThroughScenes();
}

void Player::hold(char letter) {
  const auto keyOf = [](char letter) { return letter == 'L' ? Key::left : Key::right; };
  if (letter == held_) return;
  if (held_ != '-') play.release(keyOf(held_));
  if (letter != '-') play.hold(keyOf(letter));
  held_ = letter;
}

void Player::step(char letter) {
  if (!ending_.empty()) return;
  if (std::isdigit(letter)) play.changeCat(letter - '0');
  hold(letter == 'L' || letter == 'R' ? letter : '-');
  if (letter == 'Y') sayYes();
  play.frames(1);
  framesInGround_ = isInGround(*play.room()) ? framesInGround_ + 1 : 0;
  sitThroughScenes();
}

const Dialog* Player::question() const {
  for (const Dialog* dialog : play.room()->hud->dialogsManager->dialogs)
    if (const State state = dialog->stateMachine.currentState;
        dialog->questionButton && state != IS_BALLOON_DISAPPEARING_STATE && state != IS_DESTROY_STATE)
      return dialog;
  return nullptr;
}

// As soon as all of it is written.
void Player::sayYes() {
  const Dialog* asked;
  for (int frame = 0; frame < kLongestScene && (asked = question()); ++frame) {
    if (asked->stateMachine.currentState == IS_WAITING_INPUT_STATE) return play.press(Key::enter);
    play.frames(1);
  }
}

void Player::follow(const Way& way) {
  for (const char letter : way) step(letter);
}

void Player::sitThroughScenes() {
  for (int frame = 1; (ending_ = findEnding()).empty(); ++frame) {
    if (play.room()->stateMachine.currentState == IS_PLAYING_STATE && !Utils::isPanelOpen() &&
        !play.room()->hero->is(IS_LEVEL_COMPLETE_STATE))
      return;
    if (frame == kLongestScene) return void(ending_ = "hung");
    letGo();
    if (frame % kBetweenTaps == 0)
      Utils::isPanelOpen() ? play.press(Key::back)
                           : play.tap(Utils::SCREEN_WIDTH / 2, Utils::SCREEN_HEIGHT / 2);
    play.frames(1);
  }
}

std::string Player::findEnding() const {
  const Level& level = *play.room();
  if (level.CHANGE_ROOM_FLAG)
    return "door=" + std::to_string(int(Utils::Slot.gameVariables[GameSlot::VARIABLE_DOOR]));
  if (level.LEVEL_WON_FLAG) return level.IS_SECRET_EXIT ? "secret" : "goal";
  if (level.EXIT_FLAG) return "exit";
  if (level.hero->is(IS_GAME_OVER_STATE) || (mustBeUnhurt && level.hero->stunHandler->IS_STUNNED))
    return "lost";
  if (level.stateMachine.currentState != IS_PLAYING_STATE) return "";
  if (framesInGround_ > kLongestInGround) return "buried";
  return level.hero->yPos > level.levelData->END_Y + 256 ? "fallen" : "";
}

bool Player::hasReached(const std::string& aim) const {
  if (int item; std::sscanf(aim.c_str(), "item=%d", &item) == 1)
    return Utils::PlayerItems >> item & 1 && ending_.empty();
  if (int x, y; std::sscanf(aim.c_str(), "at=%d,%d", &x, &y) == 2) {
    const Hero& hero = *play.room()->hero;
    return std::abs(hero.xPos - x) <= Utils::TILE_WIDTH && std::abs(hero.yPos - y) <= Utils::TILE_HEIGHT &&
           std::abs(hero.yVel) < 0.1 && ending_.empty();
  }
  return ending_ == aim;
}

void Player::leaveRoom() {
  letGo();
  const IState* room = play.game().state();
  for (int frame = 0; frame < kLongestFade && play.game().state() == room; ++frame) play.frames(1);
}
