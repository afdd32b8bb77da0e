#include "game/battle/TAVBattle.h"

#include "engine/util/NotBuilt.h"

TAVBattle* TAVBattle::instance() {
    static TAVBattle battle;
    return &battle;
}

void TAVBattle::setNextGroup(const TAVBattleData::ModelList& models) {
    m_nextGroup = models;
}

CBattleModel* TAVBattle::getModelWithType(TAVBattleActorType /*type*/) const {
    notBuilt("TAVBattle::getModelWithType");
    return nullptr;
}

void TAVBattle::battleEndLogic() {
    notBuilt("TAVBattle::battleEndLogic");
}
