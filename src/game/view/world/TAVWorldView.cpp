/*
 * Builds the layers over the map and passes calls on to the menu panel. The panel is held weakly
 * and may be missing, so each call for the menus checks it first and otherwise does nothing. The
 * back key goes to ExitQuestion with this view as the listener, and a confirmed answer comes back
 * here to end the game.
 */
#include "game/view/world/TAVWorldView.h"

#include "game/data/config/TAVConfig.h"
#include "game/view/popup/ExitQuestion.h"
#include "game/view/world/PanelNewWorld.h"
#include "game/view/world/TAVWorldViewDebugLayer.h"
#include "game/view/world/TAVWorldViewTouchLayer.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

namespace {

constexpr int kExitTag = 1;

}  // namespace

TAVWorldView* TAVWorldView::create() {
    return engine::autoreleased(new TAVWorldView);
}

TAVWorldView::TAVWorldView() {
    addChild(TAVWorldViewTouchLayer::create());
    // The member is only a weak reference; the view's list of children is what keeps the panel.
    // Without a panel, the touch layer still works.
    if (PanelNewWorld* panel = PanelNewWorld::createView()) {
        m_panelNewWorld = panel;
        addChild(panel);
    }
    if (TAVConfig::isDebug) {
        if (TAVWorldViewDebugLayer* layer = TAVWorldViewDebugLayer::create()) addChild(layer);
    }
    setKeypadEnabled(true);
}

PanelNewWorld* TAVWorldView::getPanelNewWorld() const {
    return m_panelNewWorld;
}

// ---- For the menus

void TAVWorldView::refreshAllButtonStatus() {
    if (m_panelNewWorld) m_panelNewWorld->refreshAllButtonStatus();
}

void TAVWorldView::setMenuDiaplay(bool isOpen) {
    if (m_panelNewWorld) m_panelNewWorld->setMenuStatus(isOpen);
}

void TAVWorldView::refershChatTextView() {
    if (m_panelNewWorld) m_panelNewWorld->refershChatTextView();
}

void TAVWorldView::refreshUIStartFindPath() {
    if (m_panelNewWorld) m_panelNewWorld->startAutoFindPath();
}

void TAVWorldView::refreshUIEndFindPath() {
    if (m_panelNewWorld) m_panelNewWorld->endAutoFindPath();
}

void TAVWorldView::updateNPCFinderButton() {
    if (m_panelNewWorld) m_panelNewWorld->updateNPCFinderButton();
}

// ---- Ending the game

void TAVWorldView::onKeyReleased(int code) {
    // The question gets the running scene, a tag and this view, whose confrimOkPressed hears the
    // answer.
    ExitQuestion::onKeyReleased(code, engine::Director::instance()->runningScene(), kExitTag, this);
}

void TAVWorldView::confrimOkPressed(PanelConfirm* /*dialog*/) {
    engine::Director::instance()->end();
}
