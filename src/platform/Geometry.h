#pragma once

#include <algorithm>
#include <cmath>
#include <numbers>

constexpr double kTurn = 2 * std::numbers::pi;  // the angle all the way round, in radians

// The nearest whole number. Halves go up.
inline double rounded(double value) { return std::floor(value + 0.5); }

struct Point {
  double x = 0, y = 0;
  bool operator==(const Point&) const = default;
};

struct Rectangle {
  double x = 0, y = 0, width = 0, height = 0;

  double right() const { return x + width; }
  double bottom() const { return y + height; }
  bool empty() const { return width <= 0 || height <= 0; }
  // Left and top edges are inside, right and bottom edges are not.
  bool contains(Point p) const { return x <= p.x && p.x < right() && y <= p.y && p.y < bottom(); }
  // Rectangles that only touch do not overlap, and an empty one overlaps nothing.
  bool intersects(const Rectangle& other) const { return !intersection(other).empty(); }
  Rectangle intersection(const Rectangle& other) const {
    const double left = std::max(x, other.x), top = std::max(y, other.y);
    return {left, top, std::min(right(), other.right()) - left, std::min(bottom(), other.bottom()) - top};
  }
  // The smallest rectangle around both; an empty one adds nothing.
  Rectangle united(const Rectangle& other) const {
    if (empty()) return other;
    if (other.empty()) return *this;
    const double left = std::min(x, other.x), top = std::min(y, other.y);
    return {left, top, std::max(right(), other.right()) - left, std::max(bottom(), other.bottom()) - top};
  }
  bool operator==(const Rectangle&) const = default;
};

// x' = a x + c y + tx, y' = b x + d y + ty
struct Matrix {
  double a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;

  Point operator*(Point p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
  // First the right matrix, then the left one.
  Matrix operator*(const Matrix& m) const {
    return {a * m.a + c * m.b, b * m.a + d * m.b,        a * m.c + c * m.d,
            b * m.c + d * m.d, a * m.tx + c * m.ty + tx, b * m.tx + d * m.ty + ty};
  }
  Matrix inverse() const {
    const double determinant = a * d - b * c;
    if (determinant == 0) return {0, 0, 0, 0, NAN, NAN};  // no point lies on a picture without extent
    const double ia = d / determinant, ib = -b / determinant, ic = -c / determinant, id = a / determinant;
    return {ia, ib, ic, id, -(ia * tx + ic * ty), -(ib * tx + id * ty)};
  }
  // The smallest upright rectangle around the transformed one.
  Rectangle operator*(const Rectangle& r) const {
    const Point p[] = {*this * Point{r.x, r.y}, *this * Point{r.right(), r.y}, *this * Point{r.x, r.bottom()},
                       *this * Point{r.right(), r.bottom()}};
    const auto [left, right] = std::minmax({p[0].x, p[1].x, p[2].x, p[3].x});
    const auto [top, bottom] = std::minmax({p[0].y, p[1].y, p[2].y, p[3].y});
    return {left, top, right - left, bottom - top};
  }
};
