/*
 * Hangs a load on a chain between the ceiling and the floor of its column and drives it through
 * shaking, dropping, resting and hauling up. Timed states count in counter1, which is cleared on
 * entry, while moves go through startMove() and move(), whose arrival performs END_ACTION. A shell
 * leads out of the cycle: explode() fires a series of bursts, throws the wreck off and then hands
 * over to burstChain(). Derived classes supply the rest state's behaviour and call hangLoad()
 * themselves, so that they choose what is drawn behind the load.
 */
#include "levels/collisions/CraneCollision.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "levels/collisions/vehicles/Wreckage.h"

namespace {
constexpr int kLink = CraneChainCollisionSprite::kLength, kRowHeight = Utils::TILE_HEIGHT;
constexpr int kReach = 16;  // rows to the ceiling and to the floor, at most
constexpr double kDroppingSpeed = 216;
constexpr int kRestingDown = 60, kUpdatesPerLink = 7, kUpdatesPerScrap = 12;
}  // namespace

CraneCollision::CraneCollision(Level& level, double x, double y, const CraneKind& kind)
    : Mechanism(level, x, y), kind_(kind) {
  WIDTH = HEIGHT = kind.size;
  aabb = {8, 10, WIDTH - 16, HEIGHT - 16};
  // The first empty row under the ceiling tile: with a tile in row 2, the chain starts at the top
  // of row 3.
  TOP_Y = (findRow(-1) + 1) * kRowHeight;
  // The load's height in whole rows is taken off the floor's row, and the extra pixel keeps it
  // just above the floor.
  BOTTOM_Y = (findRow(1) - kind.size / kRowHeight) * kRowHeight - 1;
  // There are enough links for the lowest position; updateScreenPosition() hides those that hang
  // below the load's top.
  for (double link = TOP_Y; link <= BOTTOM_Y; link += kLink)
    attach(chainSprites.emplace_back(), Utils::topWorld);
  chain_explosion_index = std::ssize(chainSprites) - 1;
  // This assigns the whole machine, so derived constructors can add their own rules only after
  // this one has run.
  stateMachine = {{{kind.rest, DROP_ACTION, IS_SHAKING_STATE},
                   {IS_SHAKING_STATE, END_ACTION, IS_DROPPING_STATE},
                   {IS_DROPPING_STATE, END_ACTION, IS_WAITING_DOWN_STATE},
                   {IS_WAITING_DOWN_STATE, END_ACTION, IS_GOING_UP_STATE},
                   {IS_GOING_UP_STATE, END_ACTION, kind.rest},
                   {IS_EXPLODING_STATE, END_ACTION, IS_DESTROYED_STATE}},
                  {{kind.rest, [this] { counter1 = 0; }},
                   {IS_SHAKING_STATE, [this] { counter1 = 0; }},
                   {IS_DROPPING_STATE,
                    [this] {
                      if (isNoticed()) SoundSystem::PlaySound("woosh_low");
                      startMove(yPos, BOTTOM_Y, kDroppingSpeed);
                    }},
                   {IS_WAITING_DOWN_STATE, [this] { counter1 = 0; }},
                   {IS_GOING_UP_STATE, [this] { startMove(yPos, originalYPos, kHaulingSpeed); }},
                   {IS_EXPLODING_STATE, [this] { explodingAnimation(); }}}};
}

// The nearest row above or below it in which its column is not empty.
int CraneCollision::findRow(int step) const {
  const int column = getMidXPos() / Utils::TILE_WIDTH, own = yPos / kRowHeight;
  // The search begins in the load's own row and gives up 16 rows away, returning that row even if
  // it is empty.
  int row = own;
  while (std::abs(row - own) < kReach && level.levelData->getTileValueAt(column, row) == 0) row += step;
  return row;
}

void CraneCollision::hangLoad() {
  show(std::make_unique<CraneLoadSprite>(kind_.load, CraneLoadSprite::whole), Utils::topWorld);
  attach(topHookImage, Utils::topWorld);
}

void CraneCollision::onTop() {
  for (GameSprite& link : chainSprites) Utils::topWorld->addChild(link);
  Utils::topWorld->addChild(*sprite);
  Utils::topWorld->addChild(topHookImage);
}

void CraneCollision::update() {
  if (is(IS_SHAKING_STATE)) {
    // Comes before rattle() because it reads counter1, which rattle() advances; so the first piece
    // falls at count 0.
    shedScrap();
    if (rattle(shake_x_shift, shake_time)) perform(END_ACTION);
  } else if (is(IS_DROPPING_STATE)) {
    // move() has already performed END_ACTION when it returns true, so land() runs with the crane
    // in IS_WAITING_DOWN_STATE.
    if (move(yPos) && isNoticed()) land();
  } else if (is(IS_WAITING_DOWN_STATE)) {
    if (++counter1 > kRestingDown) perform(END_ACTION);
  } else if (is(IS_GOING_UP_STATE)) {
    move(yPos, Easings::easeInOutQuad);
  } else if (is(IS_EXPLODING_STATE)) {
    explode();
  }
}

bool CraneCollision::rattle(int& shift, int updates) {
  if (++counter1 % 4 == 0) {
    // The shift starts at 0, becomes -1 at count 4, 1 at count 8, and so on. With 60 updates the
    // call that reaches 61 sets it back to 0 and reports the end.
    shift = shift < 0 ? 1 : -1;
    if (isNoticed()) SoundSystem::PlaySound("chain");
  }
  if (counter1 > updates) shift = 0;
  return counter1 > updates;
}

void CraneCollision::startMove(double from, double to, double speed) {
  from_ = from, to_ = to;
  // The time follows from the distance: 64 pixels at 32 per second take 2 seconds.
  move_ = {std::abs(to - from) / speed};
}

bool CraneCollision::move(double& coordinate, Easing easing) {
  const bool hasArrived = move_.advance();
  // On arrival the exact target is stored, before END_ACTION runs the entry function of the next
  // state.
  coordinate = hasArrived ? to_ : move_.between(from_, to_, easing);
  if (hasArrived) perform(END_ACTION);
  return hasArrived;
}

// Nuts and bolts fall first, and show where the load will.
void CraneCollision::shedScrap() {
  if (counter1 % kUpdatesPerScrap != 0 || !isNoticed()) return;
  // Pieces fall left, middle and right in turn, nuts alternating with bolts. In a shake of 60
  // updates they come at counts 0, 12, 24, 36, 48 and 60; under a load 48 wide, the sides are 12
  // pixels from the middle.
  const int piece = counter1 / kUpdatesPerScrap, side = piece % 3 - 1;
  level.particlesManager->pushParticle(piece % 2 ? MetalBoltParticleSprite : MetalNutParticleSprite,
                                       getMidXPos() + side * WIDTH / 4, yPos + HEIGHT - 8, side * 0.25, 0, 1,
                                       Moves::After{20});
}

void CraneCollision::land() {
  SoundSystem::PlaySound("big_impact");
  level.camera->shake();
  level.particlesManager->createDust(xPos + WIDTH / 4, yPos + HEIGHT, Entity::LEFT);
  level.particlesManager->createDust(xPos + 3 * WIDTH / 4, yPos + HEIGHT, Entity::RIGHT);
}

void CraneCollision::checkEntitiesCollision() {
  // The load hurts only while it falls; when it shakes, rests or is hauled up, contact does
  // nothing here.
  if (!is(IS_DROPPING_STATE) || !touchesHero()) return;
  Hero& hero = *level.hero;
  hero.hurt((hero.getMidXPos() + getMidXPos()) / 2, (hero.getMidYPos() + getMidYPos()) / 2, nullptr);
}

void CraneCollision::updateScreenPosition(const ScreenCamera& camera) {
  place(*sprite, camera, xPos + shake_x_shift, yPos);
  place(topHookImage, camera, getMidXPos() - 8, TOP_Y);
  for (int i = 0; GameSprite & link : chainSprites) {
    place(link, camera, getMidXPos() - 7 + shake_x_shift, TOP_Y + 3 + kLink * i);
    // The links keep their places, and the frame shows how far the chain has slid within one link:
    // a yPos of two links and 3 pixels gives frame 4.
    link.gfxHandleClip().gotoAndStop(std::fmod(yPos, kLink) + 1);
    // Needs the sprite's screen position from above. The second condition hides links that have
    // already burst.
    link.visible = link.y <= sprite->y && i <= chain_explosion_index;
    ++i;
  }
}

void CraneCollision::keepFireOff(const Rectangle& area) {
  if (!is(IS_EXPLODING_STATE)) return;
  // The test uses the lower end of each link. burstChain() passes a link hidden here without a
  // burst.
  for (int i = 0; GameSprite & link : chainSprites)
    if (area.contains({getMidXPos(), TOP_Y + kLink * ++i})) link.visible = false;
}

bool CraneCollision::isBulletCollision(const Bullet& bullet) {
  return !isWrecked() && !is(IS_OFF_STATE) && Wreckage::isShellOn(bullet, *this);
}

void CraneCollision::bulletCollision(Bullet&) {
  // No rule leads to this state, so it is set directly, which works from whichever state the shell
  // finds the crane in.
  stateMachine.setState(IS_EXPLODING_STATE);
  level.camera->shake();
}

void CraneCollision::explodingAnimation() {
  counter1 = counter2 = counter3 = 0;  // updates, bursts, and updates since the last link
  hold(1, CraneLoadSprite::wrecked);
}

void CraneCollision::explode() {
  if (counter2 == kind_.bursts) return burstChain();
  // With a first burst at 7 and a period of 7, five bursts come at updates 7, 14, 21, 28 and 35.
  // After the last one counter2 equals bursts, and each further update goes to the chain.
  if (++counter1 < kind_.firstBurst + counter2 * kind_.burstPeriod) return;
  level.topParticlesManager->burst(kind_.fire, {getMidXPos(), getMidYPos()}, 16, 32);
  level.particlesManager->screwsParticles(getMidXPos(), getMidYPos(), Chance::oneOf({1, 2}));
  const bool isLast = ++counter2 == kind_.bursts;
  playBurstSound(isLast);
  if (isLast) loseLoad();
}

void CraneCollision::playBurstSound(bool) { SoundSystem::PlaySound("explosion"); }

void CraneCollision::loseLoad() {
  // The wreck goes on as a particle with a sprite of its own. The crane's sprite is only hidden,
  // since its position still decides which links are shown.
  level.topParticlesManager->pushParticle(
      std::make_unique<CraneLoadSprite>(kind_.load, CraneLoadSprite::wrecked), xPos, yPos, 0,
      -kind_.wreckSpeed);
  sprite->visible = false;
}

void CraneCollision::burstChain() {
  if (chain_explosion_index < 0) return perform(END_ACTION);
  // The chain burns from the bottom up. Hidden links are passed at one per update, visible ones
  // wait for the next multiple of 7 in counter3. At index -1 nothing is left, and the crane counts
  // as destroyed.
  if (chainSprites[chain_explosion_index].visible) {
    if (++counter3 % kUpdatesPerLink != 0) return;
    level.topParticlesManager->burst(FireSmallExplosionParticleSprite,
                                     {getMidXPos() - 7, TOP_Y + 3 + kLink * chain_explosion_index}, 2, 4);
  }
  --chain_explosion_index;
}
