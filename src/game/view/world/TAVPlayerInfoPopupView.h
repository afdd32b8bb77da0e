#pragma once

#include "game/view/popup/TAVBasePopupView.h"

class PanelPlayerInfo;
class TAVPlayerInfo;

/// The card of another player, in a window with his name.
class TAVPlayerInfoPopupView : public TAVBasePopupView {
public:
    static TAVPlayerInfoPopupView* create();
    TAVPlayerInfoPopupView();

    void initViewByData(const TAVPlayerInfo* info);
    void setViewType(int viewType);  ///< A PanelPlayerInfo::VIEW_TYPE. Comes after the data.

private:
    engine::Weak<PanelPlayerInfo> m_card;
};
