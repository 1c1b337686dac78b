/*
 * Makes a group for each group record; enemies and collisions must already be in place.
 */
#include "levels/groups/GroupsManager.h"

#include "levels/Level.h"
#include "levels/ScriptsManager.h"

GroupsManager::GroupsManager(Level& level) {
  for (const GenericScript& record : level.scriptsManager->levelGroups)
    groups_.emplace_back(level, Rectangle{record.x, record.y, record.width, record.height});
}
