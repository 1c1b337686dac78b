#pragma once

#include "sprites/GameSprite.h"

class Entity;
class ScreenCamera;

struct StunStarsSprite : GameSprite {
  StunStarsSprite();
};

// Stuns an entity for a while and lets stars turn above its head. They blink at the end.
class StunHandler {
 public:
  explicit StunHandler(Entity& entity);

  bool IS_STUNNED = false;
  int stun_counter_1 = 0;                     // updates since the stun began
  int stun_counter_2 = 0;                     // of the blinking
  int stun_x_offset = 1, stun_y_offset = -8;  // of the stars, from the middle of the entity's head
  double frame_counter = 0, frame_speed = 0.2;
  StunStarsSprite sprite;

  void stun();
  void unstun();
  void takeOver(StunHandler& other);  // goes on where the other one was, which is free then
  void update();
  void updateScreenPosition(const ScreenCamera& camera);
  // From now on the stars follow the hero's falling picture.
  void updateGameOver(const DisplayObject& gameOverSprite, double y);
  void destroy() { sprite.destroy(); }

 private:
  static constexpr int STUN_TIME_CAT = 210, STUN_TIME_VEHICLE = 360;

  void updateFrames();
  void createBandAidParticleSprite();

  Entity& entity_;
  bool UPDATE_GAME_OVER_FLAG = false;
  bool BAND_AID_JUST_ONCE = false;
};
