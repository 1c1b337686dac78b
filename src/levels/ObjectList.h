#pragma once

#include <algorithm>
#include <vector>

// The objects of one kind in a room, in the order in which they came. An object that is removed leaves its
// slot empty. A walk skips empty slots and reaches what is added meanwhile:
//   for (Enemy& enemy : enemies) …
//   for (GateCollision& gate : collisions.of<GateCollision>()) …
template <class Object>
class ObjectList {
 public:
  template <class Kind>
  class Walk {
   public:
    explicit Walk(const ObjectList& list) : list_(list) { settle(); }
    Walk begin() const { return *this; }
    struct End {};
    End end() const { return {}; }

    Kind& operator*() const { return *current_; }
    void operator++() {
      ++slot_;
      settle();
    }
    bool operator!=(End) const { return current_; }

   private:
    void settle() {
      for (current_ = nullptr; slot_ < list_.size(); ++slot_)
        if ((current_ = dynamic_cast<Kind*>(list_[slot_]))) return;
    }
    const ObjectList& list_;
    int slot_ = 0;
    Kind* current_;
  };

  template <class Kind>
  Walk<Kind> of() const {
    return Walk<Kind>(*this);
  }
  Walk<Object> begin() const { return of<Object>(); }
  typename Walk<Object>::End end() const { return {}; }

  // The first one of that class, or none.
  template <class Kind>
  Kind* find() const {
    for (Kind& object : of<Kind>()) return &object;
    return nullptr;
  }

  int size() const { return static_cast<int>(slots_.size()); }
  Object* operator[](int slot) const { return slots_[slot]; }  // none once it was removed

  void push_back(Object* object) { slots_.push_back(object); }
  void push_back(Object& object) { slots_.push_back(&object); }

  // Ends the object. It leaves its slot.
  void remove(Object& object) {
    const auto slot = std::ranges::find(slots_, &object);
    if (slot == slots_.end()) return;
    *slot = nullptr;
    object.destroy();
  }
  void removeAll() {
    for (Object& object : *this) remove(object);
  }

 private:
  std::vector<Object*> slots_;
};
