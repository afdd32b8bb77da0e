/*
 * Fills the record of a battle's start from a block of bytes, and gives its main values and the
 * fighters as text.
 */
#include "game/battle/TAVBattleData.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVBattleData::toString() {
    std::string text = RecordText()
                           .add("m_id", m_id)
                           .add("m_round", m_round)
                           .add("m_isDungeonBattle", m_isDungeonBattle)
                           .add("m_monsterGroupID", m_monsterGroupID);
    text += "  numModel=" + std::to_string(m_models.size());
    for (const engine::Ref<TAVBattleModel>& model : m_models) text += "\n" + model->toString();
    return text;
}

// The reads must keep the order of the fields in the block, or the values after a change would be
// wrong. Both lists are replaced, not extended.
void TAVBattleData::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_id = in.readInt();
    m_round = in.readSignedByte();
    m_models = in.readObjectList<TAVBattleModel>();
    m_isDungeonBattle = in.readBool();
    m_monsterGroupID = in.readInt();
    m_reservePets = in.readObjectList<TAVBattleModel>();
}
