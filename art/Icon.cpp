#include "Icon.h"

#include "hud/Portraits.h"

Canvas icon() { return portrait(kAlex, Mood::keen).scaled(4); }
