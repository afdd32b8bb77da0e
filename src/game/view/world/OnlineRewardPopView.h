#pragma once

#include "game/view/popup/TAVBasePopupView.h"

class PanelOnlineRewardView;

/// The gifts for staying in the game. While it is open, the next one that is announced shows in it.
class OnlineRewardPopView : public TAVBasePopupView {
public:
    static OnlineRewardPopView* create();
    static void refreshIfOpen();  ///< With the gift that TAVNotificationMgr has by now.
    OnlineRewardPopView();

    void setOnlineInfoIndex(int currentRewardID);  ///< Which one the player waits for.

private:
    engine::Ref<PanelOnlineRewardView> m_page;
};
