#pragma once

#include "creatures/Figure.h"

// The tomos are one family: a pear of fur with a round muzzle and two long ears that hang. Draws one within
// `whole`. `hat` draws on top of the head, with (0, 0) at its crown; `hands` false leaves them to the caller.
void tomo(Figure& f, Tones fur, const std::function<void()>& hat = {}, bool hands = true);
