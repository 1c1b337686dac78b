#pragma once

#include <filesystem>
#include <pugixml.hpp>
#include <stdexcept>

// Adds attributes: set(object, "x", 16, "y", 32).
void set(pugi::xml_node node, const char* name, const auto& value, const auto&... more) {
  node.append_attribute(name) = value;
  if constexpr (sizeof...(more) > 0) set(node, more...);
}

inline void writeXml(const pugi::xml_document& document, const std::filesystem::path& file) {
  if (!document.save_file(file.c_str(), " ")) throw std::runtime_error("cannot write " + file.string());
}
