/*
 * Checks which links are let through and that they reach the system's opener unchanged. In stepped
 * mode a link is only announced by the signal Links::asked; otherwise the program xdg-open is
 * started, which the second test replaces with a script of its own.
 */
#include "platform/Links.h"

#include <gtest/gtest.h>

#include <cstdlib>
#include <fstream>
#include <thread>

#include "platform/Runtime.h"
#include "support/TemporaryFolder.h"

TEST(Links, OpensWebPagesAndMailOnly) {
  Runtime::start({.stepped = true});
  std::string asked;
  const auto note = Links::asked.listen([&](const std::string& link) { asked += link + "\n"; });
  for (const char* link : {"https://store.example/game?id=1&b=%20", "HTTP://store.example",
                           "file:///etc/passwd", "mailto:a@b.example", "javascript:alert(1)", "https", "",
                           "https://a b", "https://a\nb", "--help", " https://store.example"})
    Links::open(link);
  Links::open("https://" + std::string(5000, 'a'));
  Links::writeMail("us@games.example", "Feedback: ver 1.0, rate 3&body=x\r\nBcc: y");
  // Only two of the addresses pass, with the scheme in either case. In the subject all but letters
  // and digits is escaped, so its "&body" and line break can't add fields to the mail.
  EXPECT_EQ(
      asked,
      "https://store.example/game?id=1&b=%20\n"
      "HTTP://store.example\n"
      "mailto:us@games.example?subject=Feedback%3A%20ver%201%2E0%2C%20rate%203%26body%3Dx%0D%0ABcc%3A%20y\n");
}

// A stand-in for the system's opener notes what it is given.
TEST(Links, ReachTheSystemWithoutAShell) {
  const TemporaryFolder folder;
  std::ofstream(folder.path / "xdg-open")
      << "#!/bin/sh\ncd \"$(dirname \"$0\")\"\nprintf %s \"$*\" > new\nmv new given\n";
  std::filesystem::permissions(folder.path / "xdg-open", std::filesystem::perms::owner_all);
  // The folder comes first in PATH, so the script is found before a real xdg-open.
  setenv("PATH", (folder.path.string() + ":" + std::getenv("PATH")).c_str(), 1);

  Runtime::start({});
  const std::string link = "https://store.example/$(id)`id`;id&'\"*";
  Links::open(link);
  for (int i = 0; i < 3000 && !std::filesystem::exists(folder.path / "given"); ++i)
    std::this_thread::sleep_for(std::chrono::milliseconds(10));
  std::string given;
  std::getline(std::ifstream(folder.path / "given"), given);
  EXPECT_EQ(given, link);
}
