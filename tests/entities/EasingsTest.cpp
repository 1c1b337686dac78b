#include "entities/Easings.h"

#include <gtest/gtest.h>

#include <cmath>

namespace {
// Each equation over 2 seconds from 10 by 4: its value after 0.5, 1 and 1.5 seconds.
const struct {
  const char* name;
  Easing easing;
  double quarter, half, threeQuarters;
} equations[] = {
    {"linear", Easings::linear, 11, 12, 13},
    {"in sine", Easings::easeInSine, 10.304482, 11.171573, 12.469266},
    {"out sine", Easings::easeOutSine, 11.530734, 12.828427, 13.695518},
    {"in-out sine", Easings::easeInOutSine, 10.585786, 12, 13.414214},
    {"in quad", Easings::easeInQuad, 10.25, 11, 12.25},
    {"out quad", Easings::easeOutQuad, 11.75, 13, 13.75},
    {"in-out quad", Easings::easeInOutQuad, 10.5, 12, 13.5},
    {"in cubic", Easings::easeInCubic, 10.0625, 10.5, 11.6875},
    {"out cubic", Easings::easeOutCubic, 12.3125, 13.5, 13.9375},
    {"in-out quart", Easings::easeInOutQuart, 10.125, 12, 13.875},
    {"out quint", Easings::easeOutQuint, 13.050781, 13.875, 13.996094},
    {"in expo", Easings::easeInExpo, 10.022097, 10.125, 10.707107},
    {"out expo", Easings::easeOutExpo, 13.292893, 13.875, 13.977903},
    {"in-out expo", Easings::easeInOutExpo, 10.0625, 12, 13.9375},
    {"in circular", Easings::easeInCircular, 10.127017, 10.535898, 11.354249},
    {"out circular", Easings::easeOutCircular, 12.645751, 13.464102, 13.872983},
    {"in back", Easings::easeInBack, 9.743454, 9.649210, 10.730361},
    {"out back", Easings::easeOutBack, 13.269639, 14.350790, 14.256546},
    {"in-out back", Easings::easeInOutBack, 9.601273, 12, 14.398727},
    {"out bounce", Easings::easeOutBounce, 11.890625, 13.0625, 13.890625},
    {"in bounce", Easings::easeInBounce, 10.109375, 10.9375, 12.109375},
    {"in-out bounce", Easings::easeInOutBounce, 10.46875, 12, 13.53125},
    {"in elastic", Easings::easeInElastic, 9.977903, 9.9375, 10.353553},
    {"out elastic", Easings::easeOutElastic, 13.646447, 14.0625, 14.022097},
    {"in-out elastic", Easings::easeInOutElastic, 10.047878, 12, 13.952122},
};
}  // namespace

TEST(EasingsTest, FollowTheirCurves) {
  for (const auto& [name, easing, quarter, half, threeQuarters] : equations) {
    SCOPED_TRACE(name);
    EXPECT_NEAR(easing(0, 10, 4, 2), 10, 1e-12);
    EXPECT_NEAR(easing(0.5, 10, 4, 2), quarter, 1e-6);
    EXPECT_NEAR(easing(1, 10, 4, 2), half, 1e-6);
    EXPECT_NEAR(easing(1.5, 10, 4, 2), threeQuarters, 1e-6);
    EXPECT_NEAR(easing(2, 10, 4, 2), 14, 1e-12);
  }
  EXPECT_EQ(Easings::easeOutExpo(0.7, 1, -1, 0.7), 0) << "friction ends at nothing";
  EXPECT_NEAR(Easings::easeOutBack(1, 0, 1, 2, 10), 2.125, 1e-9);
  EXPECT_NEAR(Easings::easeOutElastic(0.5, 10, 4, 2, 6, 1.1), 14.901193, 1e-6);

  double time = 0;
  for (int frame = 0; frame < 60; ++frame) time += 1.0 / 60;
  EXPECT_GT(time, 1);
  EXPECT_NEAR(Easings::easeInCircular(time, 0, 1, 1), 1, 1e-6);
}
