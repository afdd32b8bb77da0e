#pragma once

#include "game/view/social/FriendsPopup.h"

/// The player's friends, in a window of their own.
class TAVRelationPopupView : public FriendsPopup {
public:
    static TAVRelationPopupView* create();
    TAVRelationPopupView();

    /// To write, the menu stays open: the next letter may go to the same friend.
    void onMenuSelected(MenuPopupView* menu, const std::string& text) override;
    void confrimCancelPressed(PanelConfirm* dialog) override;
};
