/*
 * Shows up to twelve goods of a longer list as icons with names. Each icon carries its good, which
 * comes back with the tap and is passed on to PanelBuy.
 */
#include "game/view/trade/PanelbuyPage.h"

#include <algorithm>

#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/trade/PanelBuy.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelbuyPage> PanelbuyPage::s_bindings = {
    members("itemLabel%d", 0, &PanelbuyPage::m_labels),
    members("itemPosition%d", 0, &PanelbuyPage::m_positions),
};

void PanelbuyPage::setTradeGoodModelList(const std::vector<engine::Ref<TAVTradeGood>>& goods, int start) {
    m_goods = goods;
    const auto first = static_cast<size_t>(std::max(start, 0));
    // With 30 goods and a start of 24, places 0 to 5 get goods 24 to 29, and the other six aren't
    // touched.
    for (size_t i = 0; i < GOODS && first + i < goods.size(); ++i) {
        TAVTradeGood* good = goods[first + i];
        setText(m_labels[i], CGameData::instance()->getItem(good->m_goodID)->name);
        ItemIcon* icon = ItemIcon::showIn(m_positions[i], good->m_goodID);
        if (!icon) continue;
        icon->userObject = good;
        icon->listener = this;
    }
}

void PanelbuyPage::setBuyPage(PanelBuy* page) {
    m_buyPage = page;
}

void PanelbuyPage::onItemIconPressed(engine::Node* icon, engine::Object* object) {
    // Unmarking comes first, so a second tap on the same icon leaves it marked.
    if (m_selectedIcon) m_selectedIcon->setSelectVisible(false);
    m_selectedIcon = dynamic_cast<ItemIcon*>(icon);
    if (m_selectedIcon) m_selectedIcon->setSelectVisible(true);
    auto* good = dynamic_cast<TAVTradeGood*>(object);
    if (good && m_buyPage) m_buyPage->refreshInfoViewByTradeGood(good);
}
