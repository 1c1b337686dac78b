/*
 * Holds one language's texts in memory, read from an embedded XML table, and answers lookups by
 * name, also when a TextName is converted to a string. Init must follow the choice of language in
 * Utils; until a table is loaded, lookups give the fallback text.
 */
#include "StringsManager.h"

#include <pugixml.hpp>
#include <unordered_map>

#include "Utils.h"
#include "platform/Embedded.h"

namespace {
std::unordered_map<std::string, std::string> dictionary;

void load(const std::string& table) {
  const auto data = embeddedFile("strings/" + table + ".xml");
  pugi::xml_document xml;
  xml.load_buffer(data.data(), data.size());
  // Without this, names missing from the new table would still show the former language.
  dictionary.clear();
  for (const pugi::xml_node string : xml.child("strings").children("string"))
    dictionary[string.attribute("name").value()] = string.attribute("value").value();
}
}  // namespace

void StringsManager::Init() {
  // "_de" loads strings/StringXML_de.xml; "_en" matches nothing here and gets the table without a
  // suffix.
  for (const char* translated : {"_de", "_es", "_fr", "_it", "_ja", "_pt", "_ru", "_zh"})
    if (Utils::Lang == translated) return load("StringXML" + Utils::Lang);
  load("StringXML");
}

void StringsManager::ReloadEnglishStrings() { load("StringXML"); }

std::string StringsManager::GetString(const TextName& name) {
  const auto found = dictionary.find(name.text());
  return found == dictionary.end() ? "STRING NOT FOUND" : found->second;
}

TextName::operator std::string() const { return StringsManager::GetString(*this); }
