/*
 * Wraps the forge panel in a popup that can be found by its tag. setPlayerItemInfo builds the
 * panel for one kind of work, and refreshViewByPlayerItem then only swaps the item, which has no
 * effect before the panel exists.
 */
#include "game/view/player/TAVPlayerForgePopupView.h"

#include "game/view/forge/PanelForgeItemInfo.h"
#include "platform/engine/control/Button.h"

TAVPlayerForgePopupView* TAVPlayerForgePopupView::create() {
    return engine::createWithInit<TAVPlayerForgePopupView>();
}

TAVPlayerForgePopupView::TAVPlayerForgePopupView() {
    setTag(TAG);
}

// Call this once per popup, since each call creates and adds another panel.
void TAVPlayerForgePopupView::setPlayerItemInfo(TAVPlayerItem* item, int kind) {
    constexpr float kFrameScale = 1.12f, kPanelScale = 0.78f, kCloseButtonX = 424;
    constexpr engine::Point kMiddleOfLeftEdge{0, 0.5f}, kShift{16, -38.5f};
    constexpr const char* kTitles[] = {"强化", "镶嵌", "锻造"};
    // The kind itself is the index into kTitles, so the titles must keep the order of the enum.
    // Any kind outside the range gets an empty title instead of a read past the array.
    const bool isKnown = kind >= PanelForgeItemInfo::Improve && kind <= PanelForgeItemInfo::Make;
    setTitle(isKnown ? kTitles[kind] : "");
    getFrame()->setScale(kFrameScale);
    // On the larger frame it would hang over the edge of the screen.
    if (engine::Button* close = getFrame()->getCloseButton()) close->setX(kCloseButtonX);
    m_forge = PanelForgeItemInfo::createView();
    if (m_forge) {
        m_forge->setKind(kind);
        m_forge->setAnchor(kMiddleOfLeftEdge);
        m_forge->setScale(kPanelScale);
        m_forge->setPosition(m_forge->position() + kShift);
        getContentLayer()->addChild(m_forge);
    }
    refreshViewByPlayerItem(item);
}

void TAVPlayerForgePopupView::refreshViewByPlayerItem(TAVPlayerItem* item) {
    if (item && m_forge) m_forge->refreshViewByPlayerItem(item);
}
