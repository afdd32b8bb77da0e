/*
 * Fills an effect from a data block and turns it into a line of text.
 */
#include "game/battle/QVAnimAffect.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/player/TAVAttrID.h"

// For these two kinds m_changeValue is a status and not an amount, so QVAnimPlan::groupSameAffect
// must not add it up.
bool QVAnimAffect::isStatusChange() const {
    return m_attrID == TAVAttrID::AddStatus || m_attrID == TAVAttrID::RemoveStatus;
}

std::string QVAnimAffect::toString() {
    const std::string fields = RecordText()
                                   .add("m_target", m_target)
                                   .add("m_attrID", m_attrID)
                                   .add("m_changeValue", m_changeValue)
                                   .add("m_atkEffectSpriteID", m_atkEffectSpriteID)
                                   .add("m_targetColSpriteID", m_targetColSpriteID)
                                   .add("m_atkHitType", m_atkHitType)
                                   .add("m_msg", m_msg);
    return "AFFECT: " + fields;
}

// The order and widths of the reads are the format: 1, 2, 4, 4, 4 and 1 bytes, then the text. Not
// virtual, so the constructor can call it too.
void QVAnimAffect::readFields(QVDataBlock& in) {
    m_target = in.readSignedByte();
    m_attrID = in.readShort();
    m_changeValue = in.readInt();
    m_atkEffectSpriteID = in.readInt();
    m_targetColSpriteID = in.readInt();
    m_atkHitType = in.readSignedByte();
    m_msg = in.readUTF8wL();
}
