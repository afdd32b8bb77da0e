#pragma once

#include "game/view/popup/PanelConfirmListener.h"
#include "platform/engine/base/Object.h"

/// What follows when the connection is lost for good: the player goes on, or leaves for the title.
class TAVNetworkActionListener : public engine::Object, public PanelConfirmListener {
public:
    static TAVNetworkActionListener* instance();

    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* dialog) override;
};
