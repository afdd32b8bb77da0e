/*
 * Builds the page of own goods on TradePage: the layout supplies the layer for the list, and
 * updateSellTable brings in the goods.
 */
#pragma once

#include <vector>

#include "game/data/item/TAVTradeGood.h"
#include "game/view/LayoutView.h"
#include "game/view/trade/TradePage.h"

namespace engine {
class Button;
}

/// The player's own goods, and a button to sell another item.
class PanelSell : public LayoutView<PanelSell, TradePage> {
public:
    static constexpr const char* LAYOUT = "sellView";
    static const LayoutBindings<PanelSell> s_bindings;

    void updateSellTable(const std::vector<engine::Ref<TAVTradeGood>>& goods);

    // The layer comes from the layout, so the list can't be added any earlier.
    void onLoadCompleted() override { addList(m_tableContentLayer); }

private:
    void showGood(TAVTradeGood* good) override;
    void onSellPressed();

    engine::Weak<engine::Layer> m_tableContentLayer;
    engine::Weak<engine::Button> m_sellButton;
    engine::Weak<engine::Label> m_sellCountLab;
};
