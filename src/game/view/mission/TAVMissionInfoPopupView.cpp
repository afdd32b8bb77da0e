#include "game/view/mission/TAVMissionInfoPopupView.h"

#include "engine/util/NotBuilt.h"

TAVMissionInfoPopupView* TAVMissionInfoPopupView::create() {
    notBuilt("TAVMissionInfoPopupView::create");
    return nullptr;
}

void TAVMissionInfoPopupView::setMission(TAVMission* /*mission*/, int /*missionID*/, int /*status*/) {
    notBuilt("TAVMissionInfoPopupView::setMission");
}

void TAVMissionInfoPopupView::setMode(int /*mode*/) {
    notBuilt("TAVMissionInfoPopupView::setMode");
}

void TAVMissionInfoPopupView::setOnOkAction(std::function<void()> /*action*/) {
    notBuilt("TAVMissionInfoPopupView::setOnOkAction");
}

void TAVMissionInfoPopupView::sendAcceptMission() {
    notBuilt("TAVMissionInfoPopupView::sendAcceptMission");
}

void TAVMissionInfoPopupView::sendCompleteMission() {
    notBuilt("TAVMissionInfoPopupView::sendCompleteMission");
}
