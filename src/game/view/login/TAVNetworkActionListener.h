#pragma once

#include "game/view/popup/PanelConfirmListener.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Weak.h"

class TAVConfirmPopupView;

/// Asks the player what to do when the connection is lost for good: connect again, or return to the title.
/// The network stands still until he answers. So the question must stay open when the scene changes.
class TAVNetworkActionListener : public engine::Object, public PanelConfirmListener {
public:
    static TAVNetworkActionListener* instance();

    void ask();
    void askAgain();  ///< Called once a frame. Shows the open question again when the scene has changed.

    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* dialog) override;

private:
    bool m_isAsking = false;
    engine::Weak<TAVConfirmPopupView> m_dialog;
};
