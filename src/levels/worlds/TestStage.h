#pragma once

#include <memory>

class Level;

// A test room for those whom only scenes bring or move. Each shows what it can do when the cat comes up to
// it.
std::unique_ptr<Level> makeTestStage();
