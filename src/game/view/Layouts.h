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
    /// A layout file that belongs to no view, with all its elements plain. Its names and handlers are offered
    /// to the owner.
    static engine::Node* getSimplePanelNode(const std::string& file, engine::Object* owner = nullptr);
};
