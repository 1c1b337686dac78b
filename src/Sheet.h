#pragma once

// The atlases: what moves in rooms; the interface and the map; the intro; the room backgrounds.
enum class Sheet { sprites, hud, intro, intro2, background };
constexpr const char* kSheetNames[] = {"SpriteSheet", "HudSpriteSheet", "IntroSpriteSheet",
                                       "Intro2SpriteSheet", "Group1Sheet"};
