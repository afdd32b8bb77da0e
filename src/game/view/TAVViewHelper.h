#pragma once

#include <string>

#include "game/view/popup/Popups.h"
#include "game/view/widget/Effects.h"
#include "game/view/widget/Toasts.h"

namespace engine {
class Node;
class NodeLoader;
}  // namespace engine

/// What views are made of, and what shows over any scene. Each subject has a file of its own.
class TAVViewHelper : public Effects, public Popups, public Toasts {
public:
    /// The root of the layout "game/gui/" + name, all members in place; null when it can't be read. The path
    /// is for the reader of the call.
    static engine::Node* createNodeFromPanel(const std::string& path, const std::string& name,
                                             engine::NodeLoader* loader);
};
