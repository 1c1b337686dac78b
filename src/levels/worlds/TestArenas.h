#pragma once

#include <memory>

class Level;

// The test room. Where its layout is the arena of a boss, it stages the fight, and is won with it.
std::unique_ptr<Level> makeTestRoom();
