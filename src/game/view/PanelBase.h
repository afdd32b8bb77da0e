#pragma once

#include <string>

#include "platform/engine/base/Weak.h"
#include "platform/engine/control/Control.h"
#include "platform/engine/layout/MemberAssigner.h"
#include "platform/engine/layout/SelectorResolver.h"
#include "platform/engine/tree/Layer.h"

namespace engine {
class Label;
class Sprite;
}  // namespace engine

/// A view that a layout file describes. Derive from LayoutView, which adds the reading.
class PanelBase : public engine::Layer, public engine::MemberAssigner, public engine::SelectorResolver {
public:
    // Take effect when the view is next drawn.
    void enable() { m_isEnabled = true; }
    void disable() { m_isEnabled = false; }

    void removePopupView();  ///< Removes the child with tag 1: a view gives its popup this tag.

    virtual void onLoadCompleted() {}  ///< Called when the layout has been read. All members are set then.
    virtual void updateView() {}

    /// The view itself takes no touches, only its controls do.
    bool onTouchBegan(engine::Touch*) override { return false; }
    void draw() override;

protected:
    // Change elements of the layout. Null changes nothing: the layout may not have the element.
    static void setText(engine::Label* label, const std::string& text);
    /// A missing file changes nothing.
    static void setPicture(engine::Sprite* sprite, const std::string& file);
    static void setShown(engine::Node* node, bool isShown);
    static void setPale(engine::Node* node, bool isPale);  ///< For things that the player can't have now.

    engine::Weak<engine::Control> m_stateControl;  ///< Enabled and disabled with the view.
    bool m_isEnabled = true;

private:
    void onStateChange();  ///< Enables or disables the state control.

    bool m_wasEnabled = true;
};
