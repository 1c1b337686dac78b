// check-names ATLAS_DIR STRINGS_DIR SOURCE_DIR
// Looks up every picture, text and sound that the sources ask for ("whiteQuad"_hud, "level_clear"_text,
// "frog"_sound, PlaySound("frog")) and names those that no atlas or table holds. Also the tables of all
// languages must hold the same texts.
#include <algorithm>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <map>
#include <pugixml.hpp>
#include <regex>
#include <set>
#include <sstream>
#include <string>
#include <vector>

#include "SoundEffects.h"

namespace {
using Names = std::set<std::string>;
namespace fs = std::filesystem;

std::string contents(const fs::path& file) {
  std::ifstream in(file, std::ios::binary);
  return {std::istreambuf_iterator<char>(in), {}};
}

Names frameNames(const fs::path& list) {
  std::ifstream in(list);
  Names names;
  for (std::string line; std::getline(in, line);) names.insert(line.substr(0, line.find(' ')));
  return names;
}

Names textNames(const fs::path& table) {
  pugi::xml_document xml;
  const auto result = xml.load_file(table.c_str());
  if (!result) throw std::runtime_error(table.filename().string() + ": " + result.description());
  Names names;
  for (const pugi::xml_node string : xml.child("strings").children("string"))
    names.insert(string.attribute("name").value());
  return names;
}

Names soundNames() {
  Names names(std::begin(kSilentEffects), std::end(kSilentEffects));
  for (const SoundEffect& effect : kSoundEffects)
    for (const char* id : effect.ids)
      if (id) names.insert(id);
  return names;
}

// The codes of a text's characters as the fonts draw them: tags like [red] are not drawn, and one case stands
// for both.
std::set<int> characters(const std::string& text) {
  std::set<int> result;
  std::istringstream words(text);
  for (std::string word; words >> word;) {
    if (word[0] == '[') continue;
    for (size_t i = 0; i < word.size(); ++i) {
      const auto byte = [&](size_t at) { return static_cast<unsigned char>(word[at]); };
      int code = byte(i);
      if (code >= 0xE0)
        code = (code & 15) << 12 | (byte(i + 1) & 63) << 6 | (byte(i + 2) & 63), i += 2;
      else if (code >= 0xC0)
        code = (code & 31) << 6 | (byte(i + 1) & 63), i += 1;
      result.insert(code < 128 ? std::toupper(code) : code);
    }
  }
  result.erase(160);  // a space that does not break
  return result;
}

// "level_name_{1..24,251}" stands for 25 names, "{hero,moonCat}FallAnim_" for two.
std::vector<std::string> expanded(const std::string& pattern) {
  const size_t open = pattern.find('{'), close = pattern.find('}');
  if (open == std::string::npos || close == std::string::npos) return {pattern};
  std::vector<std::string> words, result;
  std::istringstream list(pattern.substr(open + 1, close - open - 1));
  for (std::string range; std::getline(list, range, ',');) {
    if (!std::isdigit(range[0])) {
      words.push_back(range);
      continue;
    }
    const size_t dots = range.find("..");
    const std::string first = range.substr(0, dots),
                      last = dots == std::string::npos ? first : range.substr(dots + 2);
    for (int number = std::stoi(first); number <= std::stoi(last); ++number) {
      std::string digits = std::to_string(number);
      if (first[0] == '0' && digits.size() < first.size())
        digits.insert(0, first.size() - digits.size(), '0');
      words.push_back(digits);
    }
  }
  for (const std::string& word : words)
    for (const std::string& rest : expanded(pattern.substr(close + 1)))
      result.push_back(pattern.substr(0, open) + word + rest);
  return result;
}

// A clip is asked for by what the names of its frames begin with.
bool holds(const Names& names, const std::string& name) {
  if (names.contains(name)) return true;
  if (name.find("Anim_") == std::string::npos && !name.ends_with('_')) return false;
  const auto next = names.lower_bound(name);
  return next != names.end() && next->starts_with(name);
}

std::map<std::string, Names> known;  // by the ending of their literals
int missing = 0;

void report(const std::string& where, const std::string& what) {
  std::cerr << where << ": " << what << '\n';
  ++missing;
}

void compareLanguages(const fs::path& strings) {
  for (const auto& table : fs::directory_iterator(strings)) {
    const Names names = textNames(table.path());
    for (const std::string& name : known["text"])
      if (!names.contains(name)) report(table.path().filename(), "no text " + name);
    for (const std::string& name : names)
      if (!known["text"].contains(name)) report(table.path().filename(), "only here: " + name);
  }
}

// The other languages are drawn in the device's font.
void lookUpGlyphs(const fs::path& strings) {
  for (const char* language : {"", "_de", "_es", "_fr", "_it", "_pt"}) {
    const std::string table = std::string("StringXML") + language + ".xml";
    pugi::xml_document xml;
    xml.load_file((strings / table).c_str());
    std::set<int> codes;
    for (const pugi::xml_node string : xml.child("strings").children("string"))
      codes.merge(characters(string.attribute("value").value()));
    for (const int code : codes)
      for (const char* font : {"titleFont_", "whiteSmallFontChar_", "dialogChar_"})
        if (const int drawn = font[0] == 't' || code > 127 || code == 'I' ? code : std::tolower(code);
            !known["hud"].contains(font + std::to_string(drawn)))
          report(table, "no glyph " + (font + std::to_string(drawn)));
  }
}

std::string lineOf(const fs::path& file, const std::string& source, size_t at) {
  return file.string() + ":" + std::to_string(std::count(source.begin(), source.begin() + at, '\n') + 1);
}

// PlaySound(isBig ? "quake" : "small_quake"), playSoundInView("frog")
void lookUpSounds(const fs::path& file, const std::string& source) {
  static const std::regex call(R"((PlaySound|playSound\w+View)\([^;]*;)"), literal(R"re("(\w+)"(?!_))re");
  for (std::sregex_iterator each(source.begin(), source.end(), call), end; each != end; ++each) {
    const std::string text = each->str();
    for (std::sregex_iterator name(text.begin(), text.end(), literal); name != end; ++name)
      if (!known["sound"].contains(name->str(1)))
        report(lineOf(file, source, each->position() + name->position()),
               "src/SoundEffects.h has no " + name->str(1));
  }
}

void lookUpNames(const fs::path& file) {
  const std::string source = contents(file);
  lookUpSounds(file, source);
  for (size_t end = source.find("\"_"); end != std::string::npos; end = source.find("\"_", end + 1)) {
    const size_t suffixEnd = source.find_first_not_of("abcdefghijklmnopqrstuvwxyz", end + 2);
    const auto kind = known.find(source.substr(end + 2, suffixEnd - end - 2));
    const size_t lineStart = source.rfind('\n', end) + 1, start = source.rfind('"', end - 1);
    if (kind == known.end() || start == std::string::npos || start < lineStart || start + 1 == end) continue;
    if (source.substr(lineStart, start - lineStart).find("//") != std::string::npos) continue;
    std::string pattern = source.substr(start + 1, end - start - 1);
    // Literals that follow one another are one.
    for (size_t opening = start, last; source[last = source.find_last_not_of(" \n", opening - 1)] == '"';) {
      opening = source.rfind('"', last - 1);
      pattern.insert(0, source, opening + 1, last - opening - 1);
    }
    for (const std::string& name : expanded(pattern))
      if (!holds(kind->second, name)) report(lineOf(file, source, end), "no " + kind->first + " " + name);
  }
}
}  // namespace

int main(int, char** argv) try {
  const fs::path atlases = argv[1], strings = argv[2];
  known = {{"sprite", frameNames(atlases / "SpriteSheet.txt")},
           {"hud", frameNames(atlases / "HudSpriteSheet.txt")},
           {"intro", frameNames(atlases / "IntroSpriteSheet.txt")},
           {"background", frameNames(atlases / "Group1Sheet.txt")},
           {"text", textNames(strings / "StringXML.xml")},
           {"sound", soundNames()}};
  compareLanguages(strings);
  lookUpGlyphs(strings);
  for (const auto& file : fs::recursive_directory_iterator(argv[3]))
    if (file.is_regular_file()) lookUpNames(file.path());
  return missing ? 1 : 0;
} catch (const std::exception& error) {
  std::cerr << error.what() << '\n';
  return 1;
}
