/*
 * Puts one story text on screen and waits for a tap. When the touch ends, the panel leaves its
 * parent. Then it completes the event that TAVGameEventManager runs or, without one, calls the
 * stored touch action.
 */
#include "game/view/story/PanelBlackDialog.h"

#include "game/world/event/TAVGameEventManager.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelBlackDialog> PanelBlackDialog::s_bindings = {
    member("labelMessage", &PanelBlackDialog::m_labelMessage),
    member("layerContinue", &PanelBlackDialog::m_layerContinue),
    member("imgArrow", &PanelBlackDialog::m_imgArrow),
};

void PanelBlackDialog::setMessage(const std::string& text) {
    setText(m_labelMessage, text);
}

void PanelBlackDialog::onLoadCompleted() {
    setMessage("");
}

void PanelBlackDialog::onEnter() {
    engine::log("onEnter is called!!");
    LayoutView::onEnter();
    // Without this, onTouchEnded wouldn't be reached and the dialog couldn't be tapped away.
    setTouchEnabled(true);
}

void PanelBlackDialog::onTouchEnded(engine::Touch* /*touch*/) {
    engine::log("PanelBlackDialog::touchEnded");
    // Leaves first, as either step below may open the next dialog.
    removeFromParent();
    TAVGameEventManager* story = TAVGameEventManager::instance();
    if (story->isEventStarted())
        story->completeEvent(story->getCurrentEvent());
    else
        m_onTouch(this);
}
