#pragma once

#include "levels/groups/Group.h"

class GroupsManager {
 public:
  explicit GroupsManager(Level& level);

  void update() {
    for (Group& group : groups_) group.update();
  }

 private:
  std::vector<Group> groups_;
};
