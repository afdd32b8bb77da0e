/*
 * Keeps the target of an attack in fields that can still change after creation, because
 * `toMessage` builds the text from them at each call.
 */
#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Attacks a group of monsters, or another player.
class TAVMsgBattleStart : public TAVFieldMsg<TAVMsgBattleStart, 17> {
public:
    static Ptr createPvE(int32_t monsterGroup, int32_t npcIndex);
    static Ptr createPvP(int32_t targetID);

    int32_t getMonsterGroup() const { return m_monsterGroup; }
    void setMonsterGroup(int32_t group) { m_monsterGroup = group; }
    int32_t getNPCIndex() const { return m_npcIndex; }
    void setNPCIndex(int32_t index) { m_npcIndex = index; }
    int32_t getTargetID() const { return m_targetID; }
    void setTargetID(int32_t playerID) { m_targetID = playerID; }

    std::string toMessage() const override;

private:
    enum Kind { PvE = 0, PvP = 1 };

    // Decides which fields below are sent. Only `createPvP` changes it, so `setTargetID` has no
    // effect on a PvE request.
    Kind m_kind = PvE;
    int32_t m_monsterGroup = 0;
    int32_t m_npcIndex = 0;
    int32_t m_targetID = 0;
};
