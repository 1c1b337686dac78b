#pragma once

#include "levels/GenericScript.h"
#include "levels/decorations/Decoration.h"

// A kind of decoration that only shows a picture: a row of the table in Props.cpp. The row names its type of
// record, its frames and its layer, and then says what else is special, by the fields of the record:
//   Prop(5, "grass_spike_"_sprite, back).holds(width, 1).mirrored(height)
struct Prop {
  using Field = double GenericScript::*;
  enum class Start { first, held, given, byColumn, byPixel };

  constexpr Prop(int type, PictureName frames, Container** layer)
      : type(type), frames(frames), layer(layer) {}

  // The first row that fits the record, or none.
  static const Prop* find(const GenericScript& record);

  int type;
  PictureName frames;
  Container** layer;
  Field condition = nullptr, words[2] = {}, frame = nullptr, flip = nullptr, flipVer = nullptr;
  int wanted = 0, firstFrame = 0, lower = 0;
  Start start = Start::first;
  Point offset;
  double frameSeconds = 1 / 12.0;
  bool isStretched = false;

  // Only for records with that value.
  constexpr Prop when(Field field, int value) { return condition = field, wanted = value, *this; }
  // The fields that choose from the lists in its name, counted from 0.
  constexpr Prop named(Field first, Field second = nullptr) {
    return words[0] = first, words[1] = second, *this;
  }
  // It stands still on the frame that the field tells, counted from `first`.
  constexpr Prop holds(Field field, int first = 0) {
    return start = Start::held, frame = field, firstFrame = first, *this;
  }
  constexpr Prop startsAt(Field field) { return start = Start::given, frame = field, *this; }
  constexpr Prop seconds(double each) { return frameSeconds = each, *this; }
  // Two frames of a second each. Its place may decide with which it begins.
  constexpr Prop sways(Start how = Start::first) { return start = how, seconds(1); }
  constexpr Prop mirrored(Field sideways, Field upsideDown = nullptr) {
    return flip = sideways, flipVer = upsideDown, *this;
  }
  constexpr Prop stretched() { return isStretched = true, *this; }  // to the record's width
  constexpr Prop at(double x, double y) { return offset = {x, y}, *this; }
  constexpr Prop sunk() { return lower = 1, *this; }  // it stands a pixel below its record
};

class PropDecoration : public Decoration {
 public:
  PropDecoration(Level& level, const Prop& prop, const GenericScript& record);
  static Decoration* make(Level& level, const GenericScript& record);
};
