#pragma once

#include <filesystem>
#include <functional>
#include <memory>
#include <string>
#include <utility>

#include "Main.h"
#include "platform/Application.h"

class Level;

// The real game, played frame by frame without a screen. The same input gives the same game.
class Play {
 public:
  explicit Play(RuntimeOptions options = {});
  ~Play();

  void frames(int count);
  // How many frames it takes until that holds.
  static constexpr int kNever = -1;
  int until(const std::function<bool()>& holds, int most = 2000);
  void hold(int key);  // Key::left or Key::right; a finger on that half of the screen in the phone variant
  void release(int key);
  void press(int key);
  void tap(double x, double y);
  void tapOn(const DisplayObject& object);
  static Point middleOf(const DisplayObject& object);  // on the stage

  void enterRoom(int room, int position = 0);                       // as a new run
  void enterRoom(const std::string& testLayout, int position = 0);  // "TestItems"
  void changeCat(int cat);
  void putCat(double x, double y);
  void restartRoom();  // as the pause panel does
  // Where the cat is two seconds after it was put there: the room and the start.
  std::pair<int, int> leadsTo(int room, int start, double x, double y);

  std::vector<uint8_t> pixels();  // what the player sees, RGBA
  void shot(const std::filesystem::path& png);
  std::string state();

  Game& game() { return main_->game(); }
  Level* room();  // none outside of rooms

 private:
  void finger(int key, TouchPhase phase);

  std::filesystem::path ownStorage_;  // a fresh folder, gone with the game
  std::unique_ptr<Application> application_;
  std::unique_ptr<Main> main_;
  long frame_ = 0;
};
