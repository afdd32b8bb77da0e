#include "game/battle/TAVBattle.h"

#include "engine/util/NotBuilt.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/world/CWorld.h"

TAVBattle* TAVBattle::instance() {
    static TAVBattle battle;
    return &battle;
}

void TAVBattle::clear() {
    *this = {};
}

void TAVBattle::setNextGroup(const TAVBattleData::ModelList& models) {
    m_nextGroup = models;
}

CBattleModel* TAVBattle::getModelWithType(TAVBattleActorType /*type*/) const {
    notBuilt("TAVBattle::getModelWithType");
    return nullptr;
}

void TAVBattle::battleEndLogic() {
    if (m_battleEndState == NoEnd) return;
    const bool hasWon = m_battleEndState == Won;
    m_battleEndState = NoEnd;
    CWorld::instance()->battleEventEnded(hasWon);
    TAVAniControlProcessor::instance()->cleanup();
}
