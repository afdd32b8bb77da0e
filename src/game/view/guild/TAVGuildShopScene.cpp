/*
 * Asks the server for the offers of the guild shops and hands the answers to the window. Requests
 * start as actions: entering the scene posts the one for the first tab, and the window posts the
 * one for the second tab when the player opens it.
 */
#include "game/view/guild/TAVGuildShopScene.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/net/requests/ShopRequests.h"

void TAVGuildShopScene::onEnter() {
    WindowScene::onEnter();
    TAVActionManager::instance()->addAction(TAVActionType::GuildShopFirstTab);
}

void TAVGuildShopScene::actionDidExecute(TAVAction* action) {
    constexpr bool kIsAsked = true;
    if (!getView()) return;
    if (action->type == TAVActionType::GuildShopFirstTab) {
        ShopRequests::sendBrowseShop(TAVGameCfg::GUILD_SHOP_MONEY1);
        getView()->setMoeny1ShopInit(kIsAsked);
    } else if (action->type == TAVActionType::GuildShopSecondTab) {
        ShopRequests::sendBrowseShop(TAVGameCfg::GUILD_SHOP_POINTS);
        // Set when the request goes out, not when the offers arrive, so onTabPressed doesn't post
        // the action again while the answer is on its way.
        getView()->setPointShopInit(kIsAsked);
    }
}

void TAVGuildShopScene::refreshShopItemList(const std::vector<engine::Ref<TAVShopItem>>& offers) {
    if (getView()) getView()->updateCurShopItemView(offers);
}

void TAVGuildShopScene::refreshPlayerPoint() {
    if (getView()) getView()->refreshPlayerPoint();
}
