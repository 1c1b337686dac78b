#include "platform/Touch.h"

#include "platform/Container.h"

bool Touch::isOn(const DisplayObject& picture) const {
  for (const DisplayObject* object = target; object; object = object->parent())
    if (object == &picture) return true;
  return false;
}
