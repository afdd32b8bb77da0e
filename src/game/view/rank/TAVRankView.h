#pragma once

#include <vector>

#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/TAVTabViewListener.h"

class PanelChallengeLadder;
class PanelLadderExchange;
class PanelLadderRecord;
class PanelRanklistBase;
class TAVBattleLog;
class TAVLadder;
class TAVShopItem;

/// The window of the ladder, with four pages: opponents, best players, past fights, and goods that cost fame.
/// A press on a tab asks the server for the data of its page. The data of the first page comes with the
/// window.
class TAVRankView : public TAVBasePopupView, public TAVTabViewListener {
public:
    static TAVRankView* createView();
    TAVRankView();

    void refreshChallengeLadderView(const std::vector<engine::Ref<TAVLadder>>& opponents, int used);
    void refreshRankListView(const std::vector<engine::Ref<TAVLadder>>& entries, int ownRank, int resetTime);
    /// Also opens the tab of the past fights.
    void refreshLadderBattleLogView(const std::vector<engine::Ref<TAVBattleLog>>& battles);
    void refreshLadderExchangeView(const std::vector<engine::Ref<TAVShopItem>>& offers);
    void refreshLadderExchangeItemInfo();  ///< The player has paid.

    void onTabPressed(int index) override;
    void onClose() override;  ///< Back to the map.

private:
    engine::Ref<PanelChallengeLadder> m_challenge;
    engine::Ref<PanelRanklistBase> m_rankList;
    engine::Ref<PanelLadderRecord> m_records;
    engine::Ref<PanelLadderExchange> m_exchange;
};
