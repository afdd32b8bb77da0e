#pragma once

#include "game/world/event/QVGameEvent.h"

/// A fight against monsters. Either the story ends with it, or it waits for the result. Then the first child
/// follows when the player has won, and the second one when he has lost.
class QVBattleEvent final : public QVGameEvent {
public:
    QVBattleEvent() : QVGameEvent(Battle, "QVBattleEvent") {}
    void readData(QVDataBlock& in) override;
    bool isTerminalNode() const override { return !m_keepsResult; }

    int32_t getMonsterGroup() const { return m_monsterGroup; }
    void setMonsterGroup(int32_t group) { m_monsterGroup = group; }
    bool isResultKept() const { return m_keepsResult; }
    void setResultKept(bool isKept) { m_keepsResult = isKept; }

    void setBattleResult(bool hasWon);  ///< Opens one of the two children, and closes the other.

private:
    int32_t m_monsterGroup = 0;
    bool m_keepsResult = false;
};
