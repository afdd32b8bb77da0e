/*
 * Lets the player pick a dungeon from a list and shows its costs, tries and the button that fits
 * his situation. initDungeonList builds the list and selects the first row. From then on a pick
 * arrives in cellSelected and goes through setSelectIndex to refreshView, which reads the
 * selection back from the list. Purchases first ask a question, and the answer comes back in
 * confrimOkPressed. The energy text doesn't depend on the selection and is updated each frame.
 */
#include "game/view/dungeon/PanelDungeonBase.h"

#include "engine/gui/QVCellDataGroup.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/player/TAVVip.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVPlayerDungeon.h"
#include "game/net/requests/DungeonRequests.h"
#include "game/view/dungeon/DungeonViewHelper.h"
#include "game/view/dungeon/PanelCellDungeonList.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/team/MayWalk.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"

using engine::formatted;
using engine::log;
using engine::Ref;

namespace {

// Tags of the confirm dialogs. confrimOkPressed tells by them which question the player has
// answered.
enum Question { BuyEnergy = 1, BuyChallenge = 2 };

}  // namespace

const LayoutBindings<PanelDungeonBase> PanelDungeonBase::s_bindings = {
    member("infoLayer", &PanelDungeonBase::m_infoLayer),
    member("challengeCount", &PanelDungeonBase::m_challengeCount),
    member("costEnergy", &PanelDungeonBase::m_costEnergy),
    member("dungeonDesc", &PanelDungeonBase::m_dungeonDesc),
    member("energyInfo", &PanelDungeonBase::m_energyInfo),
    member("nameAndLv", &PanelDungeonBase::m_nameAndLv),
    member("timeInfo", &PanelDungeonBase::m_timeInfo),
    member("vipText", &PanelDungeonBase::m_vipText),
    member("dungeonIcon", &PanelDungeonBase::m_dungeonIcon),
    member("listLayer", &PanelDungeonBase::m_listLayer),
    member("goButton", &PanelDungeonBase::m_goButton),
    member("getRewardButton", &PanelDungeonBase::m_getRewardButton),
    member("enterButton", &PanelDungeonBase::m_enterButton),
    member("buyButton", &PanelDungeonBase::m_buyButton),
    member("raidsButton", &PanelDungeonBase::m_raidsButton),
    handler("onGoPressed", &PanelDungeonBase::onGoPressed),
    handler("onGetRewardPressed", &PanelDungeonBase::onGetRewardPressed),
    handler("onEnterButtonPressed", &PanelDungeonBase::onEnterButtonPressed),
    handler("onAddPressed", &PanelDungeonBase::onAddPressed),
    handler("onBuyPressed", &PanelDungeonBase::onBuyPressed),
    handler("onRaidsPressed", &PanelDungeonBase::onRaidsPressed),
};

PanelDungeonBase::PanelDungeonBase() {
    // Asks for the update call on each frame, which keeps the energy and its countdown current.
    scheduleUpdate();
}

PanelDungeonBase::~PanelDungeonBase() = default;

// ---- Choosing a dungeon

void PanelDungeonBase::initDungeonList(const TableRows<TAVDungeon>& dungeons, Mode mode) {
    if (!m_listLayer) return log("PanelDungeonBase m_listLayer == null");
    // Without dungeons the info layer is hidden and no list is made.
    setShown(m_infoLayer, !dungeons.empty());
    if (dungeons.empty()) return;
    // Has to be set before setSelectIndex below, because the refresh it starts chooses the buttons
    // by the mode.
    m_mode = mode;

    // The list becomes a child of this view, and m_listLayer only lends its box for the place and
    // size.
    m_list = addListTo<PanelCellDungeonListTable>(*this, m_listLayer->boundingBox(), this);
    m_list->updateDungeonList(dungeons);
    // Comes after the rows are filled in, so that there is a first row to select.
    setSelectIndex(0);
}

void PanelDungeonBase::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*data*/) {
    setSelectIndex(group->getSelectedIndex());
}

void PanelDungeonBase::setSelectIndex(int index) {
    if (m_list) m_list->select(index);
    refreshView();
}

TAVDungeon* PanelDungeonBase::getSelectedDungeon() const {
    // Both a missing list and a list without a selected row end in null, so callers have one case
    // to check.
    const PanelCellDungeonListData* row = m_list ? m_list->getSelectedData() : nullptr;
    return row ? row->getDungeon() : nullptr;
}

// ---- The selected dungeon

void PanelDungeonBase::refreshView() {
    const TAVDungeon* dungeon = getSelectedDungeon();
    if (!dungeon) return;
    // A negative icon number means that the dungeon has no picture. The sprite is then hidden, and
    // no path is built from the number.
    setShown(m_dungeonIcon, dungeon->icon >= 0);
    if (dungeon->icon >= 0) setPicture(m_dungeonIcon, DungeonViewHelper::getDungeonIconPath(dungeon->icon));
    setText(m_nameAndLv, dungeon->name);
    setText(m_dungeonDesc, dungeon->desc);
    setText(m_costEnergy, std::to_string(dungeon->reqEnergy));
    refreshChallengeCount(*dungeon);
    refreshButtonAction(*dungeon);
}

void PanelDungeonBase::refreshChallengeCount(const TAVDungeon& dungeon) {
    // A limit below 1 means that the tries are unlimited, so there is nothing to count or to buy,
    // and the VIP text is emptied.
    if (dungeon.challengeCount < 1) {
        setText(m_challengeCount, "不限");
        return setText(m_vipText, "");
    }
    CWorld* world = CWorld::instance();
    const int32_t bought = world->getExtDungeonChallengeCount(dungeon.id);
    std::string count =
        formatted("%d/%d", world->getMyPlayerDungeonChallengeCount(dungeon.id), dungeon.challengeCount);
    // With 1 try used, a limit of 3 and 2 tries bought, the text is "1/3(+2)". The bought tries
    // aren't added to the 3.
    if (bought > 0) count += formatted("(+%d)", bought);
    setText(m_challengeCount, count);

    const TAVPlayer* player = world->getMyPlayerData();
    // The number is how many extra tries the player may buy in all for this type of reward, not
    // how many he has left to buy.
    setText(m_vipText, player ? formatted("(当前VIP等级可以额外购买%d次)",
                                          player->getDungeonExtChallengeCount(dungeon.rewardType))
                              : "");
}

void PanelDungeonBase::refreshButtonAction(const TAVDungeon& dungeon) {
    // All buttons are hidden first, so each return below has to show only the one that it wants.
    for (engine::Button* button : {m_goButton.get(), m_getRewardButton.get(), m_enterButton.get(),
                                   m_buyButton.get(), m_raidsButton.get()}) {
        setShown(button, false);
    }
    CWorld* world = CWorld::instance();
    // A waiting reward comes before everything else: until it is collected, the player can neither
    // enter nor buy tries here.
    if (world->canGetDungeonReward(dungeon.id)) return setShown(m_getRewardButton, true);

    // With a limit of 3 and 2 tries bought, 5 are allowed. After the fourth try 4 < 5 holds and
    // the player may go on; after the fifth only the buy button is shown. A limit below 1 skips
    // the comparison.
    const int32_t allowed = dungeon.challengeCount + world->getExtDungeonChallengeCount(dungeon.id);
    const bool isTryLeft =
        dungeon.challengeCount < 1 || world->getMyPlayerDungeonChallengeCount(dungeon.id) < allowed;
    if (!isTryLeft) return setShown(m_buyButton, true);
    setShown(m_goButton, m_mode == Elsewhere);
    setShown(m_enterButton, m_mode == AtEntrance);
    // Sweeping is offered beside entering, so it too needs the player at the entrance and a try
    // left.
    setShown(m_raidsButton, m_mode == AtEntrance && canSweep(dungeon));
}

bool PanelDungeonBase::canSweep(const TAVDungeon& dungeon) {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    const TAVVip* vip = player ? player->getVip() : nullptr;
    // Both are needed: a VIP level that includes sweeping, and a player who may sweep this very
    // dungeon.
    return vip && vip->sweepDungeon && player->isSweepDungeon(dungeon.id);
}

// ---- Each frame

void PanelDungeonBase::update(float /*seconds*/) {
    updateEnergyUI();
}

void PanelDungeonBase::updateEnergyUI() {
    constexpr int kSecondsPerMinute = 60, kMinutesPerHour = 60;
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    // The remaining time is in milliseconds. For example, 125000 gives 125 seconds, which is 2
    // minutes and 5 seconds and is shown as "(02:05)".
    const int64_t seconds = player->getEnergyUpdateRemainTime() / 1000;
    const Energy energy{.points = player->getRealEnergy(),
                        .minutes = static_cast<int>(seconds / kSecondsPerMinute % kMinutesPerHour),
                        .seconds = static_cast<int>(seconds % kSecondsPerMinute)};
    // This runs on each frame, but the labels are written only when the points or the shown time
    // have changed, about once a second during a countdown.
    if (energy == m_shownEnergy) return;
    m_shownEnergy = energy;
    setText(m_energyInfo, formatted("%d/%d", energy.points, TAVGameCfg::MAX_ENERGY));
    setText(m_timeInfo, formatted("(%02d:%02d)", energy.minutes, energy.seconds));
}

// ---- Ways out of the window. Closing it may delete this view, so the code after that uses no members.

void PanelDungeonBase::onGoPressed() {
    // The selection is read through the list in this view, so it has to be taken before the popup
    // closes. The Ref keeps the dungeon alive after that.
    const Ref<TAVDungeon> dungeon = getSelectedDungeon();
    TAVBasePopupView::removeAround(this);
    // The popup is closed by now even if there is no dungeon or the player may not walk.
    if (!dungeon || !mayWalk()) return;
    FindPathMgr::instance()->startFindPath(dungeon->rebornMap, dungeon->rebornGx, dungeon->rebornGy);
}

void PanelDungeonBase::onGetRewardPressed() {
    const Ref<TAVDungeon> dungeon = getSelectedDungeon();
    TAVBasePopupView::removeAround(this);
    // Only notes in the world which dungeon's reward is due. The reward itself isn't claimed here.
    if (dungeon) CWorld::instance()->setRewardDungeonID(dungeon->id);
}

void PanelDungeonBase::onEnterButtonPressed() {
    const Ref<TAVDungeon> dungeon = getSelectedDungeon();
    TAVBasePopupView::removeAround(this);
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!dungeon || !player || !CWorld::instance()->getMyPlayer()) return;
    // Energy equal to the cost is enough. The popup is already closed at this point, so the player
    // sees the toast without it.
    if (player->getRealEnergy() < dungeon->reqEnergy) return Toasts::showToastText("活力不足！");
    TAVActionManager::instance()->addAction(new TAVAction(TAVActionType::EnterDungeon, dungeon->id));
}

// ---- Purchases, and sweeping a dungeon

void PanelDungeonBase::onAddPressed() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return log("player is null");
    // Energy can also be above the maximum, and then there is nothing to refill either.
    if (player->getRealEnergy() >= player->getMaxEnergy()) return Toasts::showToastText("活力已经是满的了");
    // The number of the purchase about to be made. With none bought yet it is 1, which is free.
    // With 3 bought and a maximum of 3 it is 4, and is refused.
    const int32_t purchase = player->getBuyEnergyCount() + 1;
    if (purchase > player->getBuyEnergyMaxCount()) return Toasts::showToastText("已经达到最大购买次数");
    Popups::showConfirm(BuyEnergy,
                        purchase == 1
                            ? "每天第1次恢复活力免费，是否免费恢复满活力?"
                            : formatted("花费%d钻石恢复满活力?", TAVGameCfg::getBuyEnergyCost(purchase)),
                        this);
}

void PanelDungeonBase::onBuyPressed() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return log("player is null");
    const TAVDungeon* selected = getSelectedDungeon();
    // The limit and the reward type are read from the game data by the selected dungeon's id, not
    // from the record in the list.
    const Ref<TAVDungeon> dungeon = selected ? CGameData::instance()->getDungeon(selected->id) : nullptr;
    const TAVPlayerDungeon* progress = dungeon ? player->getPlayerDungeon(dungeon->id) : nullptr;
    // Also covers the case that nothing is selected, or that the player has no record for this
    // dungeon. The press then has no effect.
    if (!progress) return;
    // Compares with the dungeon's own limit, without bought tries. With 2 of 3 tries used, the
    // purchase is refused.
    if (progress->m_challengeCount < dungeon->challengeCount)
        return Toasts::showToastText("还有挑战次数没有使用完");
    if (progress->m_extChallengeCount >= player->getDungeonExtChallengeCount(dungeon->rewardType))
        return Toasts::showToastText("已经达到最大购买次数");
    // The price depends on the number of the purchase: after 2 bought tries, this asks for the
    // cost of the third.
    const int cost = TAVGameCfg::getBuyChlTimesCost(progress->m_extChallengeCount + 1);
    Popups::showConfirm(BuyChallenge, formatted("花费%d钻石购买1次挑战次数?", cost), this);
}

void PanelDungeonBase::confrimOkPressed(PanelConfirm* dialog) {
    TAVActionManager* actions = TAVActionManager::instance();
    if (dialog->tag() == BuyEnergy) actions->addAction(TAVActionType::BuyEnergy);
    // The dungeon isn't stored with the question. It is the one selected when the player agrees,
    // and without a selection nothing is bought.
    const TAVDungeon* dungeon = getSelectedDungeon();
    if (dialog->tag() == BuyChallenge && dungeon)
        actions->addAction(new TAVAction(TAVActionType::BuyChallenges, dungeon->id));
}

void PanelDungeonBase::onRaidsPressed() {
    const TAVDungeon* dungeon = getSelectedDungeon();
    // Sent at once as a request, without a question and without closing the popup.
    if (dungeon && dungeon->id > 0) DungeonRequests::sendSweepDungeon(dungeon->id);
}
