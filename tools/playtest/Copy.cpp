#include "Copy.h"

#include <sys/socket.h>
#include <sys/wait.h>
#include <unistd.h>

#include <iostream>
#include <stdexcept>

#include "platform/Storage.h"

Line::~Line() { close(socket_); }

void Line::say(const std::string& text) {
  const size_t size = text.size();
  std::string rest = std::string(reinterpret_cast<const char*>(&size), sizeof size) + text;
  for (ssize_t sent; !rest.empty(); rest.erase(0, sent))
    if ((sent = send(socket_, rest.data(), rest.size(), MSG_NOSIGNAL)) < 0) return;
}

std::string Line::hear() {
  const auto receive = [&](void* to, size_t size) {
    return size == 0 || recv(socket_, to, size, MSG_WAITALL) == ssize_t(size);
  };
  size_t size = 0;
  if (!receive(&size, sizeof size)) return "";
  std::string text(size, ' ');
  return receive(text.data(), size) ? text : "";
}

Copy::Copy(const std::function<void(Line&)>& work) {
  int ends[2];
  if (socketpair(AF_UNIX, SOCK_STREAM, 0, ends) != 0 || (process_ = fork()) < 0)
    throw std::runtime_error("no copy of the process");
  line_ = std::make_unique<Line>(ends[process_ == 0]);
  close(ends[process_ != 0]);
  if (process_ != 0) return;
  Storage::isWritten = false;
  try {
    work(*line_);
    _exit(0);
  } catch (const std::exception& error) {
    std::cerr << error.what() << std::endl;
    _exit(1);
  }
}

Copy::~Copy() {
  say("");
  line_.reset();
  waitpid(process_, nullptr, 0);
}
