#pragma once

#include "levels/groups/Group.h"

// The groups of a room: see Group.
class GroupsManager {
 public:
  explicit GroupsManager(Level& level);

  void update() {
    for (Group& group : groups_) group.update();
  }

 private:
  std::vector<Group> groups_;
};
