#pragma once

// How far the story has come: places in GameSlot::gameProgression. As a rule 0 until a scene has been seen to
// its end, and then 1.
namespace Story {
enum Flag : int {
  opening = 0,
  crashSite = 1,
  escape = 2,  // from the flying ship
  fallFromTree = 3,
  catButton = 4,
  mayorsKey = 5,
  generalsMeeting = 6,
  moon = 7,
  boss1Met = 8,
  shinjiMet = 9,
  bigFin = 10,
  fishAttack = 11,   // the cats have woken up on the rock, and the water cat stays
  distantShip = 12,  // the cruise ship, seen from the shore
  boss1Defeated = 13,
  townQuest = 14,  // a TownQuest
  boss2 = 15,      // 1: his dragon is seen, 2: the fight has begun, 3: he is beaten
  kuroMet = 16,    // the dark cat has run off with the coins
  kurosCave = 17,
  ramalTown = 18,  // the cats have come ashore there
  laalsFarewell = 19,
  trainTrip = 20,
  trainAttacked = 21,  // by the dragon
  shop = 22,
  tavernReached = 23,
  tavernLeft = 24,
  bigCatLeft = 25,     // the team, and went into the mine
  generalInMine = 26,  // the blue general has struck him down
  bigCatSorry = 27,
  boss3Met = 28,
  escapedOnDragon = 29,  // the end of the story
  baburoWoken = 30,
  guestWoken = 31,    // in the tavern
  lostKittens = 32,   // 1: Shinji has told of them, 2: Amy has asked for help
  kittensFound = 33,  // a bit for each
};

enum TownQuest : int { laalUnknown, laalMet, keyGiven, spiritSeen };

int get(Flag flag);
void set(Flag flag, int value = 1);  // and saves it
}  // namespace Story
