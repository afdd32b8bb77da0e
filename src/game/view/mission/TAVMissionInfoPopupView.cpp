#include "game/view/mission/TAVMissionInfoPopupView.h"

#include "engine/util/NotBuilt.h"

TAVMissionInfoPopupView* TAVMissionInfoPopupView::create() {
    notBuilt("TAVMissionInfoPopupView::create");
    return nullptr;
}

void TAVMissionInfoPopupView::setMission(TAVMission* /*mission*/, int32_t /*npcID*/, int32_t /*status*/) {
    notBuilt("TAVMissionInfoPopupView::setMission");
}

void TAVMissionInfoPopupView::setMode(int /*mode*/) {
    notBuilt("TAVMissionInfoPopupView::setMode");
}

void TAVMissionInfoPopupView::setOnOkAction(const engine::NodeCall& /*action*/) {
    notBuilt("TAVMissionInfoPopupView::setOnOkAction");
}

void TAVMissionInfoPopupView::setOnCloseAction(const engine::NodeCall& /*action*/) {
    notBuilt("TAVMissionInfoPopupView::setOnCloseAction");
}

void TAVMissionInfoPopupView::sendAcceptMission() {
    notBuilt("TAVMissionInfoPopupView::sendAcceptMission");
}

void TAVMissionInfoPopupView::sendCompleteMission() {
    notBuilt("TAVMissionInfoPopupView::sendCompleteMission");
}
