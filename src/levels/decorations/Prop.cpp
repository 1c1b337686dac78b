/*
 * Builds a decoration from a table row and a record: the row says which fields of the record
 * choose the picture, frame and flips. A field the row leaves out counts as 0.
 */
#include "levels/decorations/Prop.h"

#include "levels/Level.h"
#include "sprites/decorations/DecorationSprite.h"

PropDecoration::PropDecoration(Level& level, const Prop& prop, const GenericScript& record)
    : Decoration(level, record.x, record.y + prop.lower) {
  const auto value = [&](Prop::Field field) -> int { return field ? record.*field : 0; };
  show(std::make_unique<DecorationSprite>(
           Clip{.frames = prop.frames(value(prop.words[0]) + 1, value(prop.words[1]) + 1),
                .at = prop.offset,
                .fps = 1 / prop.frameSeconds}),
       *prop.layer);

  // A field of 3 gives frame 4 when counted from 0, and frame 3 when counted from 1.
  const int frame = value(prop.frame) - prop.firstFrame + 1;
  switch (prop.start) {
    case Prop::Start::first: break;
    case Prop::Start::held: clip().gotoAndStop(frame); break;
    case Prop::Start::given: clip().gotoAndPlay(frame); break;
    case Prop::Start::byColumn: swayByColumn(); break;
    case Prop::Start::byPixel: clip().gotoAndPlay(int(xPos) % 2 == 0 ? 2 : 1); break;
  }

  if (prop.isStretched) sprite->setWidth(record.width);
  if (value(prop.flip) > 0) sprite->scaleX *= -1;
  if (value(prop.flipVer) > 0) sprite->scaleY = -1;
}

Decoration* PropDecoration::make(Level& level, const GenericScript& record) {
  // The record must fit a row, as the result of find is used without a test for null.
  return &level.make<PropDecoration>(*Prop::find(record), record);
}
