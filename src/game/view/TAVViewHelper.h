#pragma once

#include <string>

#include "game/view/popup/Popups.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Effects.h"
#include "game/view/widget/Menus.h"
#include "game/view/widget/Pictures.h"
#include "game/view/widget/Placement.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "game/view/widget/Touches.h"

namespace engine {
class Node;
class NodeLoader;
class Object;
}  // namespace engine

/// What views are made of, and what shows over any scene. Each subject has a file of its own.
class TAVViewHelper : public Buttons,
                      public Effects,
                      public Menus,
                      public Pictures,
                      public Placement,
                      public Popups,
                      public Texts,
                      public Toasts,
                      public Touches {
public:
    /// The root of "game/gui/NAME.paneli", all members in place; null when it can't be read.
    static engine::Node* createNodeFromPanel(const std::string& name, engine::NodeLoader* loader);
    /// A layout file that belongs to no view, with all its elements plain. Its names and handlers are offered
    /// to the owner.
    static engine::Node* getSimplePanelNode(const std::string& file, engine::Object* owner = nullptr);

    static void backToPreviousScene();
};
