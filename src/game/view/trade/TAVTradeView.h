#pragma once

#include <vector>

#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/TAVTabViewListener.h"

class PanelBuy;
class PanelSell;
class TAVTradeGood;

/// The window of the trade house, where players buy from each other.
class TAVTradeView : public TAVBasePopupView, public TAVTabViewListener {
public:
    static TAVTradeView* createView();
    TAVTradeView();
    ~TAVTradeView() override;

    void updateSellList();  ///< From what TradeMgr holds.
    /// Shows the player's own goods.
    void updateSellTable(const std::vector<engine::Ref<TAVTradeGood>>& goods);
    /// Shows the goods of other players.
    void refreshBuyListView(const std::vector<engine::Ref<TAVTradeGood>>& goods);
    void pageIsRefused();  ///< The server doesn't send the next page of them.

    void onTabPressed(int index) override;
    void onClose() override;  ///< Back to the map.

private:
    engine::Ref<PanelBuy> m_buyPage;
    engine::Ref<PanelSell> m_sellPage;
};
