#pragma once

#include "game/view/social/FriendsPopup.h"

/// The player's friends, in a window of their own.
class TAVRelationPopupView : public FriendsPopup {
public:
    static TAVRelationPopupView* create();
    TAVRelationPopupView();

    /// The menu stays open while the player writes a letter, so that he can write to the same friend again.
    void onMenuSelected(MenuPopupView* menu, const std::string& text) override;
    void confrimCancelPressed(PanelConfirm* dialog) override;
};
