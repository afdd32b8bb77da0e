#pragma once

#include "game/view/popup/PanelConfirmListener.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Weak.h"

class TAVConfirmPopupView;

/// Asks what follows when the connection is lost for good: the player goes on, or leaves for the title. Until
/// there is an answer the network stands still, so the question goes with no scene.
class TAVNetworkActionListener : public engine::Object, public PanelConfirmListener {
public:
    static TAVNetworkActionListener* instance();

    void ask();
    void askAgain();  ///< Once a frame: over a scene that doesn't show the open question.

    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* dialog) override;

private:
    bool m_isAsking = false;
    engine::Weak<TAVConfirmPopupView> m_dialog;
};
