#pragma once

#include <vector>

#include "game/data/item/TAVTradeGood.h"
#include "game/view/LayoutView.h"
#include "game/view/trade/TradePage.h"

namespace engine {
class Button;
}

/// The goods of others. The server sends them page by page, the next one when the list is dragged past its
/// end.
class PanelBuy : public LayoutView<PanelBuy, TradePage> {
public:
    static constexpr const char* LAYOUT = "buyView";
    static const LayoutBindings<PanelBuy> s_bindings;

    using Goods = std::vector<engine::Ref<TAVTradeGood>>;

    void browseGoods(bool showAll);                       ///< The first ones of all, or else the next page.
    void refreshBuyListView(const Goods& goods);          ///< The server has answered.
    void refreshInfoViewByTradeGood(TAVTradeGood* good);  ///< Null is none.
    void reset();                                         ///< Nothing is selected, nor shown.

    void onLoadCompleted() override;
    void onEnter() override;
    void scrollViewDidScroll(engine::ScrollView* view, const engine::Point& maxOffset,
                             const engine::Point& offset) override;

private:
    void showGood(TAVTradeGood* good) override { refreshInfoViewByTradeGood(good); }
    void showFound(const Goods& goods);
    void showNextPage(const Goods& goods);
    void showGoods();  ///< From the first one on.

    void onSearchPressed();
    void onShowAllPressed();

    engine::Weak<engine::Layer> m_itemLayer;
    engine::Weak<engine::Button> m_searchButton;
    engine::Weak<engine::Label> m_labNoGoods;

    Goods m_goods;  // as they are listed
    bool m_hasAsked = false;
    bool m_isEndReached = false;
    bool m_isLoadingMore = false;  // until that page has been shown
    bool m_showsAll = false;       // the last request was for the first ones of all
};
