#pragma once

#include <functional>
#include <memory>

#include "game_utils/StateMachine.h"
#include "interfaces/texts/Font.h"
#include "platform/Container.h"

class Balloon;
class BalloonTextButton;
class GameSprite;
class Level;
class Paragraph;
class ScreenCamera;
struct DialogContent;

// Something that is said: a text in a balloon, shown glyph by glyph and page by page. DialogsManager makes
// it. It stays readable to the end of the room, so its speaker may keep it, close it and ask whether it is
// dead.
class Dialog : public Container {
 public:
  ~Dialog() override;

  // For Utils::LAST_DIALOG. All but the last one sound alike.
  static constexpr int SOUND_NORMAL = 0, SOUND_YELLOW_GENERAL = 1, SOUND_CAT = 2, NO_SOUND = 3;

  bool dead = false;  // it has closed. Set it to drop the dialog at once, without its callback
  StateMachine stateMachine;
  double xPos, yPos;               // its anchor in the room
  bool ABSOLUTE_POSITION = false;  // on the screen instead
  int buttonsAtLeft = 0;           // where it stands high, it leaves them free, as far as its tail allows
  int foot = 0;                    // so far below its anchor it may hang where it has no room above

  virtual void update();
  virtual void processInput();  // a tap
  void endRendering();          // closes it early, unless it is still waiting for its turn
  void setQuestionHandler(std::function<void()> handler) { questionFunction = std::move(handler); }
  virtual void setPosition(double screenX, double screenY) { moveTo(screenX, screenY); }
  void updateScreenPosition(const ScreenCamera& camera);
  DisplayObject* hitTest(Point point) override;  // only its answer: a button behind it can still be tapped
  void destroy();

  // What its pages and words go by.
  static constexpr int margin_x = 8, margin_y = 6, MIN_WIDTH = 16;
  static constexpr int char_spacing = 1, spacing = 6, button_spacing = 16;
  static constexpr int line_height = 12, font_height = 9, button_height = 27;
  const Font& font;
  const int MAX_WIDTH, MAX_LINES;
  const bool isPictureBeside;
  const int charRenderTime;  // updates without a new glyph between two glyphs
  int WIDTH = 0, HEIGHT = 0;
  int char_index = 0;  // glyphs made so far
  int anim_x = 0, anim_y = 0;
  double wave_sin_counter = 0;
  int tick_since_complete = 0;

  std::unique_ptr<Balloon> balloon;
  std::vector<std::unique_ptr<Paragraph>> paragraphs;
  std::unique_ptr<GameSprite> sprite;
  std::unique_ptr<BalloonTextButton> questionButton;

 protected:
  struct Kind {
    Font::Type font = Font::TYPE_SMALL_DARK;
    int maxWidth = 160;
    int charRenderTime = 1;
    bool hasTail = false;  // the anchor is at the tail; otherwise in the middle
  };
  Dialog(const Kind& kind, DialogContent content);

  bool is(State state) const { return stateMachine.currentState == state; }

 private:
  void makeQuestionButton();
  void makePages(const std::string& text);
  void measure();
  void centerButtonWords();
  void initStateMachine();
  void updateAnimation();

  std::function<void()> onComplete, questionFunction;
  Subscription answer_;
  int delay;
  size_t currentParagraph = 0;  // one further as soon as that page is complete
  int anim_counter1 = 0;
  double last_random_angle = 0;
};
