#pragma once

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>

// An empty folder of this test's own, gone when the test is over.
struct TemporaryFolder {
  const std::filesystem::path path =
      std::filesystem::path(testing::TempDir()) / ("tindera2-test-" + std::to_string(getpid()));

  TemporaryFolder() { std::filesystem::create_directories(path); }
  ~TemporaryFolder() { std::filesystem::remove_all(path); }
  operator std::filesystem::path() const { return path; }
};
