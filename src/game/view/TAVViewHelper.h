#pragma once

#include <string>

#include "game/view/popup/Popups.h"

namespace engine {
class Node;
class NodeLoader;
}  // namespace engine

/// What views are made of, and what shows over any scene. Its popups have a file of their own.
class TAVViewHelper : public Popups {
public:
    /// The root of the layout "game/gui/" + name, all members in place; null when it can't be read. The path
    /// is for the reader of the call.
    static engine::Node* createNodeFromPanel(const std::string& path, const std::string& name,
                                             engine::NodeLoader* loader);

    static void showToastText(
        const std::string& text);  ///< For a moment, in the upper half. "" shows nothing.

    static void showLevelup(bool isPet, bool longDelay);
};
