#pragma once

#include <string_view>

// Where the game tells how it is used. Nobody listens: this game collects nothing about its players.
struct AnalyticsManager {
  static void TrackScreenView(std::string_view) {}
  static void TrackEvent(std::string_view /*category*/, std::string_view /*action*/, int /*value*/) {}
  static void SubmitAnalytics(std::string_view) {}
};
