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

/// A window made by code instead of a layout: as large as its background and in the middle of the screen,
/// with a title, a close button, tabs and money where they are wanted.
class TAVWindowView : public engine::Layer {
public:
    TAVWindowView();

    virtual void show() = 0;
    virtual void hide() = 0;  ///< The close button calls it.

    void setBackgoundImage(const std::string& path);  ///< Comes first: the rest is placed by its size.
    void setTitle(const std::string& text);
    void setTitleLabelHeightOffset(float offset);  ///< How far below the upper edge of the view it stands.
    void setShowCloseButton(bool show);
    /// Asking for the bar while it shows takes it away.
    void setShowMoneyBar(bool show);

    /// Where the tabs and the content go, in the window.
    void setContentRect(const engine::Rect& rect);
    void addContentNode(engine::Node* node);
    TAVTabViewContainer* getTabContainer() const { return m_tabContainer; }

    engine::Layer* getParentLayer() const;  ///< Null when the parent is none.

private:
    void onCloseClicked() { hide(); }

    engine::Weak<engine::Node> m_container;  // of everything but the money
    engine::Weak<engine::Label> m_title;
    float m_titleHeightOffset;
    engine::Weak<engine::Button> m_closeButton;
    engine::Weak<PanelMoneyBar> m_moneyBar;
    engine::Weak<engine::Sprite> m_background;
    engine::Weak<TAVTabViewContainer> m_tabContainer;
    engine::Rect m_contentRect;
};
