#pragma once

#include <string>

#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

namespace engine {
class Button;
class Label;
class Sprite;
}  // namespace engine
class PanelMoneyBar;
class TAVTabViewContainer;

/// A window without a layout file. It is as large as its background, and in the middle of the screen. It can
/// have a title, a close button, tabs and a money bar.
class TAVWindowView : public engine::Layer {
public:
    TAVWindowView();

    virtual void show() = 0;
    virtual void hide() = 0;  ///< The close button calls it.

    void setBackgoundImage(const std::string& path);  ///< Must be called first: it sets the window's size.
    void setTitle(const std::string& text);
    void setTitleLabelHeightOffset(float offset);  ///< The distance of the title from the view's upper edge.
    void setShowCloseButton(bool show);
    /// `true` removes the bar when it is already visible.
    void setShowMoneyBar(bool show);

    /// The area of the tabs and the content, inside the window.
    void setContentRect(const engine::Rect& rect);
    void addContentNode(engine::Node* node);
    TAVTabViewContainer* getTabContainer() const { return m_tabContainer; }

    engine::Layer* getParentLayer() const;  ///< Null when the parent isn't a layer.

private:
    void onCloseClicked() { hide(); }

    engine::Weak<engine::Node> m_container;  // has everything except the money bar
    engine::Weak<engine::Label> m_title;
    float m_titleHeightOffset;
    engine::Weak<engine::Button> m_closeButton;
    engine::Weak<PanelMoneyBar> m_moneyBar;
    engine::Weak<engine::Sprite> m_background;
    engine::Weak<TAVTabViewContainer> m_tabContainer;
    engine::Rect m_contentRect;
};
