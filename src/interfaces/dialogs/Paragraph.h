#pragma once

#include "game_utils/StateMachine.h"
#include "interfaces/dialogs/Token.h"

class BalloonTextButton;
class GameSprite;

// One page of a dialog: its words line by line, shown one after another. On the last page the dialog's
// picture or its answer fades in below them.
class Paragraph : public Container {
 public:
  explicit Paragraph(const Dialog& dialog);

  std::vector<std::unique_ptr<Token>> tokens;
  int WIDTH = 0, HEIGHT = 0;  // of the words, once it is closed
  int HEIGHT_LINES = 1;
  bool IS_BUTTON = false;  // it ends in a button word
  StateMachine stateMachine;

  bool isThereRoomForNextToken(const Token& token) const;
  void pushToken(std::unique_ptr<Token> token);
  void close();
  void addSprite(GameSprite& picture);
  void addButton(BalloonTextButton& answer);

  void startRendering() { stateMachine.performAction(START_ACTION); }
  void renderAll();
  void update();

 private:
  bool overflows(const Token& token) const;
  void revealWords();
  void placeFooter();
  void fadeInFooter();

  const Dialog& dialog;
  size_t currentToken = 0;
  int token_advance_x = 0, token_advance_y = 0;
  DisplayObject* footer = nullptr;  // the picture, or else the answer
  GameSprite* sprite = nullptr;
  int counter_1 = 0;
};
