/*
 * Fills one row of the day's targets from a TAVDailyTarget and sends the request for its reward.
 * setData writes the texts, the picture and the state of the reward, and keeps the target's id;
 * onGetRewardPressed later sends that id. The press changes nothing in the row itself, so a new
 * state appears only when setData runs again.
 */
#include "game/view/schedule/PanelCellDailyTarget.h"

#include "engine/util/QVStringUtil.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVDailyTarget.h"
#include "game/net/requests/ScheduleRequests.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

using engine::formatted;

const LayoutBindings<PanelCellDailyTarget> PanelCellDailyTarget::s_bindings = {
    member("background", &PanelCellDailyTarget::m_background),
    member("lblTargetName", &PanelCellDailyTarget::m_targetName),
    member("targetIcon", &PanelCellDailyTarget::m_targetIcon),
    member("btnGet", &PanelCellDailyTarget::m_get),
    member("imgHasGet", &PanelCellDailyTarget::m_taken),
    member("layerInfo", &PanelCellDailyTarget::m_info),
    member("rewardExp", &PanelCellDailyTarget::m_rewardExp),
    member("lblRewardItem", &PanelCellDailyTarget::m_rewardItem),
    handler("onGetRewardPressed", &PanelCellDailyTarget::onGetRewardPressed),
};

namespace {

std::string progressText(const TAVDailyTarget& target) {
    // With progress 3 and targetCount 5, a text "Win {now}/{target}" becomes "Win 3/5".
    const std::string text = QVStringUtil::replaceStr(target.text, "{now}", std::to_string(target.progress));
    return QVStringUtil::replaceStr(text, "{target}", std::to_string(target.targetCount));
}

}  // namespace

void PanelCellDailyTarget::setData(const TAVDailyTarget* target) {
    constexpr int kAnyTarget = 0;
    if (!target) return engine::log("setData null");
    m_targetID = target->id;
    const TAVItem* item = CGameData::instance()->getItem(target->rewardItemID);
    // Leaving here keeps the texts, picture and buttons as they were; only m_targetID has changed.
    if (item->isMissing) return;

    setText(m_targetName, progressText(*target));
    // when the second picture is missing, the first one stays
    for (const int icon : {kAnyTarget, target->icon})
        setPicture(m_targetIcon, formatted("game/gui/panelResources/dailyTarget/daily_target_%d.png", icon));
    setText(m_rewardExp, std::to_string(target->rewardPoints));
    setText(m_rewardItem, formatted("可获得 %s X %d", item->name.c_str(), target->rewardItemCount));
    // The button and the mark are never shown together. A complete target shows the button until
    // the reward is taken, then the mark; an incomplete one without a taken reward shows neither.
    setShown(m_get, target->isComplete() && !target->isGetReward);
    setShown(m_taken, target->isGetReward);
}

void PanelCellDailyTarget::onGetRewardPressed() {
    ScheduleRequests::sendGetDailyTargetReward(m_targetID);
}
