#pragma once

#include <vector>

#include "game/data/item/TAVTradeGood.h"
#include "game/view/LayoutView.h"
#include "game/view/trade/TradePage.h"

namespace engine {
class Button;
}

/// The goods of other players. The server sends them page by page. The next page comes when the player drags
/// the list past its end.
class PanelBuy : public LayoutView<PanelBuy, TradePage> {
public:
    static constexpr const char* LAYOUT = "buyView";
    static const LayoutBindings<PanelBuy> s_bindings;

    using Goods = std::vector<engine::Ref<TAVTradeGood>>;

    /// Asks for the first page of all goods, or, with false, for the next page.
    void browseGoods(bool showAll);
    void refreshBuyListView(const Goods& goods);          ///< The server has answered.
    void pageIsRefused() { m_isLoadingMore = false; }     ///< The player can ask for it again.
    void refreshInfoViewByTradeGood(TAVTradeGood* good);  ///< Null shows that no good is selected.
    void reset();                                         ///< Selects nothing, and hides the details.

    void onLoadCompleted() override;
    void onEnter() override;
    void scrollViewDidScroll(engine::ScrollView* view, const engine::Point& maxOffset,
                             const engine::Point& offset) override;

private:
    void showGood(TAVTradeGood* good) override { refreshInfoViewByTradeGood(good); }
    void showFound(const Goods& goods);
    void showNextPage(const Goods& goods);
    void showGoods();  ///< Lists all goods of m_goods.

    void onSearchPressed();
    void onShowAllPressed();

    engine::Weak<engine::Layer> m_itemLayer;
    engine::Weak<engine::Button> m_searchButton;
    engine::Weak<engine::Label> m_labNoGoods;

    Goods m_goods;  // in the order of the list
    bool m_hasAsked = false;
    bool m_isEndReached = false;
    bool m_isLoadingMore = false;  // true until the next page has come or is refused
    bool m_showsAll = false;       // the last request was for the first page of all goods
};
