#pragma once

#include "game/view/social/FriendsPopup.h"

/// The player's friends, in a window of their own.
class TAVRelationPopupView : public FriendsPopup {
public:
    static TAVRelationPopupView* create();
    TAVRelationPopupView();
};
