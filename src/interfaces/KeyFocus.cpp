#include "interfaces/KeyFocus.h"

#include <utility>

#include "SoundSystem.h"
#include "TextureManager.h"
#include "platform/Stage.h"

namespace {
constexpr int kMarkDistance = 2, kBreathFrames = 20;
constexpr int kSidewaysCost = 10;  // an arrow rather goes far than leaves its row or column

constexpr struct {
  int code;
  Point direction;
} kArrows[] = {{Key::left, {-1, 0}}, {Key::right, {1, 0}}, {Key::up, {0, -1}}, {Key::down, {0, 1}}};

void collect(Container& container, std::vector<Button*>& buttons) {
  for (DisplayObject* child : container.children()) {
    if (!child->visible || !child->touchable) continue;
    if (auto* button = dynamic_cast<Button*>(child))
      buttons.push_back(button);
    else if (auto* inner = dynamic_cast<Container*>(child))
      collect(*inner, buttons);
  }
}

std::vector<Button*> buttonsIn(Container& area) {
  std::vector<Button*> buttons;
  collect(area, buttons);
  return buttons;
}

Rectangle placeOf(const Button& button) { return button.bounds(button.globalMatrix()); }
Point middleOf(const Rectangle& box) { return {box.x + box.width / 2, box.y + box.height / 2}; }

// The button that costs least; none if all cost infinitely much.
Button* cheapest(const std::vector<Button*>& buttons, const std::function<double(const Rectangle&)>& cost) {
  const auto costOf = [&](const Button* button) { return cost(placeOf(*button)); };
  const auto best = std::ranges::min_element(buttons, {}, costOf);
  return best == buttons.end() || std::isinf(costOf(*best)) ? nullptr : *best;
}
}  // namespace

KeyFocus::KeyFocus(Container& area) : area(&area) {
  touchable = visible = false;
  for (int i = 0; i < 4; ++i) {
    marks_[i].picture = "focus_corner"_hud;
    marks_[i].scaleX = i % 2 ? -1 : 1, marks_[i].scaleY = i / 2 ? -1 : 1;
    addChild(marks_[i]);
  }
  Stage& stage = Stage::instance();
  events_ = {stage.keyPressed.listen([this](KeyEvent& key) { keyPressed(key.code); }),
             stage.keyReleased.listen([this](KeyEvent& key) { keyReleased(key.code); }),
             stage.touched.listen([this](const Touch&) { isInUse_ = false; }),
             stage.frame.listen([this] { placeMarks(); })};
}

bool KeyFocus::presses(int code) { return code == Key::enter || code == Key::space; }

void KeyFocus::select(Button& button) {
  selected_ = &button;
  place_ = placeOf(button);
}

Button* KeyFocus::selected() {
  const std::vector<Button*> buttons = buttonsIn(*area);
  if (std::ranges::find(buttons, selected_) == buttons.end())
    selected_ = cheapest(buttons, [from = middleOf(place_)](const Rectangle& to) {
      return std::hypot(middleOf(to).x - from.x, middleOf(to).y - from.y);
    });
  if (selected_) select(*selected_);
  return selected_;
}

void KeyFocus::keyPressed(int code) {
  if (!isActive || held_ || !selected()) return;
  for (const auto& arrow : kArrows)
    if (arrow.code == code) step(arrow.direction);
  if (!presses(code) || waitsForArrow) return;
  isInUse_ = true;
  held_ = selected_;
  held_->setDown(true);
}

// Like a finger, a key triggers as it lifts. So the key that has opened a panel presses nothing on it.
void KeyFocus::keyReleased(int code) {
  if (!presses(code) || !held_) return;
  Button& button = *std::exchange(held_, nullptr);
  button.setDown(false);
  if (isActive && &button == selected() && button.enabled) button.triggered.send(button);
}

void KeyFocus::step(Point direction) {
  isInUse_ = true;
  if (std::exchange(waitsForArrow, false)) return SoundSystem::PlaySound("blip");
  // Seen through this, the arrow points to the right.
  const Matrix turn{direction.x, direction.y, direction.y, direction.x};
  Button* next = cheapest(buttonsIn(*area), [&, from = turn * place_](const Rectangle& place) -> double {
    const Rectangle to = turn * place;
    if (middleOf(to).x <= (to.intersects(from) ? middleOf(from).x : from.right())) return INFINITY;
    const double sideways = std::max(0.0, -from.intersection(to).height);
    return std::abs(to.x - from.right()) + kSidewaysCost * sideways +
           std::abs(middleOf(to).y - middleOf(from).y) / kSidewaysCost;
  });
  if (!next) return;
  select(*next);
  SoundSystem::PlaySound("blip");
  moved.send(*next);
}

void KeyFocus::placeMarks() {
  visible = isActive && isInUse_ && selected();
  if (!visible) return;
  area->addChild(*this);
  const Rectangle box = area->globalMatrix().inverse() * place_;
  const int distance = kMarkDistance + ++frames_ / kBreathFrames % 2;
  for (Image& mark : marks_)
    mark.moveTo(rounded(mark.scaleX > 0 ? box.x - distance : box.right() + distance),
                rounded(mark.scaleY > 0 ? box.y - distance : box.bottom() + distance));
}
