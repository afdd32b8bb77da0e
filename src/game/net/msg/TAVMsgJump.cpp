/*
 * Writes the fields that the jump type takes and replaces the text of an earlier call. `m_type`
 * must be set before, and arguments that a type doesn't use are dropped.
 */
#include "game/net/msg/TAVMsgJump.h"

void TAVMsgJump::init(int32_t a, int16_t b, int16_t c) {
    switch (m_type) {
        case WorldMap:
        case Transport:
            setFields(m_type, a, b, c);
            break;
        case DungeonIn:
        case DungeonOut:
            setFields(m_type, a, 0, 0);
            break;
        case ToPlayer:
            setFields(m_type, a);
            break;
        case GuildMapIn:
        case GuildBattleIn:
            setFields(m_type, 0);
            break;
        default:
            setFields(m_type);
            break;
    }
}
