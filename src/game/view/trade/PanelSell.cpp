/*
 * Shows the player's own goods beside the details of the selected one, and their number against
 * the limit. New goods fill the table first, then a row is selected and its good goes to the info
 * view. If no row can be selected, the info view is hidden. The sell button opens the choice of
 * item types as long as the limit isn't reached.
 */
#include "game/view/trade/PanelSell.h"

#include "game/data/config/TAVGameCfg.h"
#include "game/view/trade/ItemTypeView.h"
#include "game/view/trade/PanelCellTradeGood.h"
#include "game/view/trade/PanelTradeItemInfo.h"
#include "game/view/widget/Toasts.h"
#include "game/world/trade/TradeMgr.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Scene.h"

const LayoutBindings<PanelSell> PanelSell::s_bindings = {
    member("infoLayer", &PanelSell::m_infoLayer),
    member("tableContentLayer", &PanelSell::m_tableContentLayer),
    member("sellButton", &PanelSell::m_sellButton),
    member("sellCountLab", &PanelSell::m_sellCountLab),
    handler("onSellPressed", &PanelSell::onSellPressed),
};

void PanelSell::updateSellTable(const std::vector<engine::Ref<TAVTradeGood>>& goods) {
    setText(m_sellCountLab, engine::formatted("%zu/%d", goods.size(), TAVGameCfg::MAX_TRADE_GOOD_COUNT));
    if (m_table) m_table->updateSellTradeGoodList(goods, TradeType::Own);
    const PanelCellTradeGoodData* selected = m_table ? m_table->selectSomething() : nullptr;
    if (selected)
        showGood(selected->getTradeGood());
    else
        setShown(itemInfo(), false);
}

void PanelSell::showGood(TAVTradeGood* good) {
    PanelTradeItemInfo* info = itemInfo();
    if (!info) return;
    info->setVisible(true);
    info->refreshViewByTradeGood(good, true, PanelTradeItemInfo::Own);
}

void PanelSell::onSellPressed() {
    const size_t limit = TAVGameCfg::MAX_TRADE_GOOD_COUNT;
    // Asks TradeMgr rather than the table. Reaching the limit is enough to refuse, because the new
    // good would exceed it.
    if (TradeMgr::instance()->getSellTradeList().size() >= limit)
        return Toasts::showToastText("已达到最大寄卖数量！");
    if (engine::Scene* stage = scene()) stage->addChild(ItemTypeView::create());
}
