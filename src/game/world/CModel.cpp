#include "game/world/CModel.h"

#include "engine/util/NotBuilt.h"

int32_t CModel::getModelID() {
    notBuilt("CModel::getModelID");
    return 0;
}

TAVModel* CModel::getData() {
    notBuilt("CModel::getData");
    return nullptr;
}

CModelMover* CModel::getMover() {
    notBuilt("CModel::getMover");
    return nullptr;
}

void CModel::setTeamID(int32_t /*teamID*/) {
    notBuilt("CModel::setTeamID");
}

TAVTeam* CModel::getTeam() {
    notBuilt("CModel::getTeam");
    return nullptr;
}

bool CModel::isTeamMember() {
    notBuilt("CModel::isTeamMember");
    return false;
}

void CModel::refreshSpriteByIcon(const QVIcon& /*icon*/) {
    notBuilt("CModel::refreshSpriteByIcon");
}

void CModel::setMainBattlePet(TAVPet* /*pet*/) {
    notBuilt("CModel::setMainBattlePet");
}

void CModel::updateNameLabel() {
    notBuilt("CModel::updateNameLabel");
}

void CModel::updateGuildLabel() {
    notBuilt("CModel::updateGuildLabel");
}

void CModel::refreshGuildName() {
    notBuilt("CModel::refreshGuildName");
}

TAVPet* CModel::getMainBattlePet() {
    notBuilt("CModel::getMainBattlePet");
    return nullptr;
}

void CModel::addHelper(TAVHelper* /*helper*/) {
    notBuilt("CModel::addHelper");
}

void CModel::removeHelperByID(int32_t /*helperID*/) {
    notBuilt("CModel::removeHelperByID");
}

bool CModel::isVisible() {
    notBuilt("CModel::isVisible");
    return true;
}
