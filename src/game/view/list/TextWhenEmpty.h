#pragma once

#include <string>

namespace engine {
class Layer;
}  // namespace engine

/// Shows a text in the middle of an empty list: what the player can do about it. Call it each time the list
/// has been filled.
void showTextWhenEmpty(engine::Layer& list, bool isEmpty, const std::string& text);
