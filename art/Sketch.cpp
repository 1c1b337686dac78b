#include "Sketch.h"

#include <algorithm>
#include <sstream>

void paint(Canvas& c, int x, int y, std::string_view rows, Tones own) {
  std::istringstream words{std::string(rows)};
  for (std::string row; words >> row; ++y)
    c.pixels(x, y, {row},
             {{'1', own.dark},      {'2', own.base},     {'3', own.light},                            //
              {'x', kWine.base},    {'k', kCoal.base},   {'K', kCoal.light},                          //
              {'v', kWhite.dark},   {'w', kWhite.base},  {'W', kWhite.light},                         //
              {'q', kRed.dark},     {'r', kRed.base},    {'R', kRed.light},                           //
              {'e', kPink.dark},    {'p', kPink.base},   {'P', kPink.light},                          //
              {'f', kOrange.dark},  {'o', kOrange.base}, {'O', kOrange.light},                        //
              {'Y', kYellow.light},                                                                   //
              {'d', kGreen.base},   {'g', kLeaf.dark},   {'G', kLeaf.base},    {'h', kLeaf.light},    //
              {'n', kBlue.dark},    {'b', kBlue.base},   {'B', kSky.light},                           //
              {'Z', kGrey.dark},    {'z', kGrey.base},   {'s', kSilver.base},  {'S', kSilver.light},  //
              {'U', kBrown.dark},   {'u', kWood.dark},   {'t', kWood.base},    {'T', kWood.light}});
}

Canvas sketch(std::string_view letters, Tones tones, Color rim) {
  letters.remove_prefix(1);  // the end of the line before the first row
  const int width = int(letters.find('\n')), height = int(std::ranges::count(letters, '\n'));
  Canvas picture(width, height);
  for (int y = 0; y < height; ++y)
    picture.pixels(
        0, y, {letters.substr(y * (width + 1), width)},
        {{'l', tones.light}, {'b', tones.base}, {'d', tones.dark}, {'x', rim}, {'W', kWhite.light}});
  return picture;
}
