#pragma once

#include <memory>
#include <string>

class Level;

// A room of tests/rooms/. Where it is the arena of a boss, it stages the fight, and is won with it.
std::unique_ptr<Level> makeTrialRoom(const std::string& layout);
