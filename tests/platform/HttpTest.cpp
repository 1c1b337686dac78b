/*
 * Downloads texts from a small local server and pictures from a function that takes the network's
 * place. An answer goes into the Mailbox and reaches the callback only when Mailbox::deliver runs,
 * so the tests check that nothing was heard before. The object returned by getText or getPicture
 * keeps the request alive; letting go of it ends the request, even if its answer has already
 * arrived.
 */
#include "platform/Http.h"

#include <gtest/gtest.h>

#include <thread>

#include "platform/Mailbox.h"
#include "platform/Runtime.h"
#include "support/Server.h"

namespace {
std::string redirection(const std::string& place) {
  return "HTTP/1.0 302 Found\r\nLocation: " + place + "\r\n\r\n";
}

// Asks again every 5 ms for up to 2000 × 5 ms = 10 s, then once more for the result. The condition
// may do work of its own, as in get(), where it delivers the mail.
bool wait(const std::function<bool()>& done) {
  for (int i = 0; i < 2000 && !done(); ++i) std::this_thread::sleep_for(std::chrono::milliseconds(5));
  return done();
}

std::string get(const std::string& url) {
  // Two layers of optional: the outer one is empty until the callback has run, the inner one is
  // empty if the download failed.
  std::optional<Http::Text> answer;
  const auto download = Http::getText(url, [&](const Http::Text& text) { answer = text; });
  EXPECT_FALSE(answer) << "the answer comes between frames";
  EXPECT_TRUE(wait([&] { return Mailbox::deliver(), answer.has_value(); }));
  return answer->value_or("failed");
}

TEST(Http, GetsTextOverTheWebOnlyAndWithinItsLimits) {
  Runtime::start({});
  // One page for each limit: "round" leads back to itself, "file" leads away from the web, "large"
  // has 300,000 letters, and "short" promises 100 bytes but sends 7.
  Server server({{"feed", Server::page("good")},
                 {"moved", redirection("/feed")},
                 {"round", redirection("/round")},
                 {"file", redirection("file:///etc/passwd")},
                 {"gone", "HTTP/1.0 404 Not Found\r\n\r\nno feed"},
                 {"large", Server::page(std::string(300'000, 'x'))},
                 {"short", "HTTP/1.0 200 OK\r\nContent-Length: 100\r\n\r\ncut off"}});
  EXPECT_EQ(get(server.url + "feed"), "good");
  EXPECT_EQ(get(server.url + "moved"), "good");
  for (const char* bad : {"round", "file", "gone", "large", "short"})
    EXPECT_EQ(get(server.url + bad), "failed") << bad;
  for (const char* bad : {"file:///etc/hostname", "ftp://127.0.0.1/x", "", "http://127.0.0.1:1/"})
    EXPECT_EQ(get(bad), "failed") << bad;
}

TEST(Http, EndsWithWhoeverAsked) {
  Runtime::start({});
  Server server({{"feed", Server::page("good")}});
  bool answered = false;
  const auto answer = [&](const Http::Text&) { answered = true; };
  auto silent = Http::getText(server.url + "silence", answer);
  // Without this wait the request might be dropped before it had reached the server, and the test
  // would prove nothing.
  ASSERT_TRUE(wait([&] { return server.asked == 1; }));
  silent.reset();  // does not wait for the server
  auto late = Http::getText(server.url + "feed", answer);
  ASSERT_TRUE(wait([&] { return server.asked == 2; }));
  std::this_thread::sleep_for(
      std::chrono::milliseconds(50));  // the answer is here, but has not been delivered
  // The handle goes before the mail is delivered, so the delivery must notice that nobody is
  // waiting any more.
  late.reset();
  Mailbox::deliver();
  EXPECT_FALSE(answered);
}

// 2 × 1 pixels as a PNG.
constexpr unsigned char kPicture[] = {0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A, 0x1A, 0x0A, 0x00, 0x00, 0x00, 0x0D,
                                      0x49, 0x48, 0x44, 0x52, 0x00, 0x00, 0x00, 0x02, 0x00, 0x00, 0x00, 0x01,
                                      0x08, 0x02, 0x00, 0x00, 0x00, 0x7B, 0x40, 0xE8, 0xDD, 0x00, 0x00, 0x00,
                                      0x0D, 0x49, 0x44, 0x41, 0x54, 0x78, 0xDA, 0x63, 0xF8, 0xCF, 0x00, 0x04,
                                      0xFF, 0x01, 0x07, 0x00, 0x01, 0xFF, 0x3D, 0x7D, 0x8C, 0x49, 0x00, 0x00,
                                      0x00, 0x00, 0x49, 0x45, 0x4E, 0x44, 0xAE, 0x42, 0x60, 0x82};

TEST(Http, PicturesAreDecoded) {
  Runtime::start({.stepped = true});
  const std::string png(std::begin(kPicture), std::end(kPicture));
  // Answers at once and without a server, but the callback still has to wait for the mailbox.
  // "torn" is the same PNG cut after 45 bytes.
  Http::steppedNetwork = [&](const std::string& url) -> Http::Text {
    if (url == "banner") return png;
    if (url == "torn") return png.substr(0, 45);
    if (url == "page") return "<html>";
    return std::nullopt;
  };
  for (const std::string url : {"banner", "torn", "page", "nowhere"}) {
    std::string answer;
    const auto download = Http::getPicture(url, [&](const Http::Picture& picture) {
      answer = picture ? std::to_string(picture->width) + "x" + std::to_string(picture->height) : "none";
    });
    EXPECT_EQ(answer, "");
    Mailbox::deliver();
    EXPECT_EQ(answer, url == "banner" ? "2x1" : "none") << url;
  }
}
}  // namespace
