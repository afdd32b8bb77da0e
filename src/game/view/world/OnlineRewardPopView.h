#pragma once

#include "game/view/popup/TAVBasePopupView.h"

class PanelOnlineRewardView;

/// The gifts for staying in the game. It shows which gift comes next.
class OnlineRewardPopView : public TAVBasePopupView {
public:
    static OnlineRewardPopView* create();
    static void refreshIfOpen();  ///< If the popup is open, shows the next gift of TAVNotificationMgr.
    OnlineRewardPopView();

    void setOnlineInfoIndex(int currentRewardID);  ///< Which one the player waits for.

private:
    engine::Ref<PanelOnlineRewardView> m_page;
};
