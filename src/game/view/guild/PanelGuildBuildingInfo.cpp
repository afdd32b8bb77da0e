/*
 * Shows a guild building's present level, the needs of its next level and the countdown of a
 * running upgrade. setGuildBuildingView must come first, as it stores the building and the next
 * level's table row that the other methods use. The remaining time is taken once from the server's
 * clock and then reduced by a timer each second. Confirming an upgrade sends the request and
 * closes the popup; closing after a finished countdown also asks for fresh guild data.
 */
#include "game/view/guild/PanelGuildBuildingInfo.h"

#include "engine/util/QVTimeUtil.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/data/tables/TAVText.h"
#include "game/net/requests/GuildRequests.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "platform/engine/text/Label.h"

namespace {

constexpr const char* kCountdown = "countdown";
constexpr int64_t kSecond = 1000;

}  // namespace

const LayoutBindings<PanelGuildBuildingInfo> PanelGuildBuildingInfo::s_bindings = {
    member("completionTime", &PanelGuildBuildingInfo::m_completionTime),
    member("gBuildingInfo", &PanelGuildBuildingInfo::m_info),
    member("gBuildingLevel", &PanelGuildBuildingInfo::m_level),
    member("infoTitle", &PanelGuildBuildingInfo::m_infoTitle),
    member("requirement", &PanelGuildBuildingInfo::m_requirement),
    member("timeLabel", &PanelGuildBuildingInfo::m_timeLabel),
    member("upgradeReq", &PanelGuildBuildingInfo::m_upgradeReq),
    handler("onUpgradePressed", &PanelGuildBuildingInfo::onUpgradePressed),
    handler("onBackPressed", &PanelGuildBuildingInfo::onBackPressed),
};

void PanelGuildBuildingInfo::setGuildBuildingView(TAVGuildBuilding* building) {
    if (!building) return;
    const int id = building->buildingId, level = building->getCurrentLevel();
    setText(m_level, std::to_string(level));
    setText(m_infoTitle, TAVText::getGuildBuildingNameByID(id) + "描述:");

    TAVGameDB* tables = TAVGameDB::instance();
    const engine::Ref<TAVGuildBuildingModel> present = tables->getTAVGuildBuildingModel(id, level);
    // Without a table row for the present level, the method stops before it stores the building,
    // so no countdown or upgrade is set up for it.
    if (!present) return setText(m_info, "暂无信息!");
    setText(m_info, present->info);
    m_building = building;
    // A missing row for level + 1 is how the highest level is recognised. It hides the three
    // labels below and turns off the upgrade question.
    m_nextLevel = tables->getTAVGuildBuildingModel(id, level + 1);
    for (engine::Label* label : {m_timeLabel.get(), m_completionTime.get(), m_upgradeReq.get()})
        setShown(label, m_nextLevel);
    if (!m_nextLevel) return;
    // Must follow the loop above, which shows the time labels: this call hides them again if no
    // upgrade is running. It also needs m_building to be set.
    setStartTimeUI();
    setText(m_requirement, requirementsOf(*m_nextLevel));
}

std::string PanelGuildBuildingInfo::requirementsOf(const TAVGuildBuildingModel& level) {
    constexpr int64_t kMinute = 60 * kSecond;
    // reqTime is in minutes: 90 becomes 90 * 60000 = 5400000 ms. The temporary string behind
    // c_str() lives until the call has returned.
    return engine::formatted("石材:%d个  木材:%d个  活跃度:%d\n钻石:%d个  主城等级:%d\n升级时间:%s",
                             level.reqStone, level.reqWood, level.reqLiveness, level.reqMoney1,
                             level.reqLevel, getTimeStr(level.reqTime * kMinute).c_str());
}

std::string PanelGuildBuildingInfo::getTimeStr(int64_t millis) {
    // Adds the seconds to the text from QVTimeUtil. 125000 ms is 125 s, and 125 % 60 leaves 5;
    // 120000 ms leaves 0, so no seconds are added.
    const int64_t seconds = millis / kSecond % 60;
    return QVTimeUtil::getTimeStr(millis) + (seconds > 0 ? std::to_string(seconds) + "秒" : "");
}

// ---- The running upgrade

void PanelGuildBuildingInfo::setStartTimeUI() {
    const bool isUpgrade = m_building->isUpgrade();
    setShown(m_timeLabel, isUpgrade);
    setShown(m_completionTime, isUpgrade);
    if (!isUpgrade) return;
    m_remaining = m_building->completeTime - QVTimeUtil::getServerTime();
    setText(m_completionTime, getTimeStr(m_remaining));
    // The callback holds a bare `this`, so onExit has to remove the timer under the same key.
    schedule(kCountdown, 1, [this](float) { updateRamainTimeUI(); });
}

void PanelGuildBuildingInfo::updateRamainTimeUI() {
    m_remaining -= kSecond;
    const std::string text = getTimeStr(m_remaining);
    // The end is recognised by an empty text, which relies on getTimeStr leaving out every part
    // that is 0.
    m_hasFinished = text.empty();
    setShown(m_timeLabel, !m_hasFinished);
    setText(m_completionTime, text);
}

void PanelGuildBuildingInfo::onExit() {
    unschedule(kCountdown);
    LayoutView::onExit();
}

// ---- The next upgrade

void PanelGuildBuildingInfo::onUpgradePressed() {
    constexpr int kUpgradeQuestion = 1;
    // A next level implies that m_building is set too, which confrimOkPressed relies on.
    if (m_nextLevel)
        Popups::showConfirm(kUpgradeQuestion, "确认升级吗?", !Popups::kHasCloseButton, Popups::kTwoButtons,
                            Popups::kRed, this);
}

void PanelGuildBuildingInfo::confrimOkPressed(PanelConfirm* /*dialog*/) {
    // The level is worked out when the player confirms, not when the question opens. It travels as
    // an int8_t, so it must not exceed 127.
    GuildRequests::sendUpgradeBuilding(m_building->buildingId,
                                       static_cast<int8_t>(m_building->getCurrentLevel() + 1));
    onBackPressed();
}

void PanelGuildBuildingInfo::onBackPressed() {
    // The guild window still shows the old level after a finished upgrade, so new data is
    // requested.
    if (m_hasFinished) GuildRequests::sendGetMyGuildInfo();
    TAVBasePopupView::closeAround(this);
}
