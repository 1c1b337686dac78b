#pragma once

// What a marker of a layout says about the object that stands there. Each kind of object has its own use
// for the fields; the tables in levels/scripts/ tell which.
struct GenericScript {
  int type = 0;
  double x = 0, y = 0;
  double width = 0, height = 0;
  double rotation = 0;
  int ai = 0;
  double value1 = 0, value2 = 0, value3 = 0;
};
