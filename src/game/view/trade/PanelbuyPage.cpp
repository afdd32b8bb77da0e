#include "game/view/trade/PanelbuyPage.h"

#include <algorithm>

#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/trade/PanelBuy.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelbuyPage> PanelbuyPage::s_bindings = {
    member("itemLabel0", &PanelbuyPage::m_labels, 0),
    member("itemLabel1", &PanelbuyPage::m_labels, 1),
    member("itemLabel2", &PanelbuyPage::m_labels, 2),
    member("itemLabel3", &PanelbuyPage::m_labels, 3),
    member("itemLabel4", &PanelbuyPage::m_labels, 4),
    member("itemLabel5", &PanelbuyPage::m_labels, 5),
    member("itemLabel6", &PanelbuyPage::m_labels, 6),
    member("itemLabel7", &PanelbuyPage::m_labels, 7),
    member("itemLabel8", &PanelbuyPage::m_labels, 8),
    member("itemLabel9", &PanelbuyPage::m_labels, 9),
    member("itemLabel10", &PanelbuyPage::m_labels, 10),
    member("itemLabel11", &PanelbuyPage::m_labels, 11),
    member("itemPosition0", &PanelbuyPage::m_positions, 0),
    member("itemPosition1", &PanelbuyPage::m_positions, 1),
    member("itemPosition2", &PanelbuyPage::m_positions, 2),
    member("itemPosition3", &PanelbuyPage::m_positions, 3),
    member("itemPosition4", &PanelbuyPage::m_positions, 4),
    member("itemPosition5", &PanelbuyPage::m_positions, 5),
    member("itemPosition6", &PanelbuyPage::m_positions, 6),
    member("itemPosition7", &PanelbuyPage::m_positions, 7),
    member("itemPosition8", &PanelbuyPage::m_positions, 8),
    member("itemPosition9", &PanelbuyPage::m_positions, 9),
    member("itemPosition10", &PanelbuyPage::m_positions, 10),
    member("itemPosition11", &PanelbuyPage::m_positions, 11),
};

void PanelbuyPage::setTradeGoodModelList(const std::vector<engine::Ref<TAVTradeGood>>& goods, int start) {
    m_goods = goods;
    const auto first = static_cast<size_t>(std::max(start, 0));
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
    if (m_selectedIcon) m_selectedIcon->setSelectVisible(false);
    m_selectedIcon = dynamic_cast<ItemIcon*>(icon);
    if (m_selectedIcon) m_selectedIcon->setSelectVisible(true);
    auto* good = dynamic_cast<TAVTradeGood*>(object);
    if (good && m_buyPage) m_buyPage->refreshInfoViewByTradeGood(good);
}
