/*
 * Shows a mission in a popup and sends what the player decides about it. setMission derives the
 * buttons and texts from the mission's status and remembers the choice, which the requests and the
 * path search use later, so it has to come before any press. The ok button runs an action set from
 * outside, which may call sendAcceptMission or sendCompleteMission, while deleting and seeking are
 * handled here.
 */
#include "game/view/mission/TAVMissionInfoPopupView.h"

#include "game/net/msg/TAVMsgMission.h"
#include "game/net/requests/MissionRequests.h"
#include "game/view/schedule/ScheduleView.h"
#include "game/view/team/MayWalk.h"
#include "game/view/widget/Toasts.h"
#include "game/world/FindPathMgr.h"
#include "game/world/event/TAVGameEventManager.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionManager.h"
#include "game/world/mission/TargetData.h"
#include "game/world/npc/QVNPCData.h"
#include "game/world/npc/QVNPCManager.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

// The buttons to show, with the operation that fits them. The operation is 0 when there is nothing
// to send.
struct Offer {
    MissionViewMode mode;
    int32_t op;
};

/// What the player can do about a mission with this status.
Offer offerFor(int32_t status) {
    constexpr int32_t kNothing = 0;
    switch (status) {
        case TAVMissionManager::Acceptable:
            return {MissionViewMode::Accept, TAVMsgMission::Accept};
        case TAVMissionManager::CanBeHandedIn:
            return {MissionViewMode::Complete, TAVMsgMission::Complete};
        case TAVMissionManager::LevelTooLow:
            return {MissionViewMode::Ok, kNothing};
        // Other statuses, such as a mission still in progress, get the details without an ok
        // button.
        default:
            return {MissionViewMode::Details, kNothing};
    }
}

}  // namespace

// Gives null when the layout can't be loaded, so callers have to check. The constructor relies on
// content that exists.
TAVMissionInfoPopupView* TAVMissionInfoPopupView::create() {
    PanelMissionInfo* content = PanelMissionInfo::createView();
    return content ? engine::autoreleased(new TAVMissionInfoPopupView(content)) : nullptr;
}

TAVMissionInfoPopupView::TAVMissionInfoPopupView(PanelMissionInfo* content)
    : TAVBasePopupView(PopupType::Large), m_content(content) {
    setTitle("任务 ");
    m_content->setListener(this);
    getContentLayer()->addChild(m_content);
}

void TAVMissionInfoPopupView::setMission(const TAVMission* mission, int32_t npcID, int32_t status) {
    if (!mission) return log("TAVMissionInfoPopupView::setMission: mission is NULL");
    // Callers without a certain NPC can pass 0, and the one who starts the mission speaks.
    if (npcID < 1) npcID = mission->getStartNPC();
    log("TAVMissionInfoPopupView.setMission: id=%d status=%d", mission->getID(), status);
    const Offer offer = offerFor(status);
    // The ok action gets a pointer to this, and the send methods take the mission's id from it.
    m_choice = {mission->getID(), status, offer.op};

    constexpr int32_t kIconOfNobody = 1;
    const QVNPCData* npc = QVNPCManager::instance()->getNPCData(npcID);
    // An unknown NPC gets a stand-by icon and no name, and the mission can still be read.
    m_content->setIcon(npc ? npc->getIcon() : kIconOfNobody);
    m_content->setName(npc ? npc->getName() : "");
    m_content->setMissionName(mission->getName());

    constexpr int kSayNothing = -1;
    const TAVMissionManager* missions = TAVMissionManager::instance();
    // The level appears just when it is an obstacle: with a required level of 20, a player who
    // meets it gets -1, which hides the label, and another one sees 20.
    m_content->setLevelReq(missions->isLevelOk(mission->getID()) ? kSayNothing : mission->getReqLevel());
    m_content->setReward(mission->getMissionRewardSet());
    const std::string text = missions->getContentWithStatus(mission, status);
    log("content=%s", text.c_str());
    m_content->setContent(text);
    // Missions of the main story can't be given up.
    m_content->setDeleteButtonVisible(!mission->isMain());
    // A caller who wants another mode has to set it after setMission.
    setMode(offer.mode);
}

// ---- What the player presses

void TAVMissionInfoPopupView::okPressed(PanelMissionInfo* /*view*/) {
    log("Mission is accepted!");
    // Serves each mode that has an ok button. What happens depends on the action, not on the mode.
    m_onOk(this, &m_choice);
}

void TAVMissionInfoPopupView::sendAcceptMission() {
    MissionRequests::sendMission(TAVMsgMission::Accept, m_choice.missionID);
    // The base version closes the popup without the reset of the event system in onClose.
    TAVBasePopupView::onClose();
}

void TAVMissionInfoPopupView::sendCompleteMission() {
    MissionRequests::sendMission(TAVMsgMission::Complete, m_choice.missionID);
    TAVBasePopupView::onClose();
}

void TAVMissionInfoPopupView::deletePressed(PanelMissionInfo* /*view*/) {
    log("Mission will be deleted");
    MissionRequests::sendMission(TAVMsgMission::Delete, m_choice.missionID);
    // The popup goes through the base version of onClose, so the reset has to be done here.
    TAVGameEventManager::instance()->resetEventSystem();
    removeViewFromParent();
}

void TAVMissionInfoPopupView::seekPressed(PanelMissionInfo* /*view*/) {
    log("Mission will seek mission");
    const engine::Ref<TargetData> target =
        TAVMissionManager::instance()->getMissionTargetData(m_choice.missionID);
    // Here and when the player may not walk, the popup stays open and the event system isn't
    // reset.
    if (!target) return Toasts::showToastText("任务没有目标, 不能寻路");
    if (!mayWalk()) return;
    // The path leads to the map of the target and, there, to its NPC.
    FindPathMgr::instance()->startFindPath(target->mapID, {target->npcID});
    TAVGameEventManager::instance()->resetEventSystem();
    removeViewFromParent();
}

void TAVMissionInfoPopupView::onClose() {
    log("TAVMissionInfoPopup: i am closing!");
    TAVBasePopupView::onClose();
    // Closing by the player ends here, unlike an answer, which leaves the event system as it is.
    TAVGameEventManager::instance()->resetEventSystem();
}

/// Also removes the schedule, if the popup was opened there.
void TAVMissionInfoPopupView::removeViewFromParent() {
    if (auto* schedule = dynamic_cast<ScheduleView*>(parent())) schedule->removeFromParent();
    // The callers have already reset the event system, so the base version is enough.
    TAVBasePopupView::onClose();
}
