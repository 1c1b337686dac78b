/*
 * Gathers the drawn areas of a tree of display objects into one rectangle and tells whether it
 * fits into another.
 */
#pragma once

#include <gtest/gtest.h>

#include "platform/Container.h"
#include "platform/Image.h"

// The smallest rectangle around the pixels of an object that is shown, in the measures of `space`.
inline Rectangle inkOf(const DisplayObject& object, const DisplayObject& space) {
  // From right to left: from the image to global measures, then from global to those of `space`.
  if (const auto* image = dynamic_cast<const Image*>(&object))
    return space.globalMatrix().inverse() * image->globalMatrix() * image->picture.drawn;
  Rectangle ink;
  for (const DisplayObject* child : dynamic_cast<const Container&>(object).children())
    ink = ink.united(inkOf(*child, space));
  return ink;
}

inline testing::AssertionResult liesIn(const Rectangle& ink, const Rectangle& room) {
  // Empty ink fails as well: nothing drawn must not pass as fitting.
  if (!ink.empty() && ink.x >= room.x && ink.y >= room.y && ink.right() <= room.right() &&
      ink.bottom() <= room.bottom())
    return testing::AssertionSuccess();
  return testing::AssertionFailure() << ink.x << ", " << ink.y << " to " << ink.right() << ", "
                                     << ink.bottom() << " leaves " << room.x << ", " << room.y << " to "
                                     << room.right() << ", " << room.bottom();
}
