/*
 * Turns drags of a knob into one of three notches. A new notch goes into the slot's variable and
 * the live ratio, and showPosition() moves the knob and retimes the film to match. The choice
 * counts at once, but only exit() asks for it to be saved.
 */
#include "interfaces/panels/SensitivityPanel.h"

#include "SoundSystem.h"
#include "game_utils/SaveManager.h"

namespace {
constexpr int kNotchesApart = 28;

// POSITION is the index here, so the rows have to stay in the order low, normal, high.
constexpr struct {
  double ratio;
  double seconds[6];  // of the film's frames
} kPositions[] = {{Utils::DOUBLE_TAP_RATIO_LOW, {1, 0.2, 0.2, 0.1, 0.2, 0.2}},
                  {Utils::DOUBLE_TAP_RATIO_NORMAL, {1, 0.1, 0.1, 0.05, 0.1, 0.1}},
                  {Utils::DOUBLE_TAP_RATIO_HIGH, {0.5, 0.05, 0.05, 0.025, 0.05, 0.05}}};

double& setting() { return Utils::Slot.gameVariables[GameSlot::VARIABLE_DOUBLE_TAP]; }
}  // namespace

// The stored number becomes an index, so it is held between 0 and 2: a 7 would give 2.
SensitivityPanel::SensitivityPanel()
    : POSITION(std::clamp(setting(), 0.0, 2.0)),
      touches_(knob.touched.listen([this](const Touch& touch) { onTouch(touch); })) {
  for (DisplayObject* part : std::initializer_list<DisplayObject*>{&bar, &demo, &knob}) {
    part->pivotX = int(part->width() / 2), part->pivotY = int(part->height() / 2);
    part->touchable = part == &knob;
    addChild(*part);
  }
  demo.x = bar.width() + 24;
  knob.liftsOutside = false;
  showPosition();
}

void SensitivityPanel::onTouch(const Touch& touch) {
  if (touch.phase != TouchPhase::moved) return;
  const double place = globalToLocal(touch.position).x;
  // The borders lie halfway between notches, at -14 and 14: -20 gives 0, 5 gives 1 and 15 gives 2.
  // Exactly 14 still belongs to the middle.
  const int position = place < -kNotchesApart / 2 ? 0 : place > kNotchesApart / 2 ? 2 : 1;
  if (position == POSITION) return;
  SoundSystem::PlaySound("select");
  setting() = POSITION = position;
  Utils::DOUBLE_TAP_RATIO = kPositions[position].ratio;
  showPosition();
}

void SensitivityPanel::showPosition() {
  knob.x = (POSITION - 1) * kNotchesApart;
  for (int frame = 0; const double seconds : kPositions[POSITION].seconds)
    demo.gfxHandleClip().setFrameDuration(frame++, seconds);
}

void SensitivityPanel::exit() { SaveManager::SaveGameVariables(); }
