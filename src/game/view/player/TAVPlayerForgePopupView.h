#pragma once

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/popup/TAVBasePopupView.h"

class PanelForgeItemInfo;

/// The blacksmith's work on one thing that the player wears, without the way to the blacksmith.
class TAVPlayerForgePopupView : public TAVBasePopupView {
public:
    enum Kind { Improve = 0, Gems = 1, Make = 2 };
    static constexpr int TAG = 1008;  ///< By which the window finds it when the server has answered.

    static TAVPlayerForgePopupView* create();
    TAVPlayerForgePopupView();

    void setPlayerItemInfo(TAVPlayerItem* item, int kind);
    void refreshViewByPlayerItem(TAVPlayerItem* item);  ///< Null changes nothing.

private:
    engine::Ref<TAVPlayerItem> m_item;
    engine::Weak<PanelForgeItemInfo> m_forge;
};
