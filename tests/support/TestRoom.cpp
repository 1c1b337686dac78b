/*
 * Builds a level from layout text and drives it by fixed steps of a sixtieth of a second.
 * TestStage starts the runtime and the shared state first, then TestRoom reads its layout and
 * calls init(). After play(), updates() does the work of the game loop.
 */
#include "support/TestRoom.h"

#include <sstream>

#include "TextureManager.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/SaveManager.h"
#include "levels/ScriptsManager.h"
#include "levels/cutscenes/Cutscene.h"
#include "platform/Runtime.h"

TestStage::TestStage() {
  Runtime::start({.storage = storage.path, .stepped = true});
  TextureManager::Init();
  Utils::__width = stage.stageWidth, Utils::__height = stage.stageHeight;
  Utils::Init(stage);
  SaveManager::Init();
  Utils::rootMovie = &rootMovie;
  stage.addChild(rootMovie);
}

std::string marker(const std::string& type, const Rectangle& area, const std::string& name, bool isFlipped) {
  std::ostringstream text;
  text << "<object type='" << type << "' name='" << name << "' x='" << area.x << "' y='" << area.y
       << "' width='" << area.width << "' height='" << area.height << "'>";
  if (isFlipped) text << "<properties><property name='flipX' type='bool' value='true'/></properties>";
  text << "</object>";
  return text.str();
}

// This body runs before the members go, so the save manager closes while its folder is still
// there.
TestStage::~TestStage() { SaveManager::Close(); }

TestRoom::TestRoom(const std::string& objects) {
  levelMap = LayoutClip::read(R"(<map><objectgroup>
    <object type="LevelStartScript"/><object type="LevelEndScript" x="624" y="304"/>
    <object type="CameraLeftMargin"/><object type="CameraRightMargin" x="624"/>
    <object type="HeroScript_0" x="160" y="96" width="16" height="16"/>)" +
                                  objects + "</objectgroup></map>",
                              "", ScriptsManager::pointOf);
  init();
}

void TestRoom::play() {
  struct NoIntro : Cutscene {
    using Cutscene::Cutscene;
    // Asks for the end at the first update, which is why play() runs a single one.
    void update() override { stateMachine.performAction(END_ACTION); }
    void overState() override {
      Cutscene::overState();
      level.levelStart();
    }
  };
  startCutscene<NoIntro>();
  updates(1);
}

int count(const ParticlesManager& layer, const ParticleKind& kind) {
  return std::ranges::count_if(
      layer.particles, [&](const Particle& particle) { return particle.sprite && particle.is(kind); });
}

void TestRoom::updates(int count) {
  while (count-- > 0) {
    // A freeze holds back the common juggler only; the other one and the room's update() go on.
    if (!Utils::FreezeOn) Utils::juggler.advanceTime(1 / 60.0);
    Utils::freeze_juggler.advanceTime(1 / 60.0);
    update();
    Runtime::frameOver();
  }
}

int TestRoom::updatesUntil(const std::function<bool()>& holds, int most) {
  for (int count = 0; count <= most; ++count) {
    if (holds()) return count;
    // No update after the last look: with most = 2 it looks three times and updates twice.
    if (count < most) updates(1);
  }
  return kNever;
}
