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
  struct Snoring {  // sleep
    double phase = 0, sooner = 0, toLeft = 0;
  };
  static void question(Particle& p);
  static void worry(Particle& p);
  static void glimpse(Particle& p);
  static void sleep(Particle& p);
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
  struct HurtStar {
    double flies = 0, waits = 0;  // updates
  };
  struct After {  // sparkle blinks, scrap when it has bounced too; blast and impact start
    double updates = 0;
  };
  struct Smoke {
    enum { lies, rises, flies };
    double phase = 0, sooner = 0, way = lies;
  };
  struct Charge {  // where it flies, and how fast at first
    double x = 0, y = 0, speed = 0;
  };
  static void knockOut(Particle& p);
  static void bigKnockOut(Particle& p);
  static void hurtStar(Particle& p);
  static void sparkle(Particle& p);
  static void blast(Particle& p);
  static void impact(Particle& p);
  static void pop(Particle& p);
  static void smoke(Particle& p);
  static void charge(Particle& p);
  static void bigCharge(Particle& p);  // to the cannon of its entity

  // What flies and falls.
  struct Surface {  // that ends it: spark, mud, mudBubble
    double y = 0;
  };
  static void scrap(Particle& p);
  static void wreck(Particle& p);  // falls out of the view
  static void bone(Particle& p);
  static void glass(Particle& p);
  static void egg(Particle& p);
  static void spark(Particle& p);  // without a surface the ground ends it
  static void dirt(Particle& p);
  static void mud(Particle& p);
  static void grain(Particle& p);
  static void snowball(Particle& p);
  static void drop(Particle& p);
  static void dew(Particle& p);

  // What drifts.
  struct Mote {  // how it bobs
    double speed = 0, width = 0, phase = 0;
  };
  struct Sway {  // snowflake, vapor, spirit
    double phase = 0, width = 0;
  };
  template <int updates>
  static void mote(Particle& p) {
    bob(p);
    p.blinkOut(updates);
  }
  static void snowflake(Particle& p);

  struct Weather {
    double phase = 0, hurry = 0, gusts = 0;  // gusts: their phase
  };
  static void citySnow(Particle& p);
  static void frozenSnow(Particle& p);
  static void stormSnow(Particle& p);
  static void leaf(Particle& p);
  static void pollen(Particle& p);
  static void sand(Particle& p);

  // Outside of rooms.
  struct Ember {
    double phase = 0, replays = 0;
  };
  static void introPollen(Particle& p);
  static void introDust(Particle& p);
  static void introEmber(Particle& p);  // a pale one is far away

  // Smoke and steam.
  struct Column {  // thickSmoke, chimney; it swings wider and wider, and blinks when its life is over
    double phase = 0, width = 0, life = 0, rise = 0;
  };
  struct SlowSmoke {
    double phase = 0, life = 0;
  };
  struct DirtyDust {
    double phase = 0, sinks = 0;
  };
  // Each puff sways by itself and lasts a short or a long time; half of them keep their first look.
  static void vary(Particle& puff);
  static void thickSmoke(Particle& p);  // it lives for 60 updates less
  static void chimney(Particle& p);     // xVel carries it to the left
  static void slowSmoke(Particle& p);
  static void dirtyDust(Particle& p);
  static void vapor(Particle& p);
  static void steam(Particle& p);
  static void smallSteam(Particle& p);
  static void spirit(Particle& p);

  // In liquids and currents, and behind the room.
  struct Bubble {  // and fallingRock; it is seen after some updates
    double phase = 0, waits = 0, speed = 1;
  };
  struct Current {  // where it ends; `upright` is below 0 or 0
    double end = 0, upright = 0;
  };
  static void lavaBubble(Particle& p);
  static void mudBubble(Particle& p);
  static void bubble(Particle& p);
  static void geyserBubble(Particle& p);  // its collision says where it ends
  static void current(Particle& p);
  static void fallingRock(Particle& p);

 private:
  static void bob(Particle& p);
};
