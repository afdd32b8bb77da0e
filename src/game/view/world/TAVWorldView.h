#pragma once

#include "game/view/popup/PanelConfirmListener.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

class PanelNewWorld;

/// The layers over the map: one for touches, one with the player's menus. It also asks whether to end the
/// game.
class TAVWorldView : public engine::Layer, public PanelConfirmListener {
public:
    static TAVWorldView* create();
    TAVWorldView();

    PanelNewWorld* getPanelNewWorld() const;  ///< Null when its layout is missing.

    // These pass the call on to the menus, if there are any
    void refreshAllButtonStatus();
    void setMenuDiaplay(bool isOpen);
    void refershChatTextView();
    void refreshUIStartFindPath();
    void refreshUIEndFindPath();
    void updateNPCFinderButton();

    void onKeyReleased(int code) override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm*) override {}

private:
    engine::Weak<PanelNewWorld> m_panelNewWorld;
};
