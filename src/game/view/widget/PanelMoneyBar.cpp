#include "game/view/widget/PanelMoneyBar.h"

#include "game/data/item/TAVShopItem.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/world/CWorld.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelMoneyBar> PanelMoneyBar::s_bindings = {
    member("money1", &PanelMoneyBar::m_money1),
    member("money3", &PanelMoneyBar::m_money3),
    handler("onPayPressed", &PanelMoneyBar::onPayPressed),
};

void PanelMoneyBar::onEnter() {
    LayoutView::onEnter();
    scheduleUpdate();
}

void PanelMoneyBar::update(float /*seconds*/) {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    const auto show = [](engine::Label* label, int& shown, int money) {
        if (money == shown) return;
        shown = money;
        setText(label, std::to_string(money));
    };
    show(m_money1, m_shownMoney1, player->get(TAVAttrID::Money1));
    show(m_money3, m_shownMoney3, player->get(TAVAttrID::Money3));
}

void PanelMoneyBar::onPayPressed() {
    constexpr int kRecharge = 3;
    constexpr bool kPressTheTab = true;  // pressing it asks the server for the offers
    TAVSceneManager::gotoShop({}, kRecharge, kPressTheTab);
}
