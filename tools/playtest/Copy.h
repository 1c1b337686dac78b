#pragma once

#include <sys/types.h>

#include <functional>
#include <memory>
#include <string>

// One end of a talk between two processes.
class Line {
 public:
  explicit Line(int socket) : socket_(socket) {}
  Line(const Line&) = delete;
  ~Line();

  void say(const std::string& text);
  std::string hear();  // nothing when the other one has ended

 private:
  const int socket_;
};

// A copy of the process that does some work, tells of it, and ends. What it plays leaves no trace here.
class Copy {
 public:
  explicit Copy(const std::function<void(Line&)>& work);
  Copy(const Copy&) = delete;
  ~Copy();  // says nothing more, and waits for its end

  void say(const std::string& text) { line_->say(text); }
  std::string hear() { return line_->hear(); }

 private:
  pid_t process_;
  std::unique_ptr<Line> line_;
};
