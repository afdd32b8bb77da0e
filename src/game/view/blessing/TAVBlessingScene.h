#pragma once

#include "game/view/blessing/TAVBlessingView.h"
#include "game/view/scene/WindowScene.h"

/// Donation and prayer.
class TAVBlessingScene : public WindowScene<TAVBlessingView> {
public:
    TAVBlessingScene() : WindowScene(SYNCS_STEPS) {}

    void refreshBlessView(BlessViewType page);  ///< Passes the call to the window.

    void onEnter() override;
};
