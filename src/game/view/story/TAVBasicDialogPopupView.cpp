/*
 * Wraps a PanelBasicDialog in a popup and settles the story when it closes.
 */
#include "game/view/story/TAVBasicDialogPopupView.h"

#include "game/world/event/TAVGameEventManager.h"
#include "platform/engine/base/Log.h"

TAVBasicDialogPopupView* TAVBasicDialogPopupView::create() {
    PanelBasicDialog* dialog = PanelBasicDialog::createView();
    // The panel is made first, so a popup never exists without one. The setters rely on this and
    // use m_dialog unchecked.
    return dialog ? engine::autoreleased(new TAVBasicDialogPopupView(dialog)) : nullptr;
}

TAVBasicDialogPopupView::TAVBasicDialogPopupView(PanelBasicDialog* dialog)
    : TAVBasePopupView(PopupType::Large), m_dialog(dialog) {
    setTitle("任务");
    getContentLayer()->addChild(dialog);
    engine::log("TAVBasicDialog is Created");
}

void TAVBasicDialogPopupView::onClose() {
    engine::log("BasicDialog is going to be closed");
    TAVBasePopupView::onClose();
    TAVGameEventManager* story = TAVGameEventManager::instance();
    // Read before the reset, so it tells whether a story ran at the moment of closing.
    const bool isOfStory = story->isEventStarted();
    story->resetEventSystem();
    if (!isOfStory) m_onClose(this);  // last, as it may begin a story
}
