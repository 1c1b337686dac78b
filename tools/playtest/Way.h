#pragma once

#include <string>
#include <vector>

class Dialog;
class Play;

// What the player does in a room, a letter for each frame in which it is the player's turn: L and R hold a
// direction, - holds nothing, a digit changes to that cat, Y says yes to whoever asks. Scenes are sat through
// and count no frames, so a way outlives a change of their words.
using Way = std::string;

// As scripts have it: "R2 -3 R40 cat1 L12 yes".
Way wayOf(const std::vector<std::string>& words);
std::string wordsOf(const Way& way);

// Plays ways in the room that the game is in.
class Player {
 public:
  explicit Player(Play& play);

  static inline bool mustBeUnhurt = false;  // the first hit loses

  Play& play;

  void step(char letter);
  void follow(const Way& way);  // or as much of it as the room lasts
  void letGo() { hold('-'); }
  void leaveRoom();                // waits for what comes after it
  const Dialog* question() const;  // that somebody asks and that has no answer yet

  // "door=2", "goal", "secret", "exit" to the map, or "lost", "fallen" out of the room, "buried" in its
  // ground, "hung" in a scene. Nothing while play goes on.
  const std::string& ending() const { return ending_; }
  // Such an ending, "item=0" for a special item, or "at=X,Y" within a cell of that place.
  bool hasReached(const std::string& aim) const;

 private:
  void hold(char letter);
  void sayYes();
  void sitThroughScenes();
  std::string findEnding() const;

  char held_ = '-';
  int framesInGround_ = 0;
  std::string ending_;
};
