#pragma once

#include <cstddef>

// Remembers the memory of the process, so that play can go back to that moment again and again: that takes
// half a millisecond, and a copy of the process some forty. The stack stays as it is, so what stands there
// must not own memory that changes in between. Only for a process of one thread, without sanitizers.
class Rewind {
 public:
  Rewind();
  ~Rewind();
  Rewind(const Rewind&) = delete;

  void remember();  // this moment
  void goBack() const;

  static void prepare();  // before the game starts: keeps its memory where it can be found

 private:
  struct Part {
    char* start;
    size_t size;
    bool isUsed;  // else it is still empty
  };

  // Both lie in memory that is not remembered itself.
  Part* const parts_;
  char* const copy_;
  size_t count_ = 0;
  char* heapEnd_ = nullptr;
};
