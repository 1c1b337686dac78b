#pragma once

#include <span>
#include <string_view>

// A file that the program carries, by its path below assets/: "strings/StringXML.xml". Empty if there is
// none.
std::span<const unsigned char> embeddedFile(std::string_view name);
