#pragma once

#include "game/view/popup/TAVBasePopupView.h"

class TAVPlayerItem;

/// The blacksmith's work on one thing that the player wears.
class TAVPlayerForgePopupView : public TAVBasePopupView {
public:
    static constexpr int TAG = 1008;

    void refreshViewByPlayerItem(TAVPlayerItem* item);
};
