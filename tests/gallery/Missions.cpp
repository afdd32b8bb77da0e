/*
 * Shows the mission popup with long texts and with many rewards. showLongest reads the missions
 * from the game's data file, picks the one whose text of the requested kind is longest and opens
 * the popup on it in the given status, so different pages may show different missions. The rewards
 * page builds its mission by hand instead.
 */
#include <algorithm>
#include <string>

#include "game/view/mission/TAVMissionInfoPopupView.h"
#include "game/world/CPlayer.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionManager.h"
#include "game/world/mission/TAVMissionReader.h"
#include "tests/gallery/Gallery.h"

namespace {

using M = TAVMissionManager;

/// Of all missions the one with the most to say.
void showLongest(engine::Scene* stage, int32_t status, const std::string& (TAVMission::*text)() const) {
    // The manager gets an active player with default values before the popup is given its mission.
    M::instance()->setActivePlayer(engine::adopt(new CPlayer(engine::adopt(new TAVPlayer))));
    const auto missions = TAVMissionReader::readFromBigfile("map/event/mission.dat");
    // text is a pointer to a getter, so the same search serves descriptions and messages alike.
    // Length is counted in bytes, not characters, and the first of equals wins. The list must not
    // be empty, because the result is dereferenced at once.
    const TAVMission* longest = *std::ranges::max_element(
        missions, {}, [text](const auto& mission) { return ((*mission).*text)().size(); });
    TAVMissionInfoPopupView* popup = TAVMissionInfoPopupView::create();
    popup->setMission(longest, 0, status);
    stage->addChild(popup);
}

const GalleryPages kPages = {
    {"mission-offer", [](engine::Scene* stage) { showLongest(stage, M::Acceptable, &TAVMission::getDesc); }},
    {"mission-too-early",
     [](engine::Scene* stage) { showLongest(stage, M::LevelTooLow, &TAVMission::getMsgNotStart); }},
    {"mission-open",
     [](engine::Scene* stage) { showLongest(stage, M::InProgress, &TAVMission::getMsgNotComplete); }},
    {"mission-done",
     [](engine::Scene* stage) { showLongest(stage, M::CanBeHandedIn, &TAVMission::getMsgComplete); }},
    {"mission-rewards",
     [](engine::Scene* stage) {
         auto mission = engine::adopt(new TAVMission);
         mission->setName("守塔的猫头鹰和没有寄出去的信");
         mission->setReqLevel(120);
         mission->setDesc("四样东西，三种钱。");
         auto reward = engine::adopt(new TAVMissionRewardSet);
         reward->setExp(1280000);
         reward->setMoney2(2500);
         reward->setMoney3(360000);
         // One job reward and three fixed ones make the four things the description speaks of; the
         // first argument is the slot, so the fixed ones use 0, 1 and 2.
         reward->setJobReward(0, 540001, 1);
         reward->setFixReward(0, 4001, 5);
         reward->setFixReward(1, 50030, 20);
         reward->setFixReward(2, 300006, 127);
         mission->setMissionRewardSet(reward);
         TAVMissionInfoPopupView* popup = TAVMissionInfoPopupView::create();
         popup->setMission(mission, 102, M::Acceptable);
         stage->addChild(popup);
     }},
};

}  // namespace
