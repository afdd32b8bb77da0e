/*
 * Builds an attack request whose text is written late: each factory stores only the values of its
 * kind, and `toMessage` sends those and leaves out the other kind's.
 */
#include "game/net/msg/TAVMsgBattleStart.h"

TAVMsgBattleStart::Ptr TAVMsgBattleStart::createPvE(int32_t monsterGroup, int32_t npcIndex) {
    auto msg = std::make_unique<TAVMsgBattleStart>();
    msg->m_monsterGroup = monsterGroup;
    msg->m_npcIndex = npcIndex;
    return msg;
}

TAVMsgBattleStart::Ptr TAVMsgBattleStart::createPvP(int32_t targetID) {
    auto msg = std::make_unique<TAVMsgBattleStart>();
    msg->m_kind = PvP;
    msg->m_targetID = targetID;
    return msg;
}

std::string TAVMsgBattleStart::toMessage() const {
    return m_kind == PvE ? join(m_kind, m_monsterGroup, m_npcIndex) : join(m_kind, m_targetID);
}
