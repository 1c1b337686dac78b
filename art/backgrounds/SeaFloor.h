#pragma once

#include "backgrounds/Backdrop.h"

// What landscapes at the sea share.
inline const Backdrop::Legend kSeaLegend = {{"BackgroundPalmtree", "PpqsViQRBJTwd"},
                                            {"SeaBackground", "UArfmnkWhDHESCLOYGZXKI.Nb"}};

// All that is seen below the surface, which lies up to 24 pixels under the ground line.
inline const Backdrop::Rows kSeaFloor = {{0, -664, "U"},
                                         Backdrop::downwards(0, -1176, "A", 512),
                                         {0, -150, "............W......................................"},
                                         {0, -128, "f"},
                                         {0, -88, "....h................h<..........."},
                                         {1, -214, "m"},
                                         {1, -214, "r.................r......."},
                                         {2, -330, "n"},
                                         Backdrop::downwards(2, -470, "k", 150)};
