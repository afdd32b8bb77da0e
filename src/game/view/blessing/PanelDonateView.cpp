/*
 * Shows the player's donation progress, prices and next reward, and turns presses into server
 * requests. refreshView reads the player's data once and hands the parts to refreshCosts,
 * refreshTenAtOnce and refreshReward. A press changes no count here: it sends a request, and the
 * page shows new numbers the next time refreshView runs. Ten donations at once first go through a
 * confirmation dialog, whose answer comes back to confrimOkPressed.
 */
#include "game/view/blessing/PanelDonateView.h"

#include <utility>

#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/DonateReward.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/net/requests/BlessingRequests.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Pulse.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelDonateView> PanelDonateView::s_bindings = {
    member("titleText", &PanelDonateView::m_titleText),
    member("donateCount", &PanelDonateView::m_donateCount),
    member("rewardMoney", &PanelDonateView::m_rewardMoney),
    member("layerDonate1", &PanelDonateView::m_layerDonate1),
    member("layerDonate10", &PanelDonateView::m_layerDonate10),
    member("btnDonate1", &PanelDonateView::m_btnDonate1),
    member("btnDonate10", &PanelDonateView::m_btnDonate10),
    member("lblDonateCost1", &PanelDonateView::m_lblDonateCost1),
    member("lblDonateCost10", &PanelDonateView::m_lblDonateCost10),
    member("donateFree1", &PanelDonateView::m_donateFree1),
    member("donateFree10", &PanelDonateView::m_donateFree10),
    member("rewardTextTitle", &PanelDonateView::m_rewardTextTitle),
    member("rewardText", &PanelDonateView::m_rewardText),
    member("btnGetReward", &PanelDonateView::m_btnGetReward),
    handler("onDonate1", &PanelDonateView::onDonate1),
    handler("onDonate10", &PanelDonateView::onDonate10),
    handler("onGetRewardPressed", &PanelDonateView::onGetRewardPressed),
};

namespace {

// Price, pulse and request share this number, but the confirmation question spells out 10 in its
// text, so change both together.
constexpr int kMany = 10;               // donations at once
// The toast in onDonate10 names this level in its text and has to change with it.
constexpr int kFirstLevelWithMany = 5;  // a VIP level
// Tag given to the dialog in onDonate10 and compared in confrimOkPressed.
constexpr int kManyQuestion = 111;

/// Null when the player has taken all rewards.
engine::Ref<DonateReward> nextReward(int rewardedDonations) {
    TableRows<DonateReward> rewards;
    TAVGameDB::instance()->getAllDonateReward(rewards);
    // The first match is the nearest reward only if the rows come by rising donateCount. With
    // rewards at 10, 50 and 100 and 10 already rewarded, 10 > 10 fails and the row for 50 is
    // returned.
    for (const engine::Ref<DonateReward>& reward : rewards)
        if (reward->donateCount > rewardedDonations) return reward;
    return nullptr;
}

// A slot whose id or count is below 1 counts as empty and is left out, so the item table is not
// asked for it. Slots (50013, 3), (0, 0), (0, 0) give a single line ending in " x 3".
std::string textOf(const DonateReward& reward) {
    const std::pair<int32_t, int> items[] = {{reward.rewardItemID1, reward.rewardItemCount1},
                                             {reward.rewardItemID2, reward.rewardItemCount2},
                                             {reward.rewardItemID3, reward.rewardItemCount3}};
    std::string text;
    for (const auto& [id, count] : items)
        if (id >= 1 && count >= 1)
            text += CGameData::instance()->getItem(id)->name + " x " + std::to_string(count) + "\n";
    return text;
}

}  // namespace

void PanelDonateView::onLoadCompleted() {
    // Remembers the place from the layout before refreshTenAtOnce can move the layer. Read after
    // such a move, it would be kAloneX and the original place would be lost.
    if (m_layerDonate1) m_besideTenX = m_layerDonate1->x();
}

void PanelDonateView::onEnter() {
    LayoutView::onEnter();
    refreshView();
}

void PanelDonateView::onExit() {
    // Stops the pulses that refreshView started, before the base class leaves.
    for (engine::Button* button : {m_btnDonate1.get(), m_btnDonate10.get(), m_btnGetReward.get()})
        ::setPulsing(button, false);
    LayoutView::onExit();
}

void PanelDonateView::refreshView() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // Without player data the page keeps what it showed before.
    if (!player) return;
    const int donations = player->getDonateCount(), most = player->getMaxDonateCount();
    setText(m_donateCount, engine::formatted("捐献次数：%d/%d", donations, most));
    // The silver for a donation depends on the player's level, so it is worked out again at each
    // refresh.
    setText(m_rewardMoney, std::to_string(TAVGameCfg::getDonateExchangeMoney3(player->m_level)));
    refreshCosts(donations);
    refreshTenAtOnce(player->getRealVipLevel());
    ::setPulsing(m_btnDonate1, donations < most);
    ::setPulsing(m_btnDonate10, donations + kMany < most);
    refreshReward(*player);
}

void PanelDonateView::refreshCosts(int donations) {
    // The price depends on the donations already made as well as on the count. A cost of 0 or less
    // shows the free mark, while the label still prints the number, such as "X 0".
    const auto show = [donations](engine::Label* label, engine::Sprite* freeMark, int count) {
        const int cost = TAVGameCfg::getDonateCost(donations, count);
        setText(label, engine::formatted("X %d", cost));
        setShown(freeMark, cost <= 0);
    };
    show(m_lblDonateCost1, m_donateFree1, 1);
    show(m_lblDonateCost10, m_donateFree10, kMany);
}

/// Players one level below can already see the button, in grey. A payment can raise the level while the page
/// is open.
void PanelDonateView::refreshTenAtOnce(int vipLevel) {
    constexpr float kAloneX = 100;
    // At VIP 3 the layer for ten is hidden and the single donation moves to kAloneX. At VIP 4 both
    // layers show, with the ten button in grey. At VIP 5 the button turns normal. Each property is
    // set in both directions, so a repeated call also undoes the earlier state.
    const bool isOffered = vipLevel >= kFirstLevelWithMany - 1;
    setShown(m_layerDonate10, isOffered);
    if (m_layerDonate1) m_layerDonate1->setX(isOffered ? m_besideTenX : kAloneX);
    if (vipLevel < kFirstLevelWithMany)
        Buttons::setButtonToGray(m_btnDonate10);
    else
        Buttons::setButtonToNormal(m_btnDonate10);
}

void PanelDonateView::refreshReward(const TAVPlayer& player) {
    // With rewards at 10 and 50, 10 rewarded and 37 donated, the title names 50 and the button
    // stays still; it pulses from 50 donations on. Once nextReward returns null, the title says
    // that the maximum is reached and the reward text is emptied.
    const engine::Ref<DonateReward> reward = nextReward(player.getGetRewardDonateCount());
    ::setPulsing(m_btnGetReward, reward && player.getDonateCount() >= reward->donateCount);
    setText(m_rewardTextTitle, reward ? engine::formatted("累计捐献%d次可获得以下奖励", reward->donateCount)
                                      : "已达最大捐献次数");
    setText(m_rewardText, reward ? textOf(*reward) : "");
}

// ---- What a press does. The server decides what is allowed.

void PanelDonateView::onDonate1() {
    BlessingRequests::sendDonate(1);
}

void PanelDonateView::onDonate10() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    // Reads the level at the moment of the press instead of relying on how the button looked at
    // the last refresh.
    if (player->getRealVipLevel() < kFirstLevelWithMany) return Toasts::showToastText("该功能vip5开放");
    Popups::showConfirm(kManyQuestion, "确认捐献10次吗?", this);
}

void PanelDonateView::confrimOkPressed(PanelConfirm* dialog) {
    // Only the matching tag sends the donations, so the answer to another question does nothing.
    if (dialog->tag() == kManyQuestion) BlessingRequests::sendDonate(kMany);
}

void PanelDonateView::onGetRewardPressed() {
    // The request does not say which reward is meant.
    BlessingRequests::sendDonateGetReward();
}
