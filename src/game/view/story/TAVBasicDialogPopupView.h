#pragma once

#include <string>

#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/story/IconString.h"
#include "game/view/story/PanelBasicDialog.h"
#include "platform/engine/base/NodeCall.h"

/// An NPC waits for an answer. Closed without one, his story is over.
class TAVBasicDialogPopupView : public TAVBasePopupView {
public:
    static TAVBasicDialogPopupView* create();  ///< Null when its layout is missing.

    void setNPCName(const std::string& text);
    void setMessage(const std::string& text);
    void setReplyMessage(const std::string& text);  ///< The only answer.
    void setOptions(const TAVChoiceMenuParam& options);
    void setViewType(PanelBasicDialog::ViewType type);
    void setOnOptionAction(const engine::NodeCall& action);
    void setOnCloseAction(const engine::NodeCall& action);
};
