/*
 * Keeps the table of decorations that are no more than a picture, and finds the row for a record.
 * PropDecoration::make asks for the row and hands it to the constructor, which reads the record's
 * fields through the member pointers stored there. A new kind that needs no behaviour of its own
 * is therefore one more row. The table is constant and shared: a row holds nothing about a single
 * decoration, and two decorations of a kind differ by their records alone.
 */
#include "levels/decorations/Prop.h"
#include "levels/scripts/ObjectTable.h"

namespace {
// These are addresses of the layer variables, not the layers themselves. An address is known at
// compile time, so the table can be constexpr, while the container behind it is looked up when a
// prop is built. Holding the Container pointers instead would need their values before the program
// runs.
constexpr Container **back = &Utils::backWorld, **world = &Utils::world, **top = &Utils::topWorld;
// Both let the place decide the first frame, so that a row of plants does not sway as one. With
// byPixel a truncated x of 48 begins on frame 2 and 49 on frame 1; byColumn leaves the choice to
// swayByColumn.
constexpr Prop::Start byColumn = Prop::Start::byColumn, byPixel = Prop::Start::byPixel;

// Order counts where a type has two rows: the one with a condition must come first, or the general
// one would take its records. Type 24 names two sizes for widths 0 and 1, so width 2 needs the row
// above it. Within a row, sways, holds and startsAt set the same start, and sways also sets the
// frame time, so the last call wins. Lists count from 0: for type 2, a value1 of 2 and a width of
// 1 pick darkGreenGrass and the 2 after Anim. Pass 1 to holds when the records count their frames
// from 1.
constexpr Prop kProps[] = {
    // Plants, and what belongs to gardens and trees.
    Prop(0, "redFlowerDecorationSpriteAnim_"_sprite, top).at(0, 1).sways(byColumn),
    Prop(2, "{greenGrass,greenGrassDusk,darkGreenGrass,greenGrassNight}DecorationSpriteAnim{1..2}_"_sprite,
         top)
        .named(value1, width)
        .sunk()
        .sways(byPixel)
        .mirrored(height),
    Prop(3, "grassFenceDecorationSpriteAnim_{a,b}"_sprite, back).named(value1).mirrored(height),
    Prop(4, "flowerBase{,Dusk}DecorationSpriteAnim_"_sprite, top).named(width).at(0, 1),
    Prop(5, "grass_spike_"_sprite, back).holds(width, 1).mirrored(height),
    Prop(6, "grass_root_"_sprite, top).at(0, -1).mirrored(width),
    Prop(8, "wood_hole_"_sprite, top),
    Prop(9, "woodLeafDecorationSpriteAnim_"_sprite, top).holds(width),
    Prop(12, "tree_rope_"_sprite, top).holds(width),
    Prop(13, "tree_paper_"_sprite, top),
    Prop(15, "waterPlant{,Sunset}DecorationSpriteAnim_"_sprite, top).named(width).at(0, 1).sways(),
    Prop(24, "bigCactusDecorationSpriteAnim_"_sprite, top).when(width, 2).at(0, 11).sways(byColumn),
    Prop(24, "{small,medium}CactusDecorationSpriteAnim_"_sprite, top).named(width).at(0, 1).sways(byColumn),
    Prop(35, "snowFlowerBaseDecorationSpriteAnim_"_sprite, top).at(0, 1),
    Prop(37, "snowGrassDecorationSpriteAnim{1..2}_"_sprite, top).named(width).sways(byPixel).mirrored(height),
    Prop(40, "burnedFlowerBaseDecorationSpriteAnim_"_sprite, top).at(0, 1),
    Prop(46, "jungleLeafDecorationSpriteAnim_"_sprite, top).holds(width),
    Prop(64, "onionLeafDecorationSpriteAnim_a"_sprite, top),
    Prop(65, "vine{Horizontal,Vertical}DecorationSpriteAnim_"_sprite, top)
        .named(width)
        .holds(height, 1)
        .mirrored(value1, value2),
    Prop(66, "gardenFruitsDecorationSpriteAnim_"_sprite, top).holds(width, 1).mirrored(height),
    Prop(67, "gardenLeavesDecorationSpriteAnim_"_sprite, top).holds(width, 1),

    // What lies on the face of the ground.
    Prop(56,
         "woodVein{DecorationSpriteAnim_a,DecorationSpriteAnim_b,"
         "NightDecorationSpriteAnim_a,NightDecorationSpriteAnim_b}"_sprite,
         top)
        .named(rotation)
        .stretched()
        .mirrored(value1),
    Prop(57, "patch_decoration_"_sprite, top).holds(rotation, 1).mirrored(value1, value2),
    Prop(60, "metal_decoration_"_sprite, top).holds(rotation, 1).mirrored(value1, value2),
    Prop(63, "onionVeinDecorationSpriteAnim_{a,b}"_sprite, top).named(rotation).stretched().mirrored(value1),
    Prop(23, "nuggetDecorationSpriteAnim_"_sprite, top).holds(width),
    Prop(27, "canyonBoneDecorationSpriteAnim_"_sprite, top).holds(width),
    Prop(44, "castleBrickDecorationSpriteAnim_"_sprite, top).holds(width),
    Prop(75, "blueBrickDecorationSpriteAnim_"_sprite, top).holds(height).mirrored(width),
    Prop(87, "pinkBrickDecorationSpriteAnim_"_sprite, top).holds(height).mirrored(width),
    Prop(89, "darkPinkBrickDecorationSpriteAnim_"_sprite, back).holds(height).mirrored(width),

    // Rock, ice, sand and sea.
    Prop(1, "grass_rock_"_sprite, top).holds(width),
    Prop(16, "seaShellDecorationSpriteAnim_"_sprite, top).at(-8, -8).holds(width, 1),
    Prop(18, "seaShellOutsideDecorationSpriteAnim_"_sprite, top).at(-8, -8).holds(width, 1),
    Prop(22, "stockFishDecorationSpriteAnim_"_sprite, top),
    Prop(25, "canyonRockDecorationSpriteAnim_"_sprite, back).holds(width),
    Prop(30, "skullDecorationSpriteAnim_"_sprite, world).mirrored(width),
    Prop(32, "iceDecorationSpriteAnim_"_sprite, top).holds(width),
    Prop(33, "snowDecorationSpriteAnim_"_sprite, top),
    Prop(36, "snow_spike_"_sprite, back).holds(width, 1).mirrored(height),
    Prop(41, "lava_spike_"_sprite, back).holds(width, 1).mirrored(height),
    Prop(42, "lavaRockDecorationSpriteAnim_"_sprite, top).holds(width),
    Prop(45, "rockIcicleDecorationAnim_"_sprite, top).holds(width),
    Prop(49, "templeShellOutsideDecorationSpriteAnim_"_sprite, top).at(-8, -8).holds(width, 1),
    Prop(51, "temple_spike_"_sprite, back).holds(width, 1).mirrored(height),
    Prop(52, "rockSmallIcycleDecorationSpriteAnim_a"_sprite, top),
    Prop(85, "sandDecorationSpriteAnim_"_sprite, back).when(width, 7).holds(width, 1),
    Prop(85, "sandDecorationSpriteAnim_"_sprite, top).holds(width, 1),
    Prop(88, "fishDecorationSpriteAnim_"_sprite, top).holds(height).mirrored(width),
    Prop(93, "mountain_rock_"_sprite, top).holds(width),
    Prop(94, "water_rock_"_sprite, top).holds(width),
    Prop(103, "snow_rock_"_sprite, top).holds(width),

    // Pots and furniture.
    Prop(11, "greenPotDecorationSpriteAnim_"_sprite, back).holds(width),
    Prop(20, "bluePotDecorationSpriteAnim_"_sprite, back).holds(width),
    Prop(70, "plantPotDecorationSpriteAnim_"_sprite, world).holds(height).mirrored(width),
    Prop(77, "cupboardDecorationSpriteAnim_"_sprite, world).holds(height).mirrored(width),
    Prop(78, "tableDecorationSpriteAnim_"_sprite, world).holds(height).mirrored(width),
    Prop(86, "yellowPotDecorationSpriteAnim_"_sprite, back).holds(width),
    Prop(102, "beerJugDecorationSpriteAnim_"_sprite, back).holds(height).mirrored(width),

    // Streets, signs and monuments.
    Prop(14, "woodSignDecorationSpriteAnim_"_sprite, top),
    Prop(54, "shopBannerDecorationSprite_en"_sprite, top).at(-32, 0),  // its marker counts only in English
    Prop(71, "{hydrant,bench}DecorationSpriteAnim_"_sprite, world).named(height).mirrored(width),
    Prop(72, "signDecorationSpriteAnim_"_sprite, world).mirrored(width),
    Prop(73, "banner{1..2}DecorationSpriteAnim_"_sprite, top).named(height).sways().mirrored(width),
    Prop(91, "desertHouseDecorationSpriteAnim_"_sprite, world).holds(height).mirrored(width),
    Prop(97, "cemeteryGraveDecorationSpriteAnim_"_sprite, back).holds(height).mirrored(width),
    Prop(100, "dragonStatueDecorationSpriteAnim_"_sprite, back).holds(height),
    Prop(105, "boomboxDecorationSpriteAnim_"_sprite, top).seconds(0.25),
    Prop(109, "bannerCastleDecorationSpriteAnim_"_sprite, back).sways(),

    // Lights.
    Prop(26, "torchDecorationSpriteAnim_"_sprite, back).sways(),
    Prop(53, "shopLightDecorationSpriteAnim_"_sprite, top).seconds(1).startsAt(width),
    Prop(81, "factoryNeonDecorationSpriteAnim_a"_sprite, top),
    Prop(90, "oilLampDecorationSpriteAnim_"_sprite, world).sways().mirrored(width),
    Prop(96, "redLight1DecorationSpriteAnim_"_sprite, top).sways().mirrored(width),
    Prop(98, "candleLampDecorationSpriteAnim_"_sprite, world).sways().mirrored(width),

    // The ship and the works.
    Prop(48, "computerDecorationSpriteAnim_"_sprite, world).sways(),
    Prop(61, "spaceshipWindDecorationSpriteAnim_"_sprite, world).seconds(0.25).startsAt(width),
    Prop(74, "fanDecorationSpriteAnim_"_sprite, top).sways().mirrored(width),
    Prop(79, "redGooBarrelDecorationSpriteAnim_"_sprite, top).seconds(0.075).mirrored(width),
    Prop(80, "factoryHandleDecorationSpriteAnim_"_sprite, top).sunk().holds(height).mirrored(width),
    Prop(82, "tireDecorationSpriteAnim_"_sprite, top),
    Prop(101, "barrierDecorationSpriteAnim_"_sprite, top).sways().mirrored(width),
};
}  // namespace

// The result points into the constant table, so it stays valid for the whole run and nobody has to
// free it. The search walks the rows from the top for each call.
const Prop* Prop::find(const GenericScript& record) {
  // The loop variable must remain a reference, since its address is returned and that of a copy
  // would dangle. For type 24 and width 1 the first row fails, as 1 is not the wanted 2, and the
  // next row of that type, which has no condition, is taken. The field is a double compared with
  // an int, so it has to match exactly.
  for (const Prop& prop : kProps)
    if (prop.type == record.type && (!prop.condition || record.*prop.condition == prop.wanted)) return &prop;
  // A type without a row, such as 7, ends here, and so does one whose conditions all fail. Test
  // for null before using the row.
  return nullptr;
}
