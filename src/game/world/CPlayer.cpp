#include "game/world/CPlayer.h"

#include "engine/util/NotBuilt.h"

CPlayer::CPlayer() = default;

CPlayer::CPlayer(TAVPlayer* /*player*/) {}

CPlayer::~CPlayer() = default;

void CPlayer::setPlayerData(TAVPlayer* /*player*/) {
    notBuilt("CPlayer::setPlayerData");
}

TAVPlayer* CPlayer::getPlayerData() {
    notBuilt("CPlayer::getPlayerData");
    return nullptr;
}

void CPlayer::setTargetModel(CModel* /*model*/) {
    notBuilt("CPlayer::setTargetModel");
}

void CPlayer::setNoBattleStatus() {
    notBuilt("CPlayer::setNoBattleStatus");
}

void CPlayer::update() {
    notBuilt("CPlayer::update");
}

TAVPet* CPlayer::getMainBattlePet() {
    notBuilt("CPlayer::getMainBattlePet");
    return nullptr;
}

void CPlayer::setMainBattlePet(TAVPet* /*pet*/) {
    notBuilt("CPlayer::setMainBattlePet");
}

void CPlayer::updateNameLabel() {
    notBuilt("CPlayer::updateNameLabel");
}

void CPlayer::updateGuildLabel() {
    notBuilt("CPlayer::updateGuildLabel");
}

void CPlayer::refreshGuildName() {
    notBuilt("CPlayer::refreshGuildName");
}

std::string CPlayer::toString() {
    notBuilt("CPlayer::toString");
    return {};
}
