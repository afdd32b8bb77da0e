#include "game/view/world/PanelNewWorld.h"

#include "engine/util/NotBuilt.h"

void PanelNewWorld::setAutoMove() {
    notBuilt("PanelNewWorld::setAutoMove");
}

void PanelNewWorld::updatePlayerInfo() {
    notBuilt("PanelNewWorld::updatePlayerInfo");
}

PanelNewWorld* PanelNewWorld::createView() {
    notBuilt("PanelNewWorld::createView");
    return nullptr;
}

void PanelNewWorld::setMenuStatus(bool /*isOpen*/) {
    notBuilt("PanelNewWorld::setMenuStatus");
}

void PanelNewWorld::refreshAllButtonStatus() {
    notBuilt("PanelNewWorld::refreshAllButtonStatus");
}

void PanelNewWorld::refershChatTextView() {
    notBuilt("PanelNewWorld::refershChatTextView");
}

void PanelNewWorld::startAutoFindPath() {
    notBuilt("PanelNewWorld::startAutoFindPath");
}

void PanelNewWorld::endAutoFindPath() {
    notBuilt("PanelNewWorld::endAutoFindPath");
}

void PanelNewWorld::updateNPCFinderButton() {
    notBuilt("PanelNewWorld::updateNPCFinderButton");
}

void PanelNewWorld::updateTeamInfo() {
    notBuilt("PanelNewWorld::updateTeamInfo");
}

void PanelNewWorld::onSendGetOnlineReward() {
    notBuilt("PanelNewWorld::onSendGetOnlineReward");
}

void PanelNewWorld::refreshNotification() {
    notBuilt("PanelNewWorld::refreshNotification");
}
