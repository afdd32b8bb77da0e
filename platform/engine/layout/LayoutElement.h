#pragma once

#include <functional>
#include <string>
#include <vector>

#include "platform/engine/control/Control.h"

namespace engine {

class LayoutReader;
class NodeLoader;

/// An element of a layout file, read as far as that goes without its node.
struct LayoutElement {
    /// Who is asked for a name: the root of the layout, or the object that had it read.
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
