/*
 * Builds popups of several kinds and puts them on the stage. Confirm dialogs go to their parent at
 * once, while the empty, alert and reward popups come back without a parent, for the caller to
 * open. The short forms only fill in arguments and hand over to a longer form of the same name, so
 * a change in the longest form reaches them too. What opens with an animation goes through
 * springOpen, which shows the shade last.
 */
#include "game/view/popup/Popups.h"

#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/item/PanelItemIconNew.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/action/InstantActions.h"
#include "platform/engine/action/ScaleActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/tree/ColorLayer.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::Node;
using engine::ScaleTo;

namespace {

/// The running scene. During a transition, this is the transition, which passes its children on to the new
/// scene.
Node* stage() {
    return engine::Director::instance()->runningScene();
}

}  // namespace

void Popups::open(Node* popup) {
    // If there is no stage, the null check in addChildWithActionBackground makes this do nothing,
    // and the popup isn't shown.
    addChildWithActionBackground(stage(), popup, kWithDim);
}

void Popups::addChildWithActionBackground(Node* parent, Node* popup, bool withDim) {
    if (!parent || !popup) return;
    // The order matters: springOpen is meant for a popup that already has its parent.
    parent->addChild(popup);
    springOpen(popup, withDim);
}

void Popups::springOpen(Node* popup, bool withDim) {
    // Black with an alpha of 120 out of 255, which takes away a little under half of the light:
    // 120 / 255 is about 0.47.
    const engine::Color4 kShade{0, 0, 0, 120};
    constexpr int kBehindEverything = -1;
    Node* dim = withDim ? engine::ColorLayer::create(kShade) : nullptr;
    // The shade is a child of the popup, so it is removed together with it, and it also scales
    // with it. It stays hidden during the animation, or it would be seen as a dark patch that
    // grows with the popup. Its order of -1 puts it behind the popup's children of order 0 and up.
    if (dim) {
        dim->setVisible(false);
        popup->addChild(dim, kBehindEverything);
    }
    // The popup grows from 0 to 1.25 in 0.15 s, then settles at 1 in another 0.1 s. The shade
    // therefore appears after 0.25 s, when the scale is back at 1. Without `withDim`, the last
    // step gets a null node.
    popup->setScale(0);
    popup->runAction(engine::Sequence::create(
        {ScaleTo::create(0.15f, 1.25f), ScaleTo::create(0.1f, 1), engine::ShowNode::create(dim)}));
}

TAVBasePopupView* Popups::showFullView(const std::string& title, bool hasCloseButton, bool hasMoneyBar) {
    return showPopupView(PopupType::FullView, title, hasCloseButton, hasMoneyBar);
}

TAVBasePopupView* Popups::showPopupView(PopupType type, const std::string& title, bool hasCloseButton,
                                        bool hasMoneyBar) {
    // Popups made here have no tabs. One with tabs has to come from TAVBasePopupView::createView.
    TAVBasePopupView* popup = TAVBasePopupView::createView(type, !TAVBasePopupView::HAS_TAB, hasMoneyBar);
    popup->setTitle(title);
    popup->setHasCloseButton(hasCloseButton);
    return popup;
}

namespace {

// Sets what showConfirm and showConfirm2 have in common. The buttons and the parent are left to
// them, since they differ there.
TAVConfirmPopupView* createConfirm(PopupType type, int tag, const std::string& text,
                                   PanelConfirmListener* listener) {
    // Nothing here holds on to the autoreleased dialog: the parent that it is added to has to keep
    // it.
    auto* dialog = engine::autoreleased(new TAVConfirmPopupView(type));
    dialog->setListener(listener);
    dialog->setInfo(text);
    dialog->setTag(tag);
    return dialog;
}

}  // namespace

TAVConfirmPopupView* Popups::showConfirm(int tag, const std::string& text, PanelConfirmListener* listener) {
    return showConfirm(stage(), tag, text, listener);
}

TAVConfirmPopupView* Popups::showConfirm(Node* parent, int tag, const std::string& text,
                                         PanelConfirmListener* listener) {
    return showConfirm(parent, tag, text, kHasCloseButton, kTwoButtons, !kRed, listener);
}

TAVConfirmPopupView* Popups::showConfirm(int tag, const std::string& text, bool hasCloseButton,
                                         bool twoButtons, bool red, PanelConfirmListener* listener) {
    return showConfirm(stage(), tag, text, hasCloseButton, twoButtons, red, listener);
}

// The other forms of showConfirm end here. With a null parent, the dialog is still created and
// returned, but it isn't on the stage.
TAVConfirmPopupView* Popups::showConfirm(Node* parent, int tag, const std::string& text, bool hasCloseButton,
                                         bool twoButtons, bool red, PanelConfirmListener* listener) {
    TAVConfirmPopupView* dialog = createConfirm(PopupType::Small, tag, text, listener);
    dialog->setButStyle(twoButtons, red);
    dialog->setHasCloseButton(hasCloseButton);
    addChildWithActionBackground(parent, dialog, kWithDim);
    return dialog;
}

// Takes the popup's size from the caller, where showConfirm always uses Small. It doesn't set the
// close button, so that stays as the frame made it. With a null parent, the caller gets the dialog
// back and has to add it.
TAVConfirmPopupView* Popups::showConfirm2(Node* parent, PopupType type, int tag, const std::string& text,
                                          PanelConfirmListener* listener) {
    TAVConfirmPopupView* dialog = createConfirm(type, tag, text, listener);
    dialog->setButStyle(kTwoButtons, !kRed);
    if (parent) parent->addChild(dialog);
    return dialog;
}

TAVBasePopupView* Popups::showPopupAlert(PopupType type, const std::string& title, const std::string& text,
                                         bool hasCloseButton) {
    return showPopupAlert(type, title, text, engine::HAlign::Centre, hasCloseButton);
}

TAVBasePopupView* Popups::showPopupAlert(PopupType type, const std::string& title, const std::string& text,
                                         engine::HAlign alignment, bool hasCloseButton) {
    TAVBasePopupView* popup = showPopupView(type, title, hasCloseButton, !TAVBasePopupView::HAS_MONEY_BAR);
    // The label is as large as the whole content area and sits at its middle, so `alignment` works
    // across the full width. An area of 350 x 300 puts it at (175, 150).
    const engine::Size area = popup->getContentLayer()->contentSize();
    engine::Label* label = Texts::createLabelTTF(text, TAVTextSize::Large, area);
    label->setAlign(alignment, engine::VAlign::Centre);
    label->setColor({0, 0, 0});
    label->setPosition(area.width / 2, area.height / 2);
    popup->getContentLayer()->addChild(label);
    return popup;
}

TAVBasePopupView* Popups::showRewardListPopup(PopupType type, const std::string& title,
                                              const std::vector<std::vector<int>>& rewards,
                                              bool hasCloseButton) {
    constexpr bool kShowCount = true;
    TAVBasePopupView* popup = showPopupView(type, title, hasCloseButton, !TAVBasePopupView::HAS_MONEY_BAR);
    PanelItemIconNew* icon = PanelItemIconNew::createView();
    // Without a first pair that has both item and count, the popup comes back with its title and
    // no icon. Rewards of {{7, 3}, {8, 1}} show item 7 with a count of 3.
    if (!icon || rewards.empty() || rewards.front().size() < 2) return popup;

    const int itemId = rewards.front()[0];
    icon->setIconView(itemId, rewards.front()[1], kShowCount);
    const engine::Size area = popup->getContentLayer()->contentSize();
    const engine::Size size = icon->contentSize();
    // Half of the space that the icon leaves free goes on each side: in an area 350 wide, an icon
    // 64 wide gets x = (350 - 64) / 2 = 143.
    icon->setPosition((area.width - size.width) / 2, (area.height - size.height) / 2);
    popup->getContentLayer()->addChild(icon);

    engine::Label* name =
        Texts::createLabelTTF(CGameData::instance()->getItem(itemId)->name, TAVTextSize::Small, {64, 30});
    name->setColor({0, 0, 0});
    // In the icon's own coordinates. Placed by its centre, the 64 x 30 label reaches from 0 to 64
    // across and from -30 to 0 in height, so it lies just below the icon.
    name->setPosition(32, -15);
    icon->addChild(name);
    return popup;
}
