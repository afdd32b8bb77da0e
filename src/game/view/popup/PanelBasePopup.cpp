/*
 * Builds the frame of a popup from the layout that belongs to its size. `createPanel` picks the
 * matching `Frame` type, records the size, and then switches tabs and money bar on, in that order,
 * because the room for tabs and the choice of the content layer depend on the size. Layouts differ
 * in which members they bind, so a member can be null, and `getContentLayer` falls back to the
 * frame itself. The close button does not remove anything here: it ends in `close`, which passes
 * the request to the owner.
 */
#include "game/view/popup/PanelBasePopup.h"

#include "game/view/LayoutView.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/PanelMoneyBar.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

namespace {

/// The frame of one size, with the layout of that size.
template <PopupType TYPE>
class Frame : public LayoutView<Frame<TYPE>, PanelBasePopup> {
public:
    // Chosen at compile time, so each size is a type of its own with its own layout name and
    // bindings.
    static constexpr const char* LAYOUT = TYPE == PopupType::FullView ? "fullView"
                                          : TYPE == PopupType::Small  ? "popupViewSmall"
                                          : TYPE == PopupType::Middle ? "popupViewMiddle"
                                                                      : "popupViewLarge";
    static const LayoutBindings<Frame> s_bindings;
};

template <PopupType TYPE>
const LayoutBindings<Frame<TYPE>> Frame<TYPE>::s_bindings = {
    member("title", &Frame::m_title),       member("closeButton", &Frame::m_closeButton),
    member("tabArea", &Frame::m_tabArea),   member("contentLayer", &Frame::m_contentLayer),
    member("flash1", &Frame::m_flash1),     member("flash2", &Frame::m_flash2),
    member("flash3", &Frame::m_flash3),     member("ribbon", &Frame::m_ribbon),
    handler("closePressed", &Frame::close),
};

// The full view has two content layers in place of `contentLayer`, and no ribbon. This
// specialization must stay above the code that creates the frames, because C++ requires it to be
// declared before its first use.
template <>
const LayoutBindings<Frame<PopupType::FullView>> Frame<PopupType::FullView>::s_bindings = {
    member("title", &Frame::m_title),
    member("closeButton", &Frame::m_closeButton),
    member("tabArea", &Frame::m_tabArea),
    member("contentTabMoneyBar", &Frame::m_contentTabMoneyBar),
    member("contentFullMoneyBar", &Frame::m_contentFullMoneyBar),
    member("flash1", &Frame::m_flash1),
    member("flash2", &Frame::m_flash2),
    member("flash3", &Frame::m_flash3),
    handler("closePressed", &Frame::close),
};

template <PopupType TYPE>
PanelBasePopup* create() {
    PanelBasePopup* frame = Frame<TYPE>::createView();
    // A layout that cannot be loaded gives null; the plain frame made instead has no bound
    // members.
    return frame ? frame : engine::createWithInit<Frame<TYPE>>();
}

PanelBasePopup* createFrame(PopupType type) {
    switch (type) {
        case PopupType::FullView:
            return create<PopupType::FullView>();
        case PopupType::Middle:
            return create<PopupType::Middle>();
        case PopupType::Large:
            return create<PopupType::Large>();
        default:
            return create<PopupType::Small>();
    }
}

}  // namespace

PanelBasePopup* PanelBasePopup::createPanel(PopupType type, bool hasTab, bool hasMoneyBar) {
    PanelBasePopup* frame = createFrame(type);
    // Must precede `setHasTabButton`, which reads the type to place and find the content layer.
    frame->m_type = type;
    frame->setTitle("");
    frame->setHasTabButton(hasTab);
    frame->setHasMoneyBar(hasMoneyBar);
    return frame;
}

PanelBasePopup::PanelBasePopup() {
    setTouchEnabled(true);
}

void PanelBasePopup::setTitle(const std::string& text) {
    setText(m_title, text);
    // The ribbon would otherwise show as an empty band behind a missing title.
    setShown(m_ribbon, !text.empty());
}

std::string PanelBasePopup::getTitle() const {
    return m_title ? m_title->getString() : "";
}

void PanelBasePopup::setHasCloseButton(bool hasCloseButton) {
    m_hasCloseButton = hasCloseButton;
    setShown(m_closeButton, hasCloseButton);
}

void PanelBasePopup::setHasTabButton(bool hasTab) {
    if (m_hasTab == hasTab) return;
    m_hasTab = hasTab;
    // Switching tabs off only clears the flag. Switching them on again stops here, because a
    // second pass through `makeRoomForTabs` would push the content of a large frame down by
    // another 50.
    if (!hasTab || m_tabContainer) return;
    setShown(m_tabArea, true);
    if (m_contentLayer && m_tabArea) makeRoomForTabs();
    m_tabContainer = TAVTabViewContainer::create();
    m_tabContainer->setContentLayer(getContentLayer());
    // Without a tab area in the layout, the tabs go directly on the frame.
    m_tabContainer->setTabArea(m_tabArea ? m_tabArea.get() : this);
}

void PanelBasePopup::makeRoomForTabs() {
    constexpr float kGap = 3;
    constexpr float kFurtherDown = 50;  // a large frame is longer when it has tabs
    if (m_type == PopupType::Large) m_contentLayer->setY(m_contentLayer->y() - kFurtherDown);
    // Measured after the move above, so the content grows by what it was moved down. With the tab
    // area at 400 and the content at 100, a large frame gets 400 - 3 - 50 = 347, and a middle one
    // 297.
    const float height = m_tabArea->y() - kGap - m_contentLayer->y();
    m_contentLayer->setContentSize({m_contentLayer->contentSize().width, height});
}

void PanelBasePopup::setHasMoneyBar(bool hasMoneyBar) {
    if (m_hasMoneyBar == hasMoneyBar) return;
    m_hasMoneyBar = hasMoneyBar;
    if (m_moneyBar) m_moneyBar->removeFromParent();
    m_moneyBar = hasMoneyBar ? PanelMoneyBar::createView() : nullptr;
    if (m_moneyBar) addChild(m_moneyBar);
}

engine::Layer* PanelBasePopup::getContentLayer() {
    // Only the tabs decide between the two layers, whether or not there is a money bar. Switching
    // tabs later therefore changes where new content goes.
    engine::Layer* ofFullView = m_hasTab ? m_contentTabMoneyBar : m_contentFullMoneyBar;
    engine::Layer* layer = m_type == PopupType::FullView ? ofFullView : m_contentLayer.get();
    return layer ? layer : this;
}

TAVTabViewContainer* PanelBasePopup::getTabContainer() const {
    return m_tabContainer;
}

engine::Sprite* PanelBasePopup::getFlash(int number) const {
    switch (number) {
        case 1:
            return m_flash1;
        case 2:
            return m_flash2;
        case 3:
            return m_flash3;
        default:
            return nullptr;
    }
}

void PanelBasePopup::close() {
    // Without an owner, closing does nothing.
    if (m_owner) m_owner->onClose();
}
