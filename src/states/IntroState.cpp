/*
 * Plays the opening as five timed scenes over a tapestry that slides until its stone is in the
 * middle. Each frame advances the veils, asks the current scene whether it is over, and then moves
 * the camera, the light and the flames. A finished scene sends END_ACTION to the state machine,
 * whose entry callbacks start the white fades and finally call end. A touch or key can end it
 * early; GET_OUT_FLAG and choice tell the owner that it is over and how.
 */
#include "states/IntroState.h"

#include <numbers>

#include "Game.h"
#include "SoundSystem.h"
#include "game_utils/Chance.h"
#include "interfaces/KeyFocus.h"
#include "sprites/particles/ParticleSprites.h"

namespace {
constexpr int kLeastIntroFrames = 60;
constexpr int kStoneX = 951, kStoneRise = 39;  // on the tapestry, and above its middle
constexpr double kBrakingWay = 64, kBrakingSpeed = 1.25;
// As a period, 0 makes the stone's counter run out on each call, and the stone is then kept
// visible.
constexpr int kSteady = 0;

// After each flash the stone blinks faster.
constexpr struct {
  int time;
  double fading;
  int period;
} kFlashes[] = {{91, -0.2, 4}, {181, -0.4, 3}, {194, -0.4, 2}};
}  // namespace

void IntroState::enterState(Game& game) {
  game.enterIntroState();
  container.addChild(tapestryPanel);
  container.addChild(fireQuad);
  container.addChild(sparks_);
  for (int number = 1; number <= IntroCatPanel::kCount; ++number) {
    IntroCatPanel& strip = introCatPanels.emplace_back(number, Utils::WIDTH, Utils::HEIGHT * 0.38);
    // Odd strips are centred at a quarter of the height, even ones at three quarters.
    strip.y = int(Utils::HEIGHT * (strip.isOdd ? 0.25 : 0.75) - strip.HEIGHT * 0.5);
    strip.visible = false;
    container.addChild(strip);
  }
  container.addChild(darkPanel);
  container.addChild(whitePanel);
  container.addChild(lightSource);
  whitePanel.alpha = 0;

  const auto whiteOut = [this] {
    for (IntroCatPanel& strip : introCatPanels) strip.visible = false;
    tapestry_light_frequency = kSteady;
    whitePanel.fade(1, -0.2, 6);
  };
  // Scenes follow one another by END_ACTION alone. The second list runs on entering a state, so
  // reaching IS_END_STATE is what reports ENDED.
  stateMachine = {{{IS_SCENE_1_STATE, END_ACTION, IS_SCENE_2_STATE},
                   {IS_SCENE_2_STATE, END_ACTION, IS_SCENE_3_STATE},
                   {IS_SCENE_3_STATE, END_ACTION, IS_SCENE_4_STATE},
                   {IS_SCENE_4_STATE, END_ACTION, IS_SCENE_5_STATE},
                   {IS_SCENE_5_STATE, END_ACTION, IS_END_STATE}},
                  {{IS_SCENE_4_STATE, whiteOut},
                   {IS_SCENE_5_STATE, [this] { whitePanel.fade(0, 0.2, 4); }},
                   {IS_END_STATE, [this] { end(ENDED); }}}};
  stateMachine.setState(IS_SCENE_1_STATE);

  touches_ = Utils::rootStage->touched.listen([this](const Touch& touch) {
    if (touch.phase == TouchPhase::ended && intro_counter_1 >= kLeastIntroFrames) skip();
  });
  keys_ = Utils::rootStage->keyPressed.listen([this](KeyEvent& key) {
    // Back skips at once; other keys, like a touch, have to wait for the first 60 frames.
    if (key.code == Key::back || (KeyFocus::presses(key.code) && intro_counter_1 >= kLeastIntroFrames))
      skip();
  });
  Runtime::keepAwake(true);
}

void IntroState::exitState(Game&) {
  touches_.reset();
  keys_.reset();
  container.removeFromParent();
}

void IntroState::updateState(Game& game) {
  ++intro_counter_1;
  darkPanel.update();
  whitePanel.update();
  if (isSceneOver(++counter1)) {
    // Cleared before the change of state, so the next scene sees time 1 on its first frame.
    counter1 = 0;
    stateMachine.performAction(END_ACTION);
  }
  // Comes before the light is placed, which reads the tapestry's new x.
  pan();
  lightSource.update();
  lightSource.moveTo(tapestryPanel.x + kStoneX, tapestryPanel.y - kStoneRise);
  updateFlames();
  game.updateIntroState();
}

bool IntroState::isSceneOver(int time) {
  switch (stateMachine.currentState) {
    case IS_SCENE_1_STATE: return uncoverTapestry(time);
    case IS_SCENE_2_STATE: return wakeStone(time);
    case IS_SCENE_3_STATE: return presentCats(time);
    case IS_SCENE_4_STATE: return updateTapestryStone(), time == 180;
    // Five steps of 0.2, four frames apart, bring the veil from 0 to 1.
    case IS_SCENE_5_STATE: return whitePanel.alpha == 1;
    default: return false;
  }
}

bool IntroState::uncoverTapestry(int time) {
  if (time == 15) {
    camera_xVel = 1;
    darkPanel.fade(1, -0.2, 16);
  }
  return time == 712;
}

bool IntroState::wakeStone(int time) {
  if (time == 1)
    tapestryPanel.stone.alpha = 0, tapestryPanel.stone.visible = true;
  else
    updateTapestryStone();
  // The blinking quickens at frames 91, 181 and 194: the stone changes every 4, then 3, then 2
  // frames.
  for (const auto& flash : kFlashes) {
    if (time != flash.time) continue;
    whitePanel.fade(1, flash.fading, 4);
    tapestry_light_frequency = flash.period;
  }
  return time == 206;
}

bool IntroState::presentCats(int time) {
  updateTapestryStone();
  // The strips start 20 frames apart, at 10, 30, 50 and so on, yet are updated from the first
  // frame.
  for (int start = 10; IntroCatPanel & strip : introCatPanels) {
    if (time == start) strip.visible = true, strip.startScene();
    strip.update();
    start += 20;
  }
  if (time == 180) lightSource.start();
  return time == 190;
}

void IntroState::updateTapestryStone() {
  Image& stone = tapestryPanel.stone;
  // From 0 this takes 200 calls to reach full strength, just within the 206 frames of wakeStone.
  stone.alpha += 0.005;
  if (++stoneCounter_ < tapestry_light_frequency) return;
  stoneCounter_ = 0;
  stone.visible = !stone.visible || tapestry_light_frequency == kSteady;
}

// Until the stone is in the middle.
void IntroState::pan() {
  const double goal = kStoneX - Utils::WIDTH / 2;
  cameraX_ = std::min(cameraX_ + camera_xVel, goal);
  // The speed falls with the distance left: 1.25 at 64, 0.625 at 32. The camera nears its goal
  // ever more slowly.
  if (goal - cameraX_ <= kBrakingWay) camera_xVel = kBrakingSpeed * (goal - cameraX_) / kBrakingWay;
  // Rounding down the negative carries the picture to the goal: 790.5 becomes -791.
  tapestryPanel.x = std::floor(-cameraX_);
}

// The fire itself is below the screen.
void IntroState::updateFlames() {
  if (particles_counter1++ > 5) {
    // The counter climbs from here past 5 before the next spark: from -7 that takes 14 frames.
    particles_counter1 = -Chance::between(5, 10);
    std::unique_ptr<GameSprite> spark = FireAmberIntroBackgroundParticleSprite;
    spark->alpha = Chance::oneOf({0.25, 0.5, 0.75, 1.0});
    // Reaches half a screen beyond the right edge, since the view is moving that way.
    const double x = cameraX_ + Chance::between(0, 1.5 * Utils::WIDTH);
    const double phase = Chance::between(0, std::numbers::pi), replays = Chance::oneOf({0.0, 0.5});
    sparks_.manager.pushParticle(std::move(spark), x, Utils::HEIGHT, 0, 0, 1, Moves::Ember{phase, replays});
  }
  sparks_.update(cameraX_);

  fireQuad.update();
  fireQuad.alpha = intro_counter_1 / 5 % 2 ? 0.9 : 1;
  // The fire sinks by up to 32 and returns, in about 314 frames.
  fireQuad.y = Utils::HEIGHT - fireQuad.height() + 1 + std::abs(32 * std::sin(0.01 * intro_counter_1));
}

void IntroState::skip() {
  // Tested before end sets the flag, so repeated presses make one sound.
  if (!ALREADY_OUT) SoundSystem::PlaySound("confirmShort");
  end(SKIPPED);
}

void IntroState::end(Choice how) {
  // The first reason stands: a skip is not overwritten when the last scene finishes.
  if (ALREADY_OUT) return;
  ALREADY_OUT = GET_OUT_FLAG = true;
  choice = how;
}

void IntroState::Veil::fade(double from, double step, int frames) {
  alpha = from;
  // Restarting the counter makes the first step come a full interval after the call; frames must
  // not be 0, as update divides by it.
  step_ = step, frames_ = frames, counter_ = 0;
}

void IntroState::Veil::update() {
  if (++counter_ % frames_ == 0) alpha += step_;
}
