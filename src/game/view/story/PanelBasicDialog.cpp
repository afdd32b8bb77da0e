/*
 * Fills a story dialog with its speaker, message and answers, and turns a tap on an answer into
 * progress of the story. A plain reply and a multiple choice share one option list, so
 * cellSelected serves both: it notes the index, removes the popup and completes the event.
 */
#include "game/view/story/PanelBasicDialog.h"

#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/story/PanelCellDialogOption.h"
#include "game/world/event/TAVGameEventManager.h"
#include "game/world/event/node/QVMultiChoiceEvent.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"

const LayoutBindings<PanelBasicDialog> PanelBasicDialog::s_bindings = {
    member("bgColorLayer", &PanelBasicDialog::m_bgColorLayer),
    member("optionsLayer", &PanelBasicDialog::m_optionsLayer),
    member("labelName", &PanelBasicDialog::m_labelName),
    member("labelMessage", &PanelBasicDialog::m_labelMessage),
};

void PanelBasicDialog::setNPCName(const std::string& text) {
    engine::log("setNPCName: %s", text.c_str());
    setText(m_labelName, text);
}

void PanelBasicDialog::setMessage(const std::string& text) {
    engine::log("setMessage: %s", text.c_str());
    setText(m_labelMessage, text);
}

void PanelBasicDialog::setReplyMessage(const std::string& text) {
    engine::log("setReplyMessage: %s", text.c_str());
    // A reply is a list with one answer, whose icon stays at the default 0.
    setOptions({{.text = text}});
}

void PanelBasicDialog::setOptions(const TAVChoiceMenuParam& options) {
    if (!m_optionsLayer) return;
    // The old list is removed first, so a second call replaces the answers instead of stacking
    // them.
    m_optionsLayer->removeAllChildren();
    addListTo<PanelCellDialogOptionTable>(m_optionsLayer, this)->updateMenuList(options);
}

void PanelBasicDialog::onLoadCompleted() {
    if (m_bgColorLayer) m_bgColorLayer->setColor({19, 29, 38});
}

void PanelBasicDialog::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*answer*/) {
    m_selectedOption = group->getSelectedIndex();
    TAVGameEventManager* story = TAVGameEventManager::instance();
    // Taken before the popup goes, so the event that gets completed is the one the player
    // answered, and the reference keeps it alive until then.
    const engine::Ref<QVGameEvent> event = story->getCurrentEvent();
    auto* choice = dynamic_cast<QVMultiChoiceEvent*>(event.get());
    if (m_viewType == Choice && choice) choice->setOptionWithIndex(m_selectedOption);

    // The popup goes first, because the next event may open the next dialog. `onClose` would end the story.
    const engine::Ref<TAVBasePopupView> popup = TAVBasePopupView::around(this);
    if (popup) popup->removeFromParent();
    // Without a started event there is nothing to complete, and the index goes to the m_onOption
    // callback instead.
    if (story->isEventStarted())
        story->completeEvent(event);
    else
        m_onOption(this, &m_selectedOption);
}
