/*
 * Runs the life of a popup, from the building of its frame to its removal. The constructor puts
 * the frame in as a child, and onEnter takes the popup off again if that frame is empty. A back
 * key has to pass two time checks, then goes through onBackPressed to onClose. Subclasses can step
 * in at either of these two.
 */
#include "game/view/popup/TAVBasePopupView.h"

#include "game/data/config/TAVConfig.h"
#include "game/view/popup/ClosePopMgr.h"
#include "game/view/scene/SceneLayer.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/view/world/TAVWorldScene.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/input/KeyListener.h"

using engine::Node;

namespace {

constexpr double kSecondsBetweenKeys = 1;
constexpr double kSecondsAfterReturn = 1;  // a key at the return to the game was meant for the phone

}  // namespace

TAVBasePopupView* TAVBasePopupView::create() {
    return engine::createWithInit<TAVBasePopupView>();
}

TAVBasePopupView* TAVBasePopupView::createView(PopupType type, bool hasTab, bool hasMoneyBar) {
    return engine::autoreleased(new TAVBasePopupView(type, hasTab, hasMoneyBar));
}

TAVBasePopupView::TAVBasePopupView(PopupType type, bool hasTab, bool hasMoneyBar)
    : m_frame(PanelBasePopup::createPanel(type, hasTab, hasMoneyBar)) {
    m_frame->setOwner(this);
    addChild(m_frame);
    setKeypadEnabled(true);
}

TAVBasePopupView* TAVBasePopupView::around(const Node* view) {
    // The search starts at the parent, so for a popup it finds the one around it, not itself. With
    // nested popups, the nearest one wins.
    for (Node* node = view ? view->parent() : nullptr; node; node = node->parent()) {
        if (auto* popup = dynamic_cast<TAVBasePopupView*>(node)) return popup;
    }
    return nullptr;
}

void TAVBasePopupView::closeAround(const Node* view) {
    if (TAVBasePopupView* popup = around(view)) popup->onClose();
}

void TAVBasePopupView::removeAround(const Node* view) {
    if (TAVBasePopupView* popup = around(view)) popup->removeFromParent();
}

void TAVBasePopupView::onClose() {
    // The scene has to be looked up before the removal, since the popup is no longer in its tree
    // afterwards.
    auto* world = dynamic_cast<TAVWorldScene*>(scene());
    removeFromParent();
    if (world) world->setKeyBoardEnable(true);
}

void TAVBasePopupView::onEnter() {
    Layer::onEnter();
    if (!m_frame->isEmpty()) return;
    engine::assertLog("TAVBasePopupView: a popup without its frame would lock the player in");
    removeFromParent();
}

void TAVBasePopupView::onKeyReleased(int code) {
    // Both time checks come before the look at the code, so they run for other keys as well as for
    // the back key.
    if (!ClosePopMgr::instance()->takeKey(kSecondsBetweenKeys)) return;
    if (!ClosePopMgr::hasPassed(kSecondsAfterReturn, TAVConfig::ENTER_BACKGROUND_TIME)) return;
    if (code == engine::kBackKey) onBackPressed();
}

void TAVBasePopupView::onBackPressed() {
    onClose();
    // Popups at or above the tutorial's layer don't report their closing to it. Neither does
    // closeAround, which calls onClose directly.
    const bool isBelowTutorials = zOrder() < SceneLayer::Tutorial;
    if (isBelowTutorials) TutorialMgr::instance()->windowHasClosed();
}
