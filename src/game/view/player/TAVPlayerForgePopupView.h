#pragma once

#include "game/view/popup/TAVBasePopupView.h"

class PanelForgeItemInfo;
class TAVPlayerItem;

/// Offers the blacksmith's work on one item that the player wears. He doesn't have to go to the blacksmith.
class TAVPlayerForgePopupView : public TAVBasePopupView {
public:
    /// The player's window finds the popup by this tag when the server has answered.
    static constexpr int TAG = 1008;

    static TAVPlayerForgePopupView* create();
    TAVPlayerForgePopupView();

    void setPlayerItemInfo(TAVPlayerItem* item, int kind);  ///< A PanelForgeItemInfo::Kind.
    void refreshViewByPlayerItem(TAVPlayerItem* item);      ///< Null changes nothing.

private:
    engine::Weak<PanelForgeItemInfo> m_forge;
};
