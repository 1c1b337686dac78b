#include "platform/GamesService.h"

#include <fstream>

#include "platform/Mailbox.h"
#include "platform/Runtime.h"

namespace {
struct Account {
  bool signedIn = false;
  std::set<std::string> achievements;
  std::map<std::string, int> scores;

  // One line for each thing: "signed-in", "achievement ID" or "score SECONDS LEADERBOARD".
  Account() {
    std::ifstream in(file());
    for (std::string kind, id; in >> kind;) {
      int seconds;
      if (kind == "signed-in") signedIn = true;
      if (kind == "achievement" && in >> std::ws && std::getline(in, id)) achievements.insert(id);
      if (kind == "score" && in >> seconds >> std::ws && std::getline(in, id)) scores[id] = seconds;
    }
  }

  void keep() const {
    const auto fresh = file() += ".new";
    std::ofstream out(fresh);
    if (signedIn) out << "signed-in\n";
    for (const std::string& id : achievements) out << "achievement " << id << '\n';
    for (const auto& [id, seconds] : scores) out << "score " << seconds << ' ' << id << '\n';
    out.close();
    std::error_code ignored;
    if (out) std::filesystem::rename(fresh, file(), ignored);
  }

  static std::filesystem::path file() { return Runtime::storageFolder() / "games-service.txt"; }
};

Account& account() {
  static Account theAccount;
  return theAccount;
}

void sendLater(Signal<>& signal) {
  Mailbox::post([&signal] { signal.send(); });
}

void setSignedIn(bool signedIn, Signal<>& answer) {
  account().signedIn = signedIn;
  account().keep();
  sendLater(answer);
}
}  // namespace

bool GamesService::isSignedIn() { return account().signedIn; }
void GamesService::signIn() { setSignedIn(true, signInSucceeded); }
void GamesService::signOut() { setSignedIn(false, signedOut); }

const std::set<std::string>& GamesService::achievements() { return account().achievements; }
const std::map<std::string, int>& GamesService::scores() { return account().scores; }

void GamesService::unlockAchievement(const std::string& id) {
  if (account().achievements.insert(id).second) account().keep();
}

void GamesService::submitScore(const std::string& leaderboard, int seconds) {
  const auto [score, isFirst] = account().scores.emplace(leaderboard, seconds);
  if (!isFirst && score->second <= seconds) return;
  score->second = seconds;
  account().keep();
}

void GamesService::showAchievements() { sendLater(achievementsClosed); }
void GamesService::showLeaderboards() { sendLater(leaderboardsClosed); }
