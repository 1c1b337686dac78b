/*
 * Plays the whole escape: the cats meet, the general is struck down, the dragon takes them up one
 * by one, the mine bursts and the closing text appears. play() holds the order and starts or stops
 * longer effects through flags that update() reads in each frame: the alarm, the quake and the
 * explosions. The helpers return waits, which play() awaits one after another or side by side.
 * otherCat may be null, so each of its parts is optional.
 */
#include "levels/cutscenes/world3/DragonEscapeCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/GiantFireDragonNPC.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/LunaCatNPC.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "interfaces/Hud.h"
#include "levels/cameras/world_3/Level3_8Cameras.h"
#include "sprites/cats/CatSprite.h"

namespace {
constexpr double kFloor = 240;
constexpr double kSeesLuna = 272, kBeforeLuna = 336, kLunaX = 416, kOtherX = 384;
constexpr double kOutOfView = 24, kGeneralStops = 248, kLastLook = 368;

// The dragon lands on a rock that the cats climb.
constexpr Point kSky{720, 32}, kRock{448, 168}, kFarSky{2096, -64};
constexpr double kFootOfRock = 430, kClimbsAt = 436, kTopOfRock = 200;
constexpr int kLongestClimb = 300;  // frames; then the dragon lends the cat a wing

constexpr double kRumble = 2;
constexpr int kFramesPerExplosion = 20;
constexpr int kFramesPerTextStep = 4;
}  // namespace

DragonEscapeCutscene::DragonEscapeCutscene(Level& level)
    : GreyCatLeadsCutscene(level), camera(roomCamera<Level3_8_9Camera>()) {
  // The text is centred on whole pixels. It starts both hidden and clear, since showEnding() turns
  // it visible and then fades it in by alpha.
  text.moveTo(int((Utils::WIDTH - text.WIDTH) / 2), int((Utils::HEIGHT - text.HEIGHT) / 2));
  if (Utils::EnableFontStrings) text.setColor(Font::kDark);  // it has no outline to stand out from the white
  text.visible = false;
  text.alpha = 0;
  text_container.addChild(text);
}

void DragonEscapeCutscene::initState() {
  GreyCatLeadsCutscene::initState();
  NPCsManager& actors = *level.npcsManager;
  hero->xPos = kBeginsAt;
  lunaNPC = actors.last<LunaCatNPC>();
  blueGeneral = &actors.add<BlueGeneralNPC>(kBeginsAt, kFloor, Entity::RIGHT, 0, true);
  ruVeruNPC = &actors.add<RuVeruCatNPC>(kBeginsAt, kFloor, Entity::RIGHT, 0, true);
  // Both are added at the hero's place and hidden. play() moves each of them beyond the left edge
  // before showing him.
  blueGeneral->sprite->visible = ruVeruNPC->sprite->visible = false;
  dragonNPC = &actors.add<GiantFireDragonNPC>(kSky.x, kSky.y, Entity::LEFT, 0, false);
  // From here on it roars only where play() says so, and not into somebody's line.
  dragonNPC->IS_RANDOM_ROAR_ALLOWED = false;
  camera.startCutscene();
}

Script DragonEscapeCutscene::play() {
  LunaCatNPC& luna = *lunaNPC;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;
  BlueGeneralNPC& general = *blueGeneral;
  GiantFireDragonNPC& dragon = *dragonNPC;

  // The moon cat.
  co_await walkHeroTo(kSeesLuna);
  hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  turn(luna);
  co_await untilState(luna, IS_STANDING_STATE);
  hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await walkTo(luna, kLunaX);
  SoundSystem::PlaySound("cat_grey");
  co_await say(*hero, "world3_cutscene_10_1"_text);
  turn(luna);
  co_await walkHeroTo(kBeforeLuna);
  co_await say(*hero, "world3_cutscene_10_2"_text);
  co_await say(luna, "world3_cutscene_10_3"_text);
  if (otherCat) {
    hero->onTop();
    co_await walkTo(*otherCat, kOtherX);
    // The type of the companion decides the line, and below also which passenger the dragon shows.
    if (dynamic_cast<ShinjiCatNPC*>(otherCat)) {
      co_await say(*otherCat, "world3_cutscene_10_4"_text);
    } else {
      luna.setEmotionParticle(Entity::EMOTION_WORRIED);
      co_await say(*otherCat, "world3_cutscene_10_5"_text);
    }
  }

  // The general, who has never spoken.
  SoundSystem::StopMusic(true);
  isAlarmRinging = true;
  general.xPos = camera.xPos() - kOutOfView;
  general.sprite->visible = true;
  const Script::Wait generalComes = walkTo(general, kGeneralStops);
  // The general walks while the hero looks round. His line waits for both.
  co_await both(generalComes, heroLooksRound());
  if (otherCat) turn(*otherCat);
  co_await say(general, "world3_cutscene_10_6"_text);
  hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  camera.shake(kRumble, true);
  co_await say(*hero, "world3_cutscene_10_7"_text);

  // From here update() renews the shaking in each frame until the level is set back to zero.
  quake_level = kRumble;
  SoundSystem::PlaySound("quake_fade");
  co_await frames(91);
  SoundSystem::PlaySound("woosh");
  // He starts beyond the left edge, 64 above the general, and flies straight at him in 30 frames.
  // Without gravity, nothing but the flight moves him.
  ruVeru.xPos = camera.xPos() - kOutOfView, ruVeru.yPos = general.yPos - 64;
  ruVeru.sprite->visible = true;
  ruVeru.stateMachine.setState(IS_JUMPING_STATE);
  ruVeru.gravity_friction = 0;
  co_await flyTo(ruVeru, {general.xPos, general.yPos}, 30, Easings::linear);
  SoundSystem::PlaySound("explosion");
  level.topParticlesManager->pushParticle(FireExplosionParticleSprite, general.getMidXPos(), kFloor);
  general.dead = true;
  ruVeru.stateMachine.setState(IS_STANDING_STATE);
  // The quake is stopped before the single jolt of the blow, or update() would go on shaking over
  // it.
  quake_level = 0;
  camera.shake();
  level.freezeAction();
  co_await nextFrame();

  // The big cat, who has come back.
  hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(*hero, "world3_cutscene_10_8"_text, 15);
  shout();
  hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(ruVeru, "world3_cutscene_10_9"_text);
  co_await say(ruVeru, "world3_cutscene_10_10"_text);
  hero->yVel = -3;
  co_await say(*hero, "world3_cutscene_10_11"_text);
  shout();
  co_await say(ruVeru, "world3_cutscene_10_12"_text);

  // The dragon, too.
  co_await flyDragonTo(kRock, 90, Easings::easeOutCubic);
  co_await frames(10);
  dragon.roar();
  co_await frames(15);
  turn(luna);
  if (otherCat) turn(*otherCat);
  co_await frames(60);
  dragon.stateMachine.setState(IS_TURNING_STATE);
  co_await untilState(dragon, IS_STANDING_STATE);
  co_await frames(30);
  dragon.roar();
  co_await frames(60);
  // She was told to turn when the dragon roared, and must have finished before she can walk.
  co_await untilState(luna, IS_STANDING_STATE);
  co_await walkTo(luna, kFootOfRock);
  // climb() sets her going at once, so the other cat can walk to the rock while she is still on
  // it. He starts up only after both are done, and the rock is free.
  Script::Wait lunaClimbs = climb(luna, GiantFireDragonNPC::moonCat, 1);
  if (otherCat) {
    const bool isShinji = dynamic_cast<ShinjiCatNPC*>(otherCat);
    otherCat->DIRECTION = Entity::RIGHT;
    const Script::Wait otherComes = walkTo(*otherCat, kFootOfRock);
    co_await both(lunaClimbs, otherComes);
    co_await climb(*otherCat, isShinji ? GiantFireDragonNPC::waterCat : GiantFireDragonNPC::darkCat, 2);
  } else {
    co_await lunaClimbs;
  }

  // It is full.
  co_await frames(61);
  shout();
  co_await say(ruVeru, "world3_cutscene_10_13"_text);
  co_await walkHeroTo(kLastLook);
  co_await frames(31);
  hero->stateMachine.setState(IS_TURNING_STATE);
  co_await untilState(*hero, IS_STANDING_STATE);
  level.particlesManager->pushParticle(WaterDropParticleSprite, hero->xPos + 6, hero->yPos + 2, 0, 0, 0.5)
      .clip()
      .gotoAndStop(1);
  co_await frames(60);
  co_await climbAsPlayer();
  hideHero();
  hero->xPos = kLastLook, hero->yPos = kFloor;
  // Seat 0 is the hero's; the moon cat has 1 and the other cat 2. The hero is hidden first, so
  // that the grey cat isn't seen twice.
  dragon.setPassenger(GiantFireDragonNPC::greyCat, 0);
  co_await frames(30);
  dragon.roar();
  co_await frames(39);
  // That is 164 pixels in 41 frames, 4 a frame on average, at an even height.
  co_await flyDragonTo({kRock.x + 164, kRock.y}, 41, Easings::linear);

  // Starting at 1, the quake grows by a twentieth in each frame and reaches its limit of 2 in the
  // fifteenth.
  quake_level = 1;
  isMineBursting = true;
  camera.startCutscene2();
  co_await frames(90);
  co_await say(ruVeru, "world3_cutscene_10_14"_text);
  isAlarmRinging = false;
  SoundSystem::PlaySound("atomic_explosion");
  level.hud->showWhiteFade(180);
  // The wait outlasts the 180 given to the fade, so the change of view below happens behind the
  // white.
  co_await frames(270);

  // Out, and away.
  level.hud->hideWhiteFade(15);
  camera.yStateMachine.setState(IS_CUTSCENE_3_STATE);
  co_await flyAlong();
  co_await flyDragonTo(kFarSky, 60, Easings::easeInCubic);
  SoundSystem::PlaySound("atomic_explosion");
  level.hud->showWhiteFade(120);
  co_await showEnding();
}

// While the general comes.
Script::Wait DragonEscapeCutscene::heroLooksRound() {
  return until([this, frame = 0]() mutable {
    // The turn begins in the tenth frame. The wait ends after the thirtieth at the earliest, and
    // only when the hero stands again, so a slow turn isn't cut short.
    if (++frame == 10) hero->stateMachine.setState(IS_TURNING_STATE);
    if (frame <= 30 || !hero->is(IS_STANDING_STATE)) return false;
    hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
    return true;
  });
}

void DragonEscapeCutscene::shout() {
  camera.shake();
  SoundSystem::PlaySound("explosion");
}

Script::Wait DragonEscapeCutscene::flyDragonTo(Point place, int duration, Easing height) {
  dragonNPC->IS_FLYING = true;
  // The flight is kept inside the wait, which lasts longer than this call. IS_FLYING is set before
  // the first frame, follows the flight and is cleared in the frame it ends.
  return until([this, flight = flyTo(*dragonNPC, place, duration, height)] {
    dragonNPC->IS_FLYING = !flight.isOver();
    return !dragonNPC->IS_FLYING;
  });
}

Script::Wait DragonEscapeCutscene::climb(NPC& cat, int passenger, int seat) {
  cat.stateMachine.setState(IS_CLIMBING_STATE);
  cat.playClip(CatClip::climb);
  cat.xPos = kClimbsAt;
  // The cat is taken by reference, so it must live until the climb is over; passenger and seat are
  // copied, as they are gone once this function returns.
  return until([=, this, &cat] {
    // One pixel a frame: from 240 the cat is at 200 after 40 frames, and the next one ends the
    // climb. In that frame it gives way to its picture on the dragon.
    if (--cat.yPos >= kTopOfRock) return false;
    cat.dead = true;
    dragonNPC->setPassenger(passenger, seat);
    return true;
  });
}

Script::Wait DragonEscapeCutscene::climbAsPlayer() {
  return until([this, frame = 0]() mutable {
    // The hero climbs by its own rules, as if the player held right. The key is released at the
    // top or in the 300th frame, whichever comes first, so the scene goes on even if the hero gets
    // stuck.
    level.rightPressed = hero->yPos > kTopOfRock && ++frame < kLongestClimb;
    return !level.rightPressed;
  });
}

// The dragon keeps to its place on the screen until the view has come to its end.
Script::Wait DragonEscapeCutscene::flyAlong() {
  dragonNPC->IS_FLYING = true;
  return until([this, phase = 0.0]() mutable {
    // Steps of uneven size make the bobbing irregular. The height stays within 24 pixels of its
    // middle.
    phase += Chance::between(0, 0.1);
    dragonNPC->xPos = camera.xPos() + 64;
    dragonNPC->yPos = camera.yPos() + camera.HALF_HEIGHT - 16 + std::sin(phase) * 24;
    return camera.xTween->POSITION_REACHED_FLAG;
  });
}

Script::Wait DragonEscapeCutscene::showEnding() {
  text.visible = true;
  return until([this, frame = 0]() mutable {
    // A fifth is added every 4 frames, so the text is fully there after 20. The rest of the 180
    // frames is for reading.
    if (++frame % kFramesPerTextStep == 0) text.alpha += 0.2;
    return frame == 180;
  });
}

void DragonEscapeCutscene::update() {
  GreyCatLeadsCutscene::update();
  if (isAlarmRinging) SoundSystem::PlaySound("alarm");  // it is heard once a second
  if (quake_level > 0) {
    // The cap keeps a long quake from growing without end. A level set to 2 at the start simply
    // stays there.
    quake_level = std::min(quake_level * 1.05, kRumble);
    camera.shake(quake_level, true);
  }
  // The counter goes back to zero at 20, so a burst comes every 20 frames for as long as the flag
  // is set.
  if (isMineBursting && ++explosion_counter == kFramesPerExplosion) {
    explosion_counter = 0;
    explosionParticle();
  }
}

void DragonEscapeCutscene::explosionParticle() {
  // Under the white the bursts go on unheard, so they don't drown the big explosion.
  if (!level.hud->whiteFade.visible) SoundSystem::PlaySound("explosion");
  const double x = Chance::between(0, camera.WIDTH), y = Chance::between(0, camera.HEIGHT);
  // The random place lies within the view, and the camera's position turns it into a place in the
  // level.
  level.topParticlesManager->pushParticle(FireExplosionParticleSprite, camera.xPos() + x, camera.yPos() + y,
                                          0, 0, 0.9);
}

void DragonEscapeCutscene::postUpdate() {
  if (text.visible) text_container.toFront();  // of the white
}

void DragonEscapeCutscene::overState() {
  GreyCatLeadsCutscene::overState();
  // The story is marked before the level is declared won, so that whatever follows the win already
  // finds it set.
  Story::set(Story::escapedOnDragon);
  level.won();
}

void DragonEscapeCutscene::destroy() {
  // The container is attached outside the level's own entities, so it has to be taken off here.
  text_container.removeFromParent();
  GreyCatLeadsCutscene::destroy();
}
