#pragma once

#include <string>

#include "Canvas.h"

// Writes a PNG: 8 bits a pixel with a palette where up to 256 colours allow it, which loads fastest.
void writePng(const Canvas& picture, const std::string& file);

std::string compressed(const std::string& bytes);  // by zlib
