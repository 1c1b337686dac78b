/*
 * Drives the application and the game one step at a time and feeds them keys and touches, so that
 * a test decides what happens in which frame. Input goes straight to the stage and takes no frame
 * by itself; a test lets time pass through frames() or until(). Other methods place the player in
 * a room, move the cat, or read the outcome as pixels or as one line of text.
 */
#include "play/Play.h"

#include <SDL.h>
#include <cxxabi.h>

#include <cstdlib>
#include <iomanip>
#include <sstream>
#include <stdexcept>

#include "SoundSystem.h"
#include "Utils.h"
#include "entities/Hero.h"
#include "levels/TestLevel.h"
#include "levels/worlds/Rooms.h"
#include "platform/Renderer.h"
#include "play/TrialRooms.h"
#include "states/LevelState.h"

#define STB_IMAGE_WRITE_IMPLEMENTATION
#include <stb/stb_image_write.h>

namespace {
std::string className(const IState& state) {
  int status = 0;
  // The demangled name is allocated with malloc and has to be freed here; on failure it is null,
  // which gives "-" and is harmless to free.
  char* name = abi::__cxa_demangle(typeid(state).name(), nullptr, nullptr, &status);
  const std::string result = name ? name : "-";
  std::free(name);
  return result;
}
}  // namespace

Play::Play(RuntimeOptions options) {
  if (options.storage.empty()) {
    std::string pattern = std::filesystem::temp_directory_path() / "tindera2-XXXXXX";
    // mkdtemp writes the chosen name over the X's, hence a string of our own that can be changed.
    if (!mkdtemp(pattern.data())) throw std::runtime_error("No temporary folder");
    options.storage = ownStorage_ = pattern;
  }
  // Set whatever the caller asked for, since frames() relies on stepping.
  options.stepped = true;
  application_ = std::make_unique<Application>(options);
  main_ = std::make_unique<Main>(*application_);
}

Play::~Play() {
  // Main was given a reference to the application, so it goes first. The folder can be removed
  // after both are gone; one chosen by the caller stays, as ownStorage_ is then empty.
  main_.reset();
  application_.reset();
  if (!ownStorage_.empty()) std::filesystem::remove_all(ownStorage_);
}

void Play::frames(int count) {
  for (int i = 0; i < count; ++i, ++frame_) application_->step();
}

// Asks before the first step, so the result is 0 if it holds already. With most = 2 it asks three
// times and steps twice; kNever means that all those frames have been played.
int Play::until(const std::function<bool()>& holds, int most) {
  for (int count = 0; count <= most; ++count) {
    if (holds()) return count;
    if (count < most) frames(1);
  }
  return kNever;
}

// The key doubles as the number of the finger, so both sides can be held at once and release()
// lifts the right one. Any key but left lands at three quarters of the width.
void Play::finger(int key, TouchPhase phase) {
  const Stage& stage = application_->stage;
  application_->stage.touch(key, phase,
                            {stage.stageWidth * (key == Key::left ? 0.25 : 0.75), stage.stageHeight * 0.5});
}

void Play::hold(int key) {
  if (Runtime::phone())
    finger(key, TouchPhase::began);
  else
    application_->stage.key(key, true);
}

void Play::release(int key) {
  if (Runtime::phone())
    finger(key, TouchPhase::ended);
  else
    application_->stage.key(key, false);
}

// Down and up reach the stage within one frame, and as a key even in the phone variant.
void Play::press(int key) {
  application_->stage.key(key, true);
  application_->stage.key(key, false);
}

void Play::tap(double x, double y) {
  application_->stage.touch(0, TouchPhase::began, {x, y});
  application_->stage.touch(0, TouchPhase::ended, {x, y});
}

Point Play::middleOf(const DisplayObject& object) {
  // The box is measured on the stage, so its middle can be tapped as it is, however deep the
  // object is nested.
  const Rectangle box = object.bounds(object.globalMatrix());
  return {box.x + box.width / 2, box.y + box.height / 2};
}

void Play::tapOn(const DisplayObject& object) {
  const Point middle = middleOf(object);
  tap(middle.x, middle.y);
}

std::vector<uint8_t> Play::pixels() {
  // Draws the present state without stepping, so looking at it does not change the game.
  Renderer::instance().drawStage(application_->stage);
  return Renderer::instance().readPixels();
}

void Play::shot(const std::filesystem::path& png) {
  const Stage& stage = application_->stage;
  if (!stbi_write_png(png.c_str(), stage.stageWidth, stage.stageHeight, 4, pixels().data(),
                      stage.stageWidth * 4))
    throw std::runtime_error("Can't write " + png.string());
}

void Play::enterRoom(int room, int position) { game().enterRoom(room, position); }

void Play::enterRoom(const std::string& testLayout, int position) {
  // The function is kept beyond this call, hence the copy of the name; it must be in place before
  // the room is entered.
  makeTestRoom = [testLayout] { return makeTrialRoom(testLayout); };
  enterRoom(TestLevel::ID, position);
}

void Play::putCat(double x, double y) {
  if (!room()) throw std::invalid_argument("not in a room");
  Hero& hero = *room()->hero;
  // The camera moves by the same distance as the cat, and first, while the cat's former place is
  // still known. From 100 to 250 both move by 150.
  room()->camera->x += x - hero.xPos, room()->camera->y += y - hero.yPos;
  // The old position is set too, which leaves no step between it and the new one.
  hero.xPos = hero.oldXPos = x, hero.yPos = hero.oldYPos = y;
  hero.setZeroVelocity();
}

void Play::restartRoom() {
  const Level* before = room();
  // Outside of a room the cast throws std::bad_cast.
  auto& state = const_cast<LevelState&>(dynamic_cast<const LevelState&>(*game().state()));
  state.choice = LevelState::RESTART, state.GET_OUT_FLAG = true;
  if (until([&] { return room() != before; }, 600) == kNever)
    throw std::runtime_error("The room does not begin again");
}

std::pair<int, int> Play::leadsTo(int room, int start, double x, double y) {
  enterRoom(room, start);
  // The room gets 120 frames to begin before the cat is moved, and as many again for the cat to
  // reach an exit.
  frames(120);
  putCat(x, y);
  frames(120);
  const auto& variables = Utils::Slot.gameVariables;
  // Read from the save slot, so it names the new room if the cat went through an exit and the old
  // one if not.
  return {variables[GameSlot::VARIABLE_LEVEL], variables[GameSlot::VARIABLE_HERO_POSITION_ID]};
}

Level* Play::room() {
  const auto* state = dynamic_cast<const LevelState*>(game().state());
  return state ? state->level.get() : nullptr;
}

// Without a room there is no level to ask, so the number goes straight into the slot.
void Play::changeCat(int cat) {
  if (Level* level = room())
    level->changeCat(cat);
  else
    Utils::Slot.gameVariables[GameSlot::VARIABLE_CAT] = cat;
}

std::string Play::state() {
  std::ostringstream line;
  // Each entry brings its own space in front, which is why the frame is written without it.
  const auto tell = [&](const char* name, const auto& value) { line << ' ' << name << '=' << value; };
  const auto variable = [](int index) { return static_cast<int>(Utils::Slot.gameVariables[index]); };
  const Level* level = room();
  const Hero* hero = level ? level->hero : nullptr;
  line << "frame=" << frame_ << std::fixed << std::setprecision(3);
  tell("state", className(*game().state()));
  if (hero) {
    tell("room", variable(GameSlot::VARIABLE_LEVEL));
    tell("level", nameOf(level->stateMachine.currentState));
    tell("cat", variable(GameSlot::VARIABLE_CAT));
    tell("hero", nameOf(hero->stateMachine.currentState));
    tell("x", hero->xPos);
    tell("y", hero->yPos);
    tell("xVel", hero->xVel);
    tell("yVel", hero->yVel);
    tell("facing", hero->DIRECTION == Entity::LEFT ? "left" : "right");
  } else {
    // The same names appear without a hero, so that lines from different states keep the same
    // columns.
    for (const char* name : {"room", "level", "cat", "hero", "x", "y", "xVel", "yVel", "facing"})
      tell(name, '-');
  }
  tell("coins", Utils::PlayerCoins);
  tell("music", SoundSystem::LastMusicName.empty() ? "-" : SoundSystem::LastMusicName);
  return line.str();
}
