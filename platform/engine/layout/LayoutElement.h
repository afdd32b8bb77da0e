#pragma once

#include <functional>
#include <string>
#include <vector>

#include "platform/engine/control/Control.h"

namespace engine {

class LayoutReader;
class NodeLoader;

/// An element of a layout file: everything that can be read before there is a node.
struct LayoutElement {
    /// The object that is asked for a name: the root of the layout, or the `owner` that was given to the
    /// reader.
    enum class Target { Root, Owner };
    /// Sets one property; its value is inside.
    using Setting = std::function<void(Node* node, NodeLoader* loader, const LayoutReader* reader)>;

    std::string kind;
    std::string className;
    std::string member;
    Target memberOf = Target::Root;
    std::string handler;
    Target handlerOf = Target::Root;
    ControlEvent event = ControlEvent::TouchUpInside;
    std::vector<Setting> settings;
    std::vector<LayoutElement> children;
};

}  // namespace engine
