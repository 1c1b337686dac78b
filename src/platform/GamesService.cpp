#include "platform/GamesService.h"

#include <pugixml.hpp>

#include "platform/Mailbox.h"
#include "platform/Runtime.h"

namespace {
std::filesystem::path file() { return Runtime::storageFolder() / "games-service.xml"; }

pugi::xml_document& document() {
  static pugi::xml_document content;
  if (!content.first_child() && !content.load_file(file().c_str())) {
    content.reset();
    content.append_child("account");
  }
  return content;
}
pugi::xml_node account() { return document().first_child(); }

void keep() {
  const std::filesystem::path fresh = file() += ".new";
  std::error_code ignored;
  if (document().save_file(fresh.c_str())) std::filesystem::rename(fresh, file(), ignored);
}

pugi::xml_node find(const char* kind, const std::string& id) {
  return account().find_child_by_attribute(kind, "id", id.c_str());
}

pugi::xml_node add(const char* kind, const std::string& id) {
  pugi::xml_node entry = account().append_child(kind);
  entry.append_attribute("id") = id.c_str();
  return entry;
}

void answer(Signal<>& signal) {
  Mailbox::post([&signal] { signal.send(); });
}

void setSignedIn(bool signedIn, Signal<>& signal) {
  account().remove_attribute("signedIn");
  account().append_attribute("signedIn") = signedIn;
  keep();
  answer(signal);
}
}  // namespace

bool GamesService::isSignedIn() { return account().attribute("signedIn").as_bool(); }
void GamesService::signIn() { setSignedIn(true, signInSucceeded); }
void GamesService::signOut() { setSignedIn(false, signedOut); }

bool GamesService::isUnlocked(const std::string& id) { return !find("achievement", id).empty(); }

void GamesService::unlockAchievement(const std::string& id) {
  if (isUnlocked(id)) return;
  add("achievement", id);
  keep();
}

int GamesService::score(const std::string& leaderboard) { return find("score", leaderboard).text().as_int(); }

void GamesService::submitScore(const std::string& leaderboard, int seconds) {
  pugi::xml_node entry = find("score", leaderboard);
  if (entry && entry.text().as_int() <= seconds) return;
  if (!entry) entry = add("score", leaderboard);
  entry.text() = seconds;
  keep();
}

void GamesService::showAchievements() { answer(achievementsClosed); }
void GamesService::showLeaderboards() { answer(leaderboardsClosed); }
