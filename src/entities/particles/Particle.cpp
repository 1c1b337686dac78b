#include "entities/particles/Particle.h"

void Particle::setEntity(Entity& followed) {
  entity = &followed;
  xPos = yPos = 0;
}

void Particle::blink(int period, int changes) {
  if (++counter2 < period) return;
  counter2 = 0;
  sprite->visible = !sprite->visible;
  if (++counter3 == changes) dead = true;
}
