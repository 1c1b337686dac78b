/*
 * Describes each effect as a constant row and turns a row into a sprite on demand. Where a
 * std::unique_ptr<GameSprite> is wanted, the row converts itself by building a ParticleSprite,
 * whose constructor adds a clip for each picture name, with the same place, timing and clock, and
 * then runs the row's prepare. The sprite's constructor does not call moves; the sprite keeps a
 * reference to its row, and the move is reached through that. The rows are inline constexpr
 * objects at namespace scope, so the reference and the lists inside a row stay valid for the whole
 * run.
 */
#pragma once

#include "entities/particles/Moves.h"

// How a clip plays. In a freeze: also while the world stands still.
enum class Playback { once, inFreeze, loop, fromAnywhere };

// A kind of effect: its pictures, and what moves it. A new one is a row in the tables below.
struct ParticleKind {
  // An initializer_list only points at its elements. The array behind a namespace-scope row lives
  // as long as the row, but a list assigned from a temporary would dangle. The order counts, since
  // chooseLeaf picks the second picture by its number.
  std::initializer_list<PictureName> clips;  // its sprite shows the first one, or what gotoAndStop(n) chooses
  // Shared by the clips of a row, so pictures that replace each other should have the same middle.
  // {-8, -8} centres a picture of 16 by 16 on the particle.
  Point at;                                  // their upper left corner, from the particle's place
  // A plain function pointer, which keeps the row constexpr; a lambda fits here only without
  // captures. It is null in the rows that name no move, such as HeroGameOverParticleSprite, so
  // test it before a call.
  void (*moves)(Particle&) = nullptr;
  // May be shorter than the clip. Left empty, the clip runs at 12 fps, about 0.083 seconds a
  // frame; otherwise the rate is 1 divided by the last number, so {0.1} means 10 fps.
  std::initializer_list<double> seconds = {};  // for each frame; the last number goes for all others
  // Both loop and fromAnywhere repeat the clip, the latter from a random frame. Only inFreeze
  // selects Utils::freeze_juggler, and it does not repeat, so a row cannot ask for a looping clip
  // in a freeze.
  Playback play = Playback::once;
  // Called once at the end of the sprite's construction, when the clips exist and already have the
  // row's timing, so it may override both. Null means there is nothing to add.
  void (*prepare)(GameSprite&) = nullptr;

  // A kind stands for a new sprite of it: particlesManager->pushParticle(SmokeParticleSprite, x, y)
  operator std::unique_ptr<GameSprite>() const;  // NOLINT
};

// One sprite class serves every row. What differs between effects lies in the row, so a new effect
// needs no subclass unless its data cannot be put in a ParticleKind.
class ParticleSprite : public GameSprite {
 public:
  // Takes the row by reference and stores that reference. A row made as a temporary or a local
  // variable would leave the sprite with a dangling kind.
  explicit ParticleSprite(const ParticleKind& kind);
  // Not a copy, and a reference cannot be bound again: a sprite keeps its kind for life, and the
  // class has no assignment operator.
  const ParticleKind& kind;

  // For prepare: gives the first frame of each clip its own random duration of up to half a
  // second, so that pieces made together do not flash together.
  static void flashAnytime(GameSprite& glass);
  // For prepare: two independent even choices, one of the picture and one of the speed, give four
  // sorts of leaf in equal shares.
  static void chooseLeaf(GameSprite& leaf);
};

// Fields are given by position, in the order of ParticleKind. Glimpse lists four times, 0.05 +
// 0.05 + 0.1 + 0.25, so its first four frames last 0.45 seconds. The rows that end with their move
// have no times and run at 12 fps.
inline constexpr ParticleKind  // signs
    QuestionMarkParticleSprite{{"questionMarkParticleSpriteAnim_"_sprite}, {-8, -8}, Moves::question, {0.1}},
    WorriedParticleSprite{{"worriedParticleSpriteAnim_"_sprite}, {-8, -8}, Moves::worry, {0.1}},
    GlimpseParticleSprite{
        {"glimpseParticleSpriteAnim_"_sprite}, {-16, -8}, Moves::glimpse, {0.05, 0.05, 0.1, 0.25}},
    ZSleepParticleSprite{{"zSleepParticleSpriteAnim_"_sprite}, {0, -8}, Moves::sleep, {0.2}},
    ItemHeroParticleSprite{{"itemHeroParticleSpriteAnim_"_sprite}, {-8, -8}, Moves::icon},
    NumberParticleSprite{{"numberParticleSpriteAnim_"_sprite}, {-8, -8}, Moves::sign},
    TimePenaltyParticleSprite{{"timePenaltyParticleSpriteAnim_"_sprite}, {-11, -8}, Moves::sign},
    FiftyCoinsParticleSprite{{"fiftyCoinsParticleSpriteAnim_"_sprite}, {-14, -12}, Moves::reward};

// Neither row gives times, so both clips run at 12 fps, and the first has no move at all. The
// second names its fields in order to skip seconds and play, which keep their defaults; the names
// must follow the order of declaration. Its lambda has no captures and so converts to the prepare
// pointer.
inline constexpr ParticleKind  // cats, a frame for each
    HeroGameOverParticleSprite{{"heroGameOverParticleSpriteAnim_"_sprite}, {-20, -20}},
    // Its clip can be mirrored: it stands about the cat's middle.
    HeroWallSuperJumpParticleSprite{.clips = {"heroWallSuperJumpParticleSpriteAnim_"_sprite},
                                    .at = {8, -20},
                                    .moves = Moves::afterImage,
                                    .prepare = [](GameSprite&cat) { cat.gfxHandleClip().pivotX = 20; }};

// The two impact rows share pictures and move. The one for a freeze runs on the other clock and
// holds each frame for 0.1 instead of 0.05 seconds. In ItemExplosion the six listed frames take
// 0.35 seconds together, and a seventh would last 0.075 like the sixth. The numbers of blinkOut
// are template arguments, so each combination is a function of its own whose address fits in
// moves.
inline constexpr ParticleKind  // hits and flashes
    EnemyHurtParticleSprite{{"enemyHurtParticleSpriteAnim_"_sprite}, {-16, -16}, Moves::knockOut, {0.05}},
    EnemyBigHurtParticleSprite{{"enemyBigHurtParticleSpriteAnim_"_sprite}, {-24, -24}, Moves::bigKnockOut},
    EnemyHurtStarParticleSprite{{"enemyHurtStarParticleSpriteAnim_"_sprite}, {-4, -4}, Moves::hurtStar},
    HurtImpactParticleSprite{{"hurtImpactParticleSpriteAnim_"_sprite}, {-7, -7}, Moves::blinkOut<5, 2, 10>},
    ImpactParticleSprite{{"impactParticleSpriteAnim_"_sprite}, {-16, -16}, Moves::impact, {0.05}},
    ImpactInFreezeParticleSprite{
        {"impactParticleSpriteAnim_"_sprite}, {-16, -16}, Moves::impact, {0.1}, Playback::inFreeze},
    ExplosionParticleSprite{{"explosionParticleSpriteAnim_"_sprite}, {-12, -12}, Moves::blast, {0.05}},
    ItemExplosionParticleSprite{{"itemExplosionParticleSpriteAnim_"_sprite},
                                {-20, -20},
                                Moves::pop,
                                {0.05, 0.05, 0.075, 0.05, 0.05, 0.075}},
    DarkExplosionParticleSprite{{"darkExplosionParticleSpriteAnim_"_sprite}, {-16, -16}, Moves::pop, {0.05}};

// Moves::playOut stands here, and in the tables below, only in rows whose clip does not repeat;
// keep to that when adding one, since a looping clip never comes to an end. The two explosions
// marked inFreeze run on the freeze clock. Ember has two pictures: both become clips, and the big
// one shows unless the sprite is sent to frame 2.
inline constexpr ParticleKind  // fire
    FireExplosionParticleSprite{
        {"fireExplosionParticleSpriteAnim_"_sprite}, {-32, -32}, Moves::playOut, {0.05}, Playback::inFreeze},
    FireSmallExplosionParticleSprite{{"fireSmallExplosionParticleSpriteAnim_"_sprite},
                                     {-16, -16},
                                     Moves::playOut,
                                     {0.05},
                                     Playback::inFreeze},
    TankShootExplosionParticleSprite{
        {"tankShootExplosionParticleSpriteAnim_"_sprite}, {-40, 20}, Moves::playOut, {0.1}},
    FireBallBigBulletParticleSprite{
        {"fireBallBigBulletParticleSpriteAnim_"_sprite}, {-12, -12}, Moves::playOut, {0.05}},
    FireBallBulletParticleSprite{
        {"fireBallBulletParticleSpriteAnim_"_sprite}, {-8, -8}, Moves::playOut, {0.05}},
    FirePlantBulletParticleSprite{
        {"firePlantBulletParticleSpriteAnim_"_sprite}, {-6, -6}, Moves::playOut, {0.05}},
    FireSparkleParticleSprite{
        {"fireSparkleParticleSpriteAnim_"_sprite}, {-4, -4}, Moves::spark, {0.1}, Playback::loop},
    EmberParticleSprite{{"EmberParticleBigSpriteAnim_"_sprite, "EmberParticleSmallSpriteAnim_"_sprite},
                        {-3, -3},
                        Moves::blinkOut<20>,
                        {0.1},
                        Playback::loop};

inline constexpr ParticleKind  // other lights
    YellowSparkleParticleSprite{{"yellowSparkleParticleSpriteAnim_"_sprite}, {-5, -5}, Moves::sparkle},
    RedSparkleParticleSprite{{"redSparkleParticleSpriteAnim_"_sprite}, {-5, -5}, Moves::sparkle},
    LunaCatSparkleParticleSprite{{"blueSparkleParticleSpriteAnim_"_sprite}, {-5, -5}, Moves::mote<0>},
    FreezeParticleSprite{{"FreezeParticleBigSpriteAnim_"_sprite, "FreezeParticleSmallSpriteAnim_"_sprite},
                         {-3, -3},
                         Moves::blinkOut<20>,
                         {0.1},
                         Playback::loop},
    WhitePointParticleSprite{{"whitePointParticleSpriteAnim_"_sprite}, {-2, -2}, Moves::blinkOut<30>},
    ElectroParticleSprite{{"electroParticleAnim_"_sprite}, {-3, -2}, Moves::blinkOut<0, 3, 3>},
    EnergyParticleSprite{{"energyParticleBigSpriteAnim_"_sprite, "energyParticleSmallSpriteAnim_"_sprite},
                         {-4, -4},
                         Moves::charge,
                         {0.075},
                         Playback::loop},
    BigEnergyParticleSprite{
        {"bigEnergyParticleBigSpriteAnim_"_sprite, "bigEnergyParticleSmallSpriteAnim_"_sprite},
        {-3, -3},
        Moves::bigCharge,
        {0.075},
        Playback::loop};

// The empty braces in the steam and ash rows stand for seconds: they hold its place so that play
// can follow, and leave the rate at 12 fps. Several rows share a move and differ just in pictures,
// like the candle's smoke and both pollens with mote<60>; a change to that move reaches them all.
inline constexpr ParticleKind  // smoke, steam and dust
    SmokeParticleSprite{{"smokeParticleSpriteAnim_"_sprite}, {-4, -4}, Moves::smoke},
    DustParticleSprite{{"dustParticleSpriteAnim_"_sprite}, {-8, -8}, Moves::impact, {0.1}},
    WallJumpParticleSprite{{"wallJumpParticleSpriteAnim_"_sprite}, {0, -12}, Moves::playOut, {0.05}},
    GenieParticleSprite{{"genieParticleSpriteAnim_"_sprite}, {-4, -4}, Moves::playOut, {0.3}},
    GreySmokeParticleSprite{{"greySmokeParticleSpriteAnim_"_sprite}, {-8, -8}, Moves::thickSmoke},
    SlowGreySmokeParticleSprite{{"slowGreySmokeParticleSpriteAnim_"_sprite}, {-16, -16}, Moves::slowSmoke},
    DarkGreySmokeParticleSprite{
        {"darkGreySmokeParticleSpriteAnim_"_sprite}, {-5, -5}, Moves::chimney, {0.25}},
    ChimneySmokeParticleSprite{{"chimneySmokeParticleSpriteAnim_"_sprite}, {-5, -5}, Moves::chimney, {0.25}},
    CandleSmokeParticleSprite{{"candleSmokeParticleSpriteAnim_"_sprite}, {-3, -3}, Moves::mote<60>},
    SpiritSmokeParticleSprite{
        {"spiritParticlefrontSpriteAnim_"_sprite, "spiritParticlebackSpriteAnim_"_sprite},
        {-6, -6},
        Moves::spirit,
        {0.2}},
    SteamParticleSprite{{"steamParticleSpriteAnim_"_sprite}, {-16, -16}, Moves::steam, {}, Playback::loop},
    SmallSteamParticleSprite{
        {"smallSteamParticleSpriteAnim_"_sprite}, {-4, -4}, Moves::smallSteam, {}, Playback::loop},
    VaporParticleSprite{{"vaporParticleSpriteAnim_"_sprite}, {-6, -6}, Moves::vapor},
    StreamAirParticleSprite{{"streamIceParticleSpriteAnim_"_sprite}, {-3, -3}, Moves::current},
    DirtyDustParticleSprite{{"dirtyDustParticleSpriteAnim_"_sprite}, {-3, -3}, Moves::dirtyDust},
    AshParticleSprite{{"ashParticleSpriteAnim_"_sprite}, {-3, -3}, Moves::mote<30>, {}, Playback::loop},
    PollenParticleSprite{{"pollenParticleSpriteAnim_"_sprite}, {-3, -3}, Moves::mote<60>},
    YellowPollenParticleSprite{{"yellowPollenParticleSpriteAnim_"_sprite}, {-3, -3}, Moves::mote<60>};

// The splashes show three quick frames of 0.025 seconds and hold each later one for 0.05, so a
// clip of six frames would take 0.225 seconds. Their offsets put most of the picture above the
// particle's place: with {-9, -19} the upper edge is 19 above it, so the place to pass is near the
// foot of the splash. The six times of the lava bubble add up to one second.
inline constexpr ParticleKind  // water, lava and mud
    SplashParticleSprite{
        {"splashParticleSpriteAnim_"_sprite}, {-9, -19}, Moves::playOut, {0.025, 0.025, 0.025, 0.05}},
    SplashPinkParticleSprite{
        {"splashPinkParticleSpriteAnim_"_sprite}, {-9, -19}, Moves::playOut, {0.025, 0.025, 0.025, 0.05}},
    SplashLavaParticleSprite{
        {"splashLavaParticleSpriteAnim_"_sprite}, {-9, -19}, Moves::playOut, {0.025, 0.025, 0.025, 0.05}},
    SplashBigLavaParticleSprite{
        {"splashBigLavaParticleSpriteAnim_"_sprite}, {-18, -40}, Moves::playOut, {0.025, 0.025, 0.025, 0.05}},
    LavaSurfaceBubbleParticleSprite{{"lavaSurfaceBubbleParticleSpriteAnim_"_sprite},
                                    {-9, -11},
                                    Moves::lavaBubble,
                                    {0.1, 0.2, 0.25, 0.3, 0.1, 0.05}},
    MudSurfaceBubbleParticleSprite{
        {"mudSurfaceBubbleParticleSpriteAnim_"_sprite}, {-9, -16}, Moves::mudBubble, {0.1, 0.2, 1, 0}},
    WaterBubbleParticleSprite{{"waterBubbleParticleSpriteAnim_"_sprite}, {-4, 0}, Moves::bubble},
    WaterBigBubbleParticleSprite{{"waterBigBubbleParticleSpriteAnim_"_sprite}, {-6, -6}, Moves::bubble},
    GeiserBubbleParticleSprite{{"lavaBubbleParticleSpriteAnim_"_sprite}, {-4, 0}, Moves::geyserBubble},
    StreamBubbleParticleSprite{{"streamBubbleParticleSpriteAnim_"_sprite}, {-4, 0}, Moves::current},
    DewParticleSprite{{"dewParticleSpriteAnim_"_sprite}, {-8, -8}, Moves::dew, {0.2}, Playback::loop},
    WaterDropParticleSprite{{"waterDropParticleSpriteAnim_"_sprite}, {-4, -4}, Moves::drop},
    WaterDawnDropParticleSprite{{"waterDawnDropParticleSpriteAnim_"_sprite}, {-4, -4}, Moves::drop},
    RedGooDropParticleSprite{{"redGooDropParticleSpriteAnim_"_sprite}, {-4, -4}, Moves::drop},
    MudParticleSprite{{"mudParticleSpriteAnim_"_sprite}, {-3, -3}, Moves::mud, {}, Playback::loop};

// IceWallSlide uses the pictures of IceGround with another move, so a change to those pictures
// shows in both. Dirt has a single time of 1, which makes one frame last a whole second; the other
// rows run at 12 fps.
inline constexpr ParticleKind  // grains and chips
    SandParticleSprite{{"sandParticleSpriteAnim_"_sprite}, {-2, -2}, Moves::grain},
    RockParticleSprite{{"streamRockParticleSpriteAnim_"_sprite}, {-3, -3}, Moves::grain},
    DirtParticleSprite{{"dirtParticleSpriteAnim_"_sprite}, {-4, -4}, Moves::dirt, {1}},
    SnowParticleSprite{{"snowParticleSpriteAnim_"_sprite}, {-3, -3}, Moves::drop},
    SnowBigParticleSprite{{"snowBigParticleSpriteAnim_"_sprite}, {-6, -6}, Moves::snowball},
    SnowSmallParticleSprite{{"snowSmallParticleSpriteAnim_"_sprite}, {-4, -4}, Moves::snowflake},
    IceGroundParticleSprite{{"iceGroundParticleSpriteAnim_"_sprite}, {-4, -4}, Moves::drop},
    IceWallSlideParticleSprite{{"iceGroundParticleSpriteAnim_"_sprite}, {-4, -4}, Moves::smoke};

// Fields are set by position, so a row must spell out a default to get past it: the spinning key
// writes nullptr for its move to reach the times, and the glass writes Playback::once to reach
// prepare. In the glass row the first time, 0.25, is replaced for each of the three clips by
// flashAnytime; the 0.075 for the later frames stays. The metal rod and the bone share a move, but
// the rod's clip repeats and the bone's does not.
inline constexpr ParticleKind  // debris
    MetalNutParticleSprite{
        {"metalNutParticleSpriteAnim_"_sprite}, {-6, -6}, Moves::scrap, {0.1}, Playback::loop},
    MetalBoltParticleSprite{
        {"metalBoltParticleSpriteAnim_"_sprite}, {-6, -6}, Moves::scrap, {0.1}, Playback::loop},
    MetalBigNutParticleSprite{
        {"metalBigNutParticleSpriteAnim_"_sprite}, {-8, -8}, Moves::scrap, {0.1}, Playback::loop},
    WoodCrateParticleSprite{
        {"woodParticleSpriteAnim_"_sprite}, {-8, -8}, Moves::scrap, {0.1}, Playback::loop},
    DestroyedBarrierParticleSprite{
        {"destroyedBarrierParticleSpriteAnim_"_sprite}, {-9, -9}, Moves::scrap, {0.1}, Playback::loop},
    TutorialVehicleParticleSprite{
        {"tutorialVehicleParticleSpriteAnim_"_sprite}, {-12, -12}, Moves::scrap, {0.1}, Playback::loop},
    EmptyShellParticleSprite{
        {"emptyShellParticleSpriteAnim_"_sprite}, {-12, -12}, Moves::scrap, {0.15}, Playback::loop},
    MetalRodParticleSprite{
        {"metalRodParticleSpriteAnim_"_sprite}, {-17, -17}, Moves::bone, {0.1}, Playback::loop},
    BoneParticleSprite{{"boneParticleSpriteAnim_"_sprite}, {-8, -8}, Moves::bone, {0.1}},
    // A part in each frame: head, body, arm, leg.
    BrokenGreenGeneralParticleSprite{
        {"brokenGreenGeneralParticleSpriteAnim_"_sprite}, {}, Moves::wreck, {}, Playback::inFreeze},
    EggParticleSprite{{"eggParticleSpriteAnim_"_sprite}, {-8, -8}, Moves::egg, {0.1}},
    GlassParticleSprite{{"glass1ParticleSpriteAnim_"_sprite, "glass2ParticleSpriteAnim_"_sprite,
                         "glass3ParticleSpriteAnim_"_sprite},
                        {-8, -8},
                        Moves::glass,
                        {0.25, 0.075},
                        Playback::once,
                        ParticleSprite::flashAnytime},
    SpinningKeyParticleSprite{
        {"spinningKeyParticleSpriteAnim_"_sprite}, {-10, -10}, nullptr, {0.1}, Playback::loop};

// These pictures are named with the _background literal, unlike the _sprite ones above. Rows with
// fromAnywhere start at a random frame, so that many particles made together do not change
// pictures in step. The six times of the green leaf add up to 0.7 seconds; chooseLeaf shortens
// them to 0.42 for about half of the leaves. The last row holds its first frame for 0.4 seconds
// and later ones for 0.1; IntroState makes its sparks from it.
inline constexpr ParticleKind  // before and behind the landscape, and in the intro
    RockBackgroundParticleSprite{
        {"rockBackgroundSpriteAnim_"_background}, {-4, -4}, Moves::fallingRock, {}, Playback::loop},
    CityNightSnowBackgroundParticleSprite{
        {"cityNightSnowBackgroundParticleSpriteAnim_"_background}, {-2, -2}, Moves::citySnow},
    FrozenSnowBackgroundParticleSprite{
        {"frozenSnowBackgroundParticleSpriteAnim_"_background}, {-2, -2}, Moves::frozenSnow},
    // A flurry in each frame. It can be turned.
    NightSnowBackgroundParticleSprite{
        {"snowBackgroundParticleSpriteAnim_"_background}, {-32, -32}, Moves::stormSnow},
    SandBackgroundParticleSprite{
        {"sandBackgroundSpriteAnim_"_background}, {-10, -10}, Moves::sand, {}, Playback::loop},
    GreenLeafBackgroundParticleSprite{
        {"greenLeafBackgroundSpriteLightAnim_"_background, "greenLeafBackgroundSpriteDarkAnim_"_background},
        {-4, -4},
        Moves::leaf,
        {0.1, 0.1, 0.1, 0.1, 0.2, 0.1},
        Playback::fromAnywhere,
        ParticleSprite::chooseLeaf},
    PollenBackgroundParticleSprite{
        {"pollenBackgroundSpriteAnim_"_background}, {-4, -4}, Moves::pollen, {0.5}, Playback::fromAnywhere},
    PollenIntroBackgroundParticleSprite{{"pollenIntroBackgroundSpriteAnim_"_background},
                                        {-4, -4},
                                        Moves::introPollen,
                                        {0.5},
                                        Playback::fromAnywhere},
    WindDustIntroParticleSprite{{"windDustIntroParticleSpriteAnim_"_background},
                                {-1, -1},
                                Moves::introDust,
                                {0.5},
                                Playback::fromAnywhere},
    FireAmberIntroBackgroundParticleSprite{
        {"fireAmberBackgroundSpriteAnim_"_background}, {-4, -4}, Moves::introEmber, {0.4, 0.1}};
