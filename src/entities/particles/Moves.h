#pragma once

#include "entities/particles/Particle.h"

// What particles do after each step of their flight. The kinds are listed in
// sprites/particles/ParticleSprites.h.
struct Moves {
  static void playOut(Particle& p) { p.playOut(); }
  template <int updates, int period = 3, int changes = 7>
  static void blinkOut(Particle& p) {
    p.blinkOut(updates, period, changes);
  }

  // Signs.
  static void question(Particle& p);
  static void worry(Particle& p);
  static void glimpse(Particle& p);
  static void sleep(Particle& p);  // foo3: to the left when it is not 0
  static void icon(Particle& p);
  static void sign(Particle& p);
  static void reward(Particle& p);
  static void afterImage(Particle& p);

  // Pictures of other things. Their sprites say how they move: particleMoves = Moves::wreck
  static void usedItem(Particle& p);
  static void givenCoin(Particle& p);
  static void thrownMonkey(Particle& p);
  static void thrownGeneral(Particle& p);  // rises with its tween; a counter2 below 0 holds it there

  // Hits, lights and puffs.
  static void knockOut(Particle& p);
  static void bigKnockOut(Particle& p);
  static void hurtStar(Particle& p);  // foo1: updates of flight, foo2: updates until then
  static void sparkle(Particle& p);   // foo1: updates until it blinks
  static void blast(Particle& p);     // foo1: updates until it starts; 0 for at once
  static void impact(Particle& p);    // the same
  static void pop(Particle& p);
  static void smoke(Particle& p);      // foo3: 0 lies on the ground, 1 rises, 2 flies
  static void charge(Particle& p);     // foo1, foo2: where it flies, foo3: its first speed
  static void bigCharge(Particle& p);  // foo3: its first speed to the cannon of its entity

  // What flies and falls.
  static void scrap(Particle& p);  // foo1: updates until it blinks, after it has bounced
  static void wreck(Particle& p);  // falls out of the view
  static void bone(Particle& p);
  static void glass(Particle& p);
  static void egg(Particle& p);
  static void spark(Particle& p);  // foo1: the surface that ends it; 0 for the ground
  static void dirt(Particle& p);
  static void mud(Particle& p);  // foo1: the surface that ends it
  static void grain(Particle& p);
  static void snowball(Particle& p);
  static void drop(Particle& p);
  static void dew(Particle& p);

  // What drifts. foo1: how fast it bobs, foo2: how far in the end, foo3: where it begins
  template <int updates>
  static void mote(Particle& p) {
    bob(p);
    p.blinkOut(updates);
  }
  static void snowflake(Particle& p);  // foo1: phase, foo2: how far it sways

  // Weather. foo1, foo3: phases, foo2: how fast it is
  static void citySnow(Particle& p);
  static void frozenSnow(Particle& p);
  static void stormSnow(Particle& p);
  static void leaf(Particle& p);
  static void pollen(Particle& p);
  static void sand(Particle& p);

  // Outside of rooms.
  static void introPollen(Particle& p);
  static void introDust(Particle& p);
  static void introEmber(Particle& p);  // a pale one is far away

  // Smoke and steam. foo1: phase of its sway
  static void thickSmoke(Particle& p);  // foo3: updates until 60 before it blinks, foo4: how fast it rises
  static void chimney(Particle& p);     // foo3: updates until it blinks; xVel carries it to the left
  static void slowSmoke(Particle& p);   // foo2: updates until it blinks
  static void dirtyDust(Particle& p);   // foo2: how fast it sinks
  static void vapor(Particle& p);
  static void steam(Particle& p);
  static void smallSteam(Particle& p);
  static void spirit(Particle& p);

  // In liquids and currents, and behind the room.
  static void lavaBubble(Particle& p);
  static void mudBubble(Particle& p);  // foo1: the surface
  // foo1: phase, foo2: updates until it is seen, foo3: a factor on its speed
  static void bubble(Particle& p);
  static void geyserBubble(Particle& p);  // its collision says where it ends
  static void current(Particle& p);       // foo1: the current's end, foo2: below 0 for an upright one
  static void fallingRock(Particle& p);   // foo2: updates until it is seen, foo3: added to its speed

 private:
  static void bob(Particle& p);
};
