/*
 * Checks the lookup of texts by language. Init() has to follow each change of Utils::Lang; a
 * language without a table gets English, and an unknown text gives a fixed marker.
 */
#include "StringsManager.h"

#include <gtest/gtest.h>

#include "Utils.h"

TEST(StringsManagerTest, SpeaksTheChosenLanguageOrEnglish) {
  for (const auto& [language, yes] : std::initializer_list<std::pair<const char*, const char*>>{
           {"_de", "ja"}, {"_fr", "oui"}, {"_pt", "sim"}, {"_en", "yes"}, {"_nl", "yes"}}) {
    Utils::Lang = language;
    StringsManager::Init();
    EXPECT_EQ(StringsManager::GetString("yes"_text), yes) << language;
    EXPECT_EQ(StringsManager::GetString("newline"_text), "\n") << language;
    EXPECT_EQ(StringsManager::GetString({{"no such text"}}), "STRING NOT FOUND") << language;
  }
}
