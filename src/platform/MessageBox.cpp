#include "platform/MessageBox.h"

#include <SDL_messagebox.h>

#include "platform/Runtime.h"

void MessageBox::show(const std::string& text) {
  shown.send(text);
  if (!Runtime::stepped()) SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, "Tindera 2", text.c_str(), nullptr);
}
