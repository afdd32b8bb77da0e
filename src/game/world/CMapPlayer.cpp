#include "game/world/CMapPlayer.h"

#include "engine/util/NotBuilt.h"
#include "game/data/player/QVIcon.h"

CMapPlayer::CMapPlayer(TAVMapPlayer* /*player*/) {}

CMapPlayer::~CMapPlayer() = default;

void CMapPlayer::setMapPlayerData(TAVMapPlayer* /*player*/) {
    notBuilt("CMapPlayer::setMapPlayerData");
}

TAVMapPlayer* CMapPlayer::getMapPlayerData() {
    notBuilt("CMapPlayer::getMapPlayerData");
    return nullptr;
}

const QVIcon& CMapPlayer::getIcon() {
    notBuilt("CMapPlayer::getIcon");
    static const QVIcon nothing;
    return nothing;
}

int CMapPlayer::isSidePlayerInGuildBattle() {
    notBuilt("CMapPlayer::isSidePlayerInGuildBattle");
    return 0;
}

TAVPet* CMapPlayer::getMainBattlePet() {
    notBuilt("CMapPlayer::getMainBattlePet");
    return nullptr;
}

void CMapPlayer::setMainBattlePet(TAVPet* /*pet*/) {
    notBuilt("CMapPlayer::setMainBattlePet");
}

void CMapPlayer::updateNameLabel() {
    notBuilt("CMapPlayer::updateNameLabel");
}

void CMapPlayer::updateGuildLabel() {
    notBuilt("CMapPlayer::updateGuildLabel");
}

void CMapPlayer::refreshGuildName() {
    notBuilt("CMapPlayer::refreshGuildName");
}

std::string CMapPlayer::toString() {
    notBuilt("CMapPlayer::toString");
    return {};
}
