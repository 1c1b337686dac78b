#pragma once

#include "creatures/Figure.h"

// What the townsfolk have in common. Nobody is drawn facing right: in a turn, that half is the mirror image.
using DrawFolk = std::function<Canvas(const Pose&)>;
void enterFolk(const std::string& name, const DrawFolk& draw, const std::vector<Clip>& clips);
// One who stands, which as a rule is a blink, and turns.
Poses blinking();
Poses turningRound();  // without a hop, for which hats and crowns have no room
void enterStanding(const std::string& name, const DrawFolk& draw, const Poses& stand = blinking());

// A standing figure in the usual frame; `draw` draws all of it, its feet at (0, 0).
Canvas folk(const Pose& pose, const std::function<void(Figure& f, Canvas& c)>& draw, int floor = 31,
            int middle = 16);

void feet(Figure& f, double apart, Tones tones, int width = 4);
// The far (0) or near (1) one. `at` is where it is while its owner stands and faces left.
Point handAt(const Figure& f, int which, Point at);
void hand(Figure& f, Point at, Tones tones);
void cheeks(Figure& f, Point middle, double apart);
// A part with a dark line around it.
void part(Canvas& c, const std::function<void()>& draw);
void ball(Canvas& c, double x, double y, double radiusX, double radiusY, Tones tones);
// Hats stand on (0, 0).
void topHat(Canvas& c, int height, Tones felt, Color band);
void crown(Canvas& c, int half, int height, Tones metal);
