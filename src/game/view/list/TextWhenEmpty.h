#pragma once

#include <string>

namespace engine {
class Layer;
}  // namespace engine

/// In the middle of a list that has just been filled with nothing: what the player can do about it. To be
/// called each time the list is filled, with whether anything is in it.
void showTextWhenEmpty(engine::Layer& list, bool isEmpty, const std::string& text);
