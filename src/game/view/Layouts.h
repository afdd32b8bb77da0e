#pragma once

#include <string>

namespace engine {
class Node;
class NodeLoader;
class Object;
}  // namespace engine

/// Reads layout files.
class Layouts {
public:
    /// The root of "game/gui/NAME.paneli", all members in place; null when it can't be read.
    static engine::Node* createNodeFromPanel(const std::string& name, engine::NodeLoader* loader);
    /// Reads a layout file that has no view class of its own. `owner` can bind its names and handlers.
    static engine::Node* getSimplePanelNode(const std::string& file, engine::Object* owner = nullptr);
};
