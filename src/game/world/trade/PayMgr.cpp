/*
 * Carries one chosen offer from the choice to the payment. setPayInfo stores it, sendPayOrder
 * sends its id to the server, and doPay compares the answer with it before the platform is called.
 * The stored offer is the only link between these steps: replacing it while an order is under way
 * makes the answer for the earlier offer fail.
 */
#include "game/world/trade/PayMgr.h"

#include <map>
#include <string>

#include "game/data/TAVActionManager.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/login/TAVLoginInfo.h"
#include "game/data/login/TAVRegion.h"
#include "game/data/phone/AndroidSDKHelper.h"
#include "game/data/phone/JsonHelper.h"
#include "game/data/phone/TalkingdataMgr.h"
#include "game/data/player/OwnCharacter.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/login/CLoginContext.h"
#include "game/net/requests/RechargeRequests.h"

namespace {

/// What the platform wants to know of an order.
std::string orderJson(int32_t orderID, const TAVPayInfo& offer, const TAVPlayer& player) {
    const std::string diamonds = std::to_string(offer.diamond);
    // Numbers are written as text because the map holds strings only. An offer of 60 diamonds
    // gives an itemCount of "60" and an itemName of "60钻石".
    std::map<std::string, std::string> order = {
        {"balance", std::to_string(player.getMoney1())},
        {"guildName", player.m_myGuildData ? player.m_myGuildData->name : "无"},
        {"itemCount", diamonds},
        {"itemName", diamonds + "钻石"},
        {"orderID", std::to_string(orderID)},
        {"playerID", std::to_string(player.m_id)},
        {"playerLevel", std::to_string(player.m_level)},
        {"playerName", player.m_name},
        {"price", std::to_string(offer.price)},
        {"serverID", "0"},
        {"vipLevel", std::to_string(player.getVipExpireLevel())},
    };
    const TAVLoginInfo* login = CLoginContext::instance()->getLoginInfo();
    // These two keys are present even without a login, while regionName is left out when no region
    // is selected.
    order["accessToken"] = login ? login->m_key : "";
    order["channelUID"] = login ? login->m_channelUID : "";
    if (const TAVRegion* region = CLoginContext::instance()->getSelectedRegion()) {
        order["regionName"] = region->name;
    }
    return JsonHelper::createJsonByMap(order);
}

}  // namespace

PayMgr* PayMgr::instance() {
    return OwnCharacter::part<PayMgr>();
}

void PayMgr::sendPayOrder() {
    if (payInfo) RechargeRequests::sendPayOrder(payInfo->id);
}

void PayMgr::doPay(int32_t orderID, int32_t offerID) {
    // On a mismatch the stored offer stays, so the answer that belongs to it can still be paid.
    if (!payInfo || payInfo->id != offerID) {
        TAVActionManager::instance()->showToast("失败!");
        return;
    }
    // This is reported before the player's record is looked up, so it happens even when no payment
    // follows.
    TalkingdataMgr::instance()->doChargeRequest(orderID, offerID, payInfo->price, payInfo->diamond);
    if (const TAVPlayer* player = OwnCharacter::record()) {
        AndroidSDKHelper::doPay(orderJson(orderID, *payInfo, *player));
    } else {
        TAVActionManager::instance()->showToast("支付玩家信息错误！");
    }
    // Comes last, since the steps above read the offer. From here on, a second answer for the same
    // order ends in the failure message, unless an offer has been chosen again.
    payInfo = nullptr;
}
