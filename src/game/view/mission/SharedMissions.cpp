/*
 * Keeps a queue of shared missions and shows the first one in a popup when the map asks for it.
 * The entry stays at the front while its popup is open, and leaves when the player answers or
 * closes it. A popup that vanishes in another way therefore leads to the same mission again at the
 * next showNext.
 */
#include "game/view/mission/SharedMissions.h"

#include "game/data/player/OwnCharacter.h"
#include "game/view/mission/TAVMissionInfoPopupView.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionManager.h"

SharedMissions* SharedMissions::instance() {
    return OwnCharacter::part<SharedMissions>();
}

void SharedMissions::add(int32_t missionID, MissionViewMode mode) {
    m_waiting.push_back({missionID, mode});
}

void SharedMissions::showNext(engine::Node* map) {
    if (m_waiting.empty()) return;
    const auto [missionID, mode] = m_waiting.front();
    const TAVMissionManager* missions = TAVMissionManager::instance();
    const TAVMission* mission = missions->getMission(missionID);
    TAVMissionInfoPopupView* popup = mission ? TAVMissionInfoPopupView::create() : nullptr;
    // An entry that can't be shown is dropped, or it would block those behind it.
    if (!popup) return endFirst();
    popup->setMission(mission, mission->getStartNPC(), missions->getPlayerMissionStatus(missionID));
    // After setMission, which sets a mode of its own from the status.
    popup->setMode(mode);
    const auto answer = mode == MissionViewMode::Accept ? &TAVMissionInfoPopupView::sendAcceptMission
                                                        : &TAVMissionInfoPopupView::sendCompleteMission;
    popup->setOnOkAction({popup, [popup, answer](engine::Node*, void*) {
                              // The entry goes first, then the request is sent and the popup
                              // closes.
                              instance()->endFirst();
                              (popup->*answer)();
                          }});
    popup->setOnCloseAction({popup, [](engine::Node*, void*) { instance()->endFirst(); }});
    map->addChild(popup);
}

void SharedMissions::endFirst() {
    if (!m_waiting.empty()) m_waiting.pop_front();  // a logout leaves none
}
