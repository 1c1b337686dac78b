#pragma once

#include <algorithm>
#include <cmath>
#include <string_view>

#include "levels/GenericScript.h"
#include "platform/LayoutClip.h"

// The editor classes of a row: "BellScript" alone, or several that differ in a number, "RockScript{1..3}".
struct MarkerClass {
  std::string_view before, after;
  int first = 0, last = -1;  // none

  constexpr MarkerClass() = default;
  constexpr MarkerClass(std::string_view pattern)  // NOLINT: a literal in a table
      : before(pattern), first(-1) {
    const size_t open = pattern.find('{'), dots = pattern.find(".."), close = pattern.find('}');
    if (open == pattern.npos) return;
    before = pattern.substr(0, open), after = pattern.substr(close + 1);
    first = numberIn(pattern.substr(open)), last = numberIn(pattern.substr(dots));
  }
  constexpr MarkerClass(const char* pattern) : MarkerClass(std::string_view(pattern)) {}  // NOLINT

  bool holds(std::string_view type) const {
    if (first < 0) return type == before;
    const int number = numberIn(type);
    return first <= number && number <= last && type.starts_with(before) && type.ends_with(after) &&
           type.size() == before.size() + after.size() + (number < 10 ? 1 : 2);
  }
  // The first number in a text, -1 when there is none.
  static constexpr int numberIn(std::string_view text) {
    const auto isDigit = [](char c) { return '0' <= c && c <= '9'; };
    auto digit = std::find_if(text.begin(), text.end(), isDigit);
    if (digit == text.end()) return -1;
    int number = 0;
    for (; digit != text.end() && isDigit(*digit) && number < 1000; ++digit)
      number = number * 10 + *digit - '0';
    return number;
  }
};

// A field of a record: a number, or something that is read from the marker.
struct MarkerValue {
  constexpr MarkerValue(int constant = 0) : constant(constant) {}           // NOLINT
  constexpr MarkerValue(double (*read)(const LayoutClip&)) : read(read) {}  // NOLINT
  double of(const LayoutClip& marker) const { return read ? read(marker) : constant; }

  int constant = 0;
  double (*read)(const LayoutClip&) = nullptr;
};

// Where the object stands: the marker's point, shifted and then made whole.
struct MarkerPlace {
  constexpr MarkerPlace() = default;  // as usual in the table
  constexpr MarkerPlace(double dx, double dy, double (*round)(double) = std::trunc)
      : dx(dx), dy(dy), round(round) {}

  double dx = 0, dy = 0;
  double (*round)(double) = nullptr;
};

// A marker that makes an object, and what it says in its record.
struct Marker {
  MarkerClass type = {};
  struct Fields {
    MarkerValue width = 0, height = 0, rotation = 0, ai = 0, value1 = 0, value2 = 0;
  } fields = {};
  MarkerPlace place = {};

  // `usual` is the place unless it has one of its own.
  MarkerPlace placeOr(const MarkerPlace& usual) const { return place.round ? place : usual; }
  GenericScript read(int type, const LayoutClip& marker, const MarkerPlace& usual) const;
};
