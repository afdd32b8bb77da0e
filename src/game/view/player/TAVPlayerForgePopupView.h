#pragma once

#include "game/view/popup/TAVBasePopupView.h"

class PanelForgeItemInfo;
class TAVPlayerItem;

/// The blacksmith's work on one thing that the player wears, without the way to the blacksmith.
class TAVPlayerForgePopupView : public TAVBasePopupView {
public:
    static constexpr int TAG = 1008;  ///< By which the window finds it when the server has answered.

    static TAVPlayerForgePopupView* create();
    TAVPlayerForgePopupView();

    void setPlayerItemInfo(TAVPlayerItem* item, int kind);  ///< A PanelForgeItemInfo::Kind.
    void refreshViewByPlayerItem(TAVPlayerItem* item);      ///< Null changes nothing.

private:
    engine::Weak<PanelForgeItemInfo> m_forge;
};
