#pragma once

#include <string>

#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/story/PanelBasicDialog.h"

/// A dialog in which an NPC waits for an answer. When the player closes it without an answer, the story ends.
class TAVBasicDialogPopupView : public TAVBasePopupView {
public:
    static TAVBasicDialogPopupView* create();  ///< Null when its layout is missing.

    void setNPCName(const std::string& text) { m_dialog->setNPCName(text); }
    void setMessage(const std::string& text) { m_dialog->setMessage(text); }
    void setReplyMessage(const std::string& text) { m_dialog->setReplyMessage(text); }  ///< The only answer.
    void setOptions(const TAVChoiceMenuParam& options) { m_dialog->setOptions(options); }
    void setViewType(PanelBasicDialog::ViewType type) { m_dialog->setViewType(type); }

    // These are only called when no story runs
    void setOnOptionAction(const engine::NodeCall& action) { m_dialog->setOnOptionAction(action); }
    void setOnCloseAction(const engine::NodeCall& action) { m_onClose = action; }

    void onClose() override;

private:
    explicit TAVBasicDialogPopupView(PanelBasicDialog* dialog);

    engine::Ref<PanelBasicDialog> m_dialog;
    engine::NodeCall m_onClose;
};
