#pragma once

#include <string>

#include "game/view/PanelBase.h"
#include "game/view/popup/PopupType.h"

namespace engine {
class Button;
class Label;
class Sprite;
}  // namespace engine
class PanelMoneyBar;
class TAVBasePopupView;
class TAVTabViewContainer;

/// The frame of a popup: title, close button, and room for tabs and content. It covers the screen and claims
/// every touch, so that nothing beneath the popup can be pressed. TAVBasePopupView makes it.
class PanelBasePopup : public PanelBase {
public:
    using PopupType = ::PopupType;

    /// Never null. When its layout is missing, the frame is empty, but can still be filled.
    static PanelBasePopup* createPanel(PopupType type, bool hasTab, bool hasMoneyBar);
    PanelBasePopup();

    void setTitle(const std::string& text);
    std::string getTitle() const;
    void setHasCloseButton(bool hasCloseButton);
    bool hasCloseButton() const { return m_hasCloseButton; }
    engine::Button* getCloseButton() const { return m_closeButton; }  ///< Null without a layout.
    void setHasTabButton(bool hasTab);  ///< Creates the tab container. Once created, it stays.
    void setHasMoneyBar(bool hasMoneyBar);

    engine::Layer* getContentLayer();  ///< Where the popup's own views go.
    bool isEmpty() { return getContentLayer() == this; }
    TAVTabViewContainer* getTabContainer() const;  ///< Null without tabs.
    /// One of the marks 1 to 3, which draw attention to a tab. Marks are hidden until a window places and
    /// shows them.
    engine::Sprite* getFlash(int number) const;

    void setOwner(TAVBasePopupView* owner) { m_owner = owner; }
    void close();  ///< Does the same as the close button.

    bool onTouchBegan(engine::Touch*) override { return true; }

protected:
    // What the layouts bind
    engine::Weak<engine::Label> m_title;
    engine::Weak<engine::Node> m_ribbon;  // behind the title; not in the full view
    engine::Weak<engine::Button> m_closeButton;
    engine::Weak<engine::Layer> m_tabArea;
    engine::Weak<engine::Layer> m_contentLayer;         // not in the full view
    engine::Weak<engine::Layer> m_contentTabMoneyBar;   // only in the full view, with tabs
    engine::Weak<engine::Layer> m_contentFullMoneyBar;  // only in the full view, without tabs
    engine::Weak<engine::Sprite> m_flash1;
    engine::Weak<engine::Sprite> m_flash2;
    engine::Weak<engine::Sprite> m_flash3;

private:
    void makeRoomForTabs();

    PopupType m_type = PopupType::Small;
    bool m_hasCloseButton = true;
    bool m_hasTab = false;
    bool m_hasMoneyBar = false;
    engine::Weak<TAVTabViewContainer> m_tabContainer;
    engine::Weak<PanelMoneyBar> m_moneyBar;
    engine::Weak<TAVBasePopupView> m_owner;
};
