/*
 * Supplies the poses and drawing helpers that the upright characters share. A character's drawing
 * function goes to enterStanding or enterFolk, which wraps it so that poses with a negative facing
 * come out as mirror images. That function usually calls folk, which sets up a Figure, runs the
 * drawing inside it and returns the finished canvas. The small helpers paint into that same
 * canvas, and part gives what they draw its outline.
 */
#include "Folk.h"

void enterFolk(const std::string& name, const DrawFolk& draw, const std::vector<Clip>& clips) {
  enterClips(name, clips, [draw](Pose pose) {
    // A facing of 0 or more is drawn as it is. For -0.5 the pose is drawn at 0.5 and the picture
    // flipped, so a function entered here never has to deal with a negative facing.
    if (pose.facing >= 0) return draw(pose);
    pose.facing = -pose.facing;
    return draw(pose).mirrored();
  });
}

Poses blinking() {
  using enum Pose::Eyes;
  // The last pose has half-shut eyes again, so a repeat leads smoothly back to the open ones. Keep
  // the play values exact: dynaBoy compares them with 0.25 and 0.75 to choose its spark.
  return {{},
          {.play = 0.25, .eyes = half},
          {.tall = 0.95, .play = 0.5, .wind = {0, 0.5}, .eyes = closed},
          {.play = 0.75, .eyes = half}};
}

Poses turningRound() {
  Poses poses = turning();
  // A tall of 1.05 comes down to 0.97, while 0.9 stays. Clearing at and wind.y takes out the rise
  // and fall that go with a hop.
  for (Pose& pose : poses) pose.at = {}, pose.tall = std::min(pose.tall, 0.97), pose.wind.y = 0;
  return poses;
}

void enterStanding(const std::string& name, const DrawFolk& draw, const Poses& stand) {
  enterFolk(name, draw, {{"Stand", stand}, {"Turn", turningRound()}});
}

Canvas folk(const Pose& pose, const std::function<void(Figure&, Canvas&)>& draw, int floor, int middle) {
  Figure f(pose, floor, middle);
  f.whole([&] { draw(f, f.c); });
  return f.done();
}

void feet(Figure& f, double apart, Tones tones, int width) {
  // Foot 0 goes down first and in the dark tone, so foot 1 covers it where the two overlap.
  for (const int i : {0, 1})
    f.shoe(f.x(i, i ? -apart : apart, apart) + f.pose.feet[i].x, f.pose.feet[i].y, width, 2,
           i ? tones.base : tones.dark);
}

Point handAt(const Figure& f, int which, Point at) {
  // The pose's offset is added after the facing has been worked in, so a hand offset of 2 means
  // two pixels to the right at any facing.
  return {f.x(which, -at.x, 7) + f.pose.hands[which].x, at.y + f.pose.hands[which].y};
}

void hand(Figure& f, Point at, Tones tones) { ball(f.c, at.x, at.y, 1.7, 1.7, tones.base); }

void cheeks(Figure& f, Point middle, double apart) {
  for (const int side : {-1, 1}) f.mark({middle.x + side * apart, middle.y}, {"pp"}, {{'p', kPink.base}});
}

void part(Canvas& c, const std::function<void()>& draw) { c.over(kOutline, draw); }

void ball(Canvas& c, double x, double y, double radiusX, double radiusY, Tones tones) {
  part(c, [&] { c.ellipse(x, y, radiusX, radiusY, tones); });
}

void topHat(Canvas& c, int height, Tones felt, Color band) {
  part(c, [&] {
    c.rect(-4, -height, 8, height, felt);
    c.rect(-4, -3, 8, 2, band);
    c.rect(-6, -1, 12, 1, felt.base);
  });
}

void crown(Canvas& c, int half, int height, Tones metal) {
  // For half 4 and height 6 the base runs from -3 to 3, the outer points lean out to 4.5 either
  // side at -6, the notches dip to -3 and the middle point rises to -7.
  const double x = half, top = -height, notch = top / 2;
  part(c, [&] {
    c.polygon({{1 - x, 0},
               {-x - 0.5, top},
               {-x / 2, notch},
               {0, top - 1},
               {x / 2, notch},
               {x + 0.5, top},
               {x - 1, 0}},
              metal);
  });
  c.rect(-1, -2, 2, 1, kRed.base);
}
