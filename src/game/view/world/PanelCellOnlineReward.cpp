/*
 * Shows gifts for time spent online and lets the player claim the current one. The table gives
 * each row a state by comparing ids; the row then shows a fixed time, a running countdown or the
 * claimed mark. When the countdown reaches zero, the button replaces the time. The remaining time
 * and the last claimed id are shared through TAVNotificationMgr.
 */
#include "game/view/world/PanelCellOnlineReward.h"

#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/item/TAVItem.h"
#include "game/data/style/CRes.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVOnlineReward.h"
#include "game/world/TAVNotificationMgr.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

using engine::formatted;

namespace {

constexpr const char* kCountdown = "countdown";

}  // namespace

const LayoutBindings<PanelCellOnlineReward> PanelCellOnlineReward::s_bindings = {
    member("background", &PanelCellOnlineReward::m_background),
    member("lblItemName", &PanelCellOnlineReward::m_itemName),
    member("itemIcon", &PanelCellOnlineReward::m_itemIcon),
    member("lblTime", &PanelCellOnlineReward::m_time),
    member("btnGet", &PanelCellOnlineReward::m_get),
    member("imgHasGet", &PanelCellOnlineReward::m_claimed),
    member("layerInfo", &PanelCellOnlineReward::m_info),
    handler("onGetRewardPressed", &PanelCellOnlineReward::onGetRewardPressed),
};

void PanelCellOnlineReward::setData(const TAVOnlineReward* reward) {
    if (!reward) return engine::log("PanelCellOnlineReward::setData: reward is NULL");
    m_rewardID = reward->id;
    m_minutes = reward->time;
    const TAVItem* item = CGameData::instance()->getItem(reward->itemID1);
    setText(m_itemName, item->name);
    setPicture(m_itemIcon, CRes::getBagIconFile(item->bagIcon));
    refreshType(Unknown);
}

void PanelCellOnlineReward::refreshType(int state) {
    constexpr engine::Color3 kBlue{64, 83, 142};
    // The id check overrides the state: if gift 3 was just claimed but its record still says
    // Current, a refresh shows it as claimed and starts no countdown.
    const bool isClaimed =
        state == Claimed || m_rewardID == TAVNotificationMgr::instance()->getClaimedRewardID();
    // A row that counted down before may now get another state, so the old timer has to go first.
    unschedule(kCountdown);
    setShown(m_get, false);
    setShown(m_claimed, isClaimed);
    setShown(m_info, !isClaimed);
    if (m_time) m_time->setColor(kBlue);
    setText(m_time, formatted("%02d:00", m_minutes));
    if (state == Current && !isClaimed) countDown();
}

void PanelCellOnlineReward::countDown() {
    constexpr engine::Color3 kOrange{245, 149, 26};
    if (m_time) m_time->setColor(kOrange);
    // Scheduled before the first updateTime, because that call unschedules the timer again when no
    // time is left.
    schedule(kCountdown, 1, [this](float) { updateTime(); });
    updateTime();
}

void PanelCellOnlineReward::updateTime() {
    const int seconds = TAVNotificationMgr::instance()->getTimeRemain();
    // 125 seconds read "02:05". There is no hour part, so 3600 seconds read "60:00".
    setText(m_time, formatted("%02d:%02d", seconds / 60, seconds % 60));
    if (seconds > 0) return;
    setShown(m_info, false);
    setShown(m_get, true);
    unschedule(kCountdown);
}

void PanelCellOnlineReward::onGetRewardPressed() {
    TAVNotificationMgr* notices = TAVNotificationMgr::instance();
    // Stored outside the row, as the record keeps its old state and would otherwise bring the
    // countdown back at the next refresh.
    notices->setClaimedRewardID(m_rewardID);
    notices->show(TAVNotificationMgr::OnlineReward, false);
    refreshType(Claimed);
    TAVActionManager::instance()->addAction(TAVActionType::ClaimOnlineReward);
}

void PanelCellOnlineReward::setHighlight(bool highlight) {
    if (m_background) m_background->setHighlighted(highlight);
}

void PanelOnlineRewardTable::setOnlineInfoIndex(int currentRewardID) {
    // Index of the first row for which the list scrolls: a current gift at index 2 leaves it in
    // place, one at index 3 moves it to the end. An id not found leaves -1 and doesn't scroll.
    constexpr int kFirstBelow = 3;
    int current = -1;
    for (int i = 0; i < m_cellGroup.getDataCount(); ++i) {
        PanelOnlineRewardData* row = getDataByIndex(i);
        const int id = row->getOnlineReward()->id;
        if (id == currentRewardID) current = i;
        row->updateWithInfo(id < currentRewardID    ? PanelCellOnlineReward::Claimed
                            : id == currentRewardID ? PanelCellOnlineReward::Current
                                                    : PanelCellOnlineReward::Later);
    }
    if (current >= kFirstBelow) scrollToTheEnd();
}
