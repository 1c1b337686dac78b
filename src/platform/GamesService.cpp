/*
 * Keeps the sign-in, the achievements and the best times in one small XML document and answers
 * requests through signals. The queries read the document in memory; each change of an entry is
 * followed by a write. Requests with an answer post it to the mailbox, so that it is sent after
 * the call has returned.
 */
#include "platform/GamesService.h"

#include "platform/Mailbox.h"
#include "platform/Runtime.h"
#include "platform/Storage.h"

namespace {
struct Account : Storage {
  Account() : Storage("games-service") {}
};
Storage& storage() { return Runtime::lasting<Account>(); }

// Makes the root on first use, so the callers need no check.
pugi::xml_node account() {
  pugi::xml_document& content = storage().content;
  return content.first_child() ? content.first_child() : content.append_child("account");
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
  // The signal is held by reference until then; those passed here are static members.
  Mailbox::post([&signal] { signal.send(); });
}

void setSignedIn(bool signedIn, Signal<>& signal) {
  account().remove_attribute("signedIn");
  account().append_attribute("signedIn") = signedIn;
  storage().write();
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
  storage().write();
}

int GamesService::score(const std::string& leaderboard) { return find("score", leaderboard).text().as_int(); }

void GamesService::submitScore(const std::string& leaderboard, int seconds) {
  pugi::xml_node entry = find("score", leaderboard);
  // Less is better: after 90, a 95 changes nothing and an 80 replaces it.
  if (entry && entry.text().as_int() <= seconds) return;
  if (!entry) entry = add("score", leaderboard);
  entry.text() = seconds;
  storage().write();
}

void GamesService::showAchievements() { answer(achievementsClosed); }
void GamesService::showLeaderboards() { answer(leaderboardsClosed); }
