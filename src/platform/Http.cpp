/*
 * Downloads a text or a picture on a thread of its own and hands the result to the mailbox. Both
 * requests go through ask, which starts the thread, and download, which gives the whole body or
 * nothing. What the caller gets back owns the thread: letting go of it asks the download to stop
 * and drops an answer that still waits.
 */
#include "platform/Http.h"

#include <curl/curl.h>

#include <thread>

#include "platform/Mailbox.h"
#include "platform/Runtime.h"

namespace {
constexpr size_t kLargestText = 256 << 10, kLargestPicture = 4 << 20;  // bytes
constexpr long kSecondsToConnect = 10, kSeconds = 30;
constexpr long kRedirections = 5;

struct Body {
  std::string bytes;
  size_t largest;

  static size_t append(const char* data, size_t, size_t size, Body* body) {
    // Curl takes a count other than the one it passed as an error, so an oversized body fails as a
    // whole.
    if (body->bytes.size() + size > body->largest) return 0;  // ends the download
    body->bytes.append(data, size);
    return size;
  }
};

Http::Text download(const std::string& url, size_t largest, const std::stop_token& stop) {
  Body body{{}, largest};
  CURL* request = curl_easy_init();
  curl_easy_setopt(request, CURLOPT_URL, url.c_str());
  curl_easy_setopt(request, CURLOPT_PROTOCOLS_STR, "http,https");
  curl_easy_setopt(request, CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
  curl_easy_setopt(request, CURLOPT_FOLLOWLOCATION, 1L);
  curl_easy_setopt(request, CURLOPT_MAXREDIRS, kRedirections);
  // An answer of 400 or above counts as failed, so its error page is not taken for the text.
  curl_easy_setopt(request, CURLOPT_FAILONERROR, 1L);
  curl_easy_setopt(request, CURLOPT_CONNECTTIMEOUT, kSecondsToConnect);
  curl_easy_setopt(request, CURLOPT_TIMEOUT, kSeconds);
  curl_easy_setopt(request, CURLOPT_NOSIGNAL, 1L);
  curl_easy_setopt(request, CURLOPT_QUICK_EXIT, 1L);  // who cancels does not wait for a name server
  curl_easy_setopt(request, CURLOPT_WRITEFUNCTION, Body::append);
  curl_easy_setopt(request, CURLOPT_WRITEDATA, &body);

  CURLM* transfer = curl_multi_init();
  curl_multi_add_handle(transfer, request);
  {
    // Cuts the waiting below short. Its scope ends before the cleanup, as no wakeup may reach a
    // transfer that is gone.
    const std::stop_callback wake(stop, [&] { curl_multi_wakeup(transfer); });
    int running = 1;
    while (running && !stop.stop_requested() && curl_multi_perform(transfer, &running) == CURLM_OK)
      if (running) curl_multi_poll(transfer, nullptr, 0, 1000, nullptr);
  }
  int left;
  // A transfer that was stopped on its way has left no message, so it counts as failed.
  const CURLMsg* message = curl_multi_info_read(transfer, &left);
  const bool good = message && message->data.result == CURLE_OK;
  curl_multi_remove_handle(transfer, request);
  curl_easy_cleanup(request);
  curl_multi_cleanup(transfer);
  return good ? Http::Text(std::move(body.bytes)) : std::nullopt;
}

// `read` turns what came into the call that answers.
using Reader = std::function<std::function<void()>(const Http::Text&)>;

Subscription ask(const std::string& url, size_t largest, const Reader& read) {
  static const CURLcode ready = curl_global_init(CURL_GLOBAL_DEFAULT);
  (void)ready;
  const auto thread = std::make_shared<std::jthread>();
  // Weak, because a thread that held itself would never be let go.
  const auto post = [alive = std::weak_ptr(thread), read](const Http::Text& text) {
    // For a download this runs read on its thread, so that a picture is decoded there and only the
    // answer waits.
    Mailbox::post([alive, answer = read(text)] {
      if (const auto kept = alive.lock()) answer();
    });
  };
  if (Runtime::stepped())
    post(Http::steppedNetwork ? Http::steppedNetwork(url) : std::nullopt);
  else
    *thread = std::jthread([=](const std::stop_token& stop) { post(download(url, largest, stop)); });
  return thread;
}
}  // namespace

Subscription Http::getText(const std::string& url, std::function<void(const Text&)> answer) {
  return ask(url, kLargestText, [answer](const Text& text) { return [=] { answer(text); }; });
}

Subscription Http::getPicture(const std::string& url, std::function<void(const Picture&)> answer) {
  return ask(url, kLargestPicture, [answer](const Text& text) {
    return [answer, picture = text ? Texture::decode(*text) : nullptr] { answer(picture); };
  });
}
