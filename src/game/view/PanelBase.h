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

    void removePopupView();  ///< The child with tag 1: how views show one of their own.

    virtual void onLoadCompleted() {}  ///< The layout has been read: all members are there.
    virtual void updateView() {}

    /// Touches are for its controls.
    bool onTouchBegan(engine::Touch*, engine::Event*) override { return false; }
    void draw() override;

protected:
    // Changes to elements of the layout. One that it lacks is left out.
    static void setText(engine::Label* label, const std::string& text);
    static void setPicture(engine::Sprite* sprite, const std::string& file);  ///< If there is one.
    static void setShown(engine::Node* node, bool isShown);
    static void setPale(engine::Node* node, bool isPale);  ///< For what can't be had just now.

    engine::Weak<engine::Control> m_stateControl;  ///< Enabled and disabled with the view.
    bool m_isEnabled = true;

private:
    void onStateChange();  ///< The state control follows.

    bool m_wasEnabled = true;
};
