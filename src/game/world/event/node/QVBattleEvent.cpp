/*
 * Reads a battle from its data and opens the child that fits the result.
 */
#include "game/world/event/node/QVBattleEvent.h"

#include "engine/util/QVDataBlock.h"

void QVBattleEvent::readData(QVDataBlock& in) {
    m_monsterGroup = in.readInt();
    m_keepsResult = in.readByte() == 1;
}

void QVBattleEvent::setBattleResult(bool hasWon) {
    // With fewer than two children, a defeat opens child 0 as well.
    const bool hasLosersBranch = getSubEventCount() >= 2;
    setOneSubEventValid(hasWon || !hasLosersBranch ? 0 : 1);
}
