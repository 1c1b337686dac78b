#pragma once

#include "levels/cameras/ScreenCamera.h"

// The camera of every room: a behaviour for each axis moves the view, which then stays within the room and
// shakes.
class GameCamera : public ScreenCamera {
 public:
  explicit GameCamera(Level& level);

  std::shared_ptr<CameraBehaviour> horBehaviour, verBehaviour;

  void update() override;
  void shake(double power = 6, bool keepCounter = false, int quakeTime = 2) override;
  void horShake(double power = 6, double friction = 0.85, double sinIncrease = 0.5) override;
  void lockCameraDebug(double x = 0, double y = 0) override;
  void changeHorBehaviour(std::shared_ptr<CameraBehaviour> behaviour) override;
  void changeVerBehaviour(std::shared_ptr<CameraBehaviour> behaviour) override;

 protected:
  void updateBehaviours();
  void boundariesCheck();

 private:
  void change(std::shared_ptr<CameraBehaviour>& current, std::shared_ptr<CameraBehaviour> next);
  void lean();
  void shakeRandomly();
  void swing();
  void endShake();

  bool lock_camera = false;
  double x_lock = 0, y_lock = 0;
};
