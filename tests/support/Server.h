#pragma once

#include <arpa/inet.h>
#include <sys/socket.h>
#include <unistd.h>

#include <atomic>
#include <map>
#include <string>
#include <thread>

// A web server on the loopback address. It gives its pages to whoever asks, one after another. A page is a
// whole answer, with its head.
class Server {
 public:
  explicit Server(std::map<std::string, std::string> pages) : pages_(std::move(pages)) {
    sockaddr_in address{.sin_family = AF_INET, .sin_addr = {htonl(INADDR_LOOPBACK)}};
    socklen_t size = sizeof address;
    bind(socket_, reinterpret_cast<sockaddr*>(&address), size);
    listen(socket_, 8);
    getsockname(socket_, reinterpret_cast<sockaddr*>(&address), &size);
    url = "http://127.0.0.1:" + std::to_string(ntohs(address.sin_port)) + "/";
    thread_ = std::thread([this] { serve(); });
  }
  ~Server() {
    shutdown(socket_, SHUT_RDWR);
    thread_.join();
    close(socket_);
  }

  static std::string page(const std::string& body) { return "HTTP/1.0 200 OK\r\n\r\n" + body; }

  std::string url;
  std::atomic<int> asked = 0;

 private:
  void serve() {
    for (int guest; (guest = accept(socket_, nullptr, nullptr)) >= 0; close(guest)) {
      char request[4096] = "";
      if (recv(guest, request, sizeof request - 1, 0) <= 0) continue;
      ++asked;
      const std::string line(request);
      const auto page = pages_.find(line.substr(5, line.find_first_of(" ?", 5) - 5));  // after "GET /"
      if (page == pages_.end()) {
        while (recv(guest, request, sizeof request, 0) > 0) {
        }  // says nothing until the guest goes
      } else {
        send(guest, page->second.data(), page->second.size(), MSG_NOSIGNAL);
      }
    }
  }

  std::map<std::string, std::string> pages_;
  int socket_ = socket(AF_INET, SOCK_STREAM, 0);
  std::thread thread_;
};
