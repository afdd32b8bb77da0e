/*
 * Reads the full description of a monster, from its identity through its combat values and dialogs
 * to its rewards.
 */
#include "game/data/battle/TAVMonster.h"

#include "engine/util/QVDataBlock.h"

// The byte layout is this order of reads, not the order in which the header declares the members.
// Some of the members come from TAVModel. TAVHelper has its own layout and doesn't pass through
// here.
void TAVMonster::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_id = in.readInt();
    m_modelID = in.readInt();
    m_name = in.readUTF8wL();
    m_spriteID = in.readInt();
    // The level is read unsigned, up to 255, while m_atkType below is signed.
    m_level = in.readByte();
    m_hpMax = in.readInt();
    m_mpMax = in.readInt();
    m_atkType = in.readSignedByte();
    m_atkMelee = in.readInt();
    m_atkRange = in.readInt();
    m_atkMagic = in.readInt();
    m_dodge = in.readInt();
    m_hitSpeed = in.readInt();
    m_criticalMelee = in.readInt();
    m_criticalMagic = in.readInt();
    m_armor = in.readInt();
    m_rstMagic = in.readInt();
    m_defMelee = in.readInt();
    m_defRange = in.readInt();
    m_defMagic = in.readInt();
    m_hitratePhysical = in.readInt();
    m_hitrateMagic = in.readInt();
    m_ai = in.readInt();
    m_petID = in.readInt();
    m_firstDialog = in.readUTF8wL();
    m_winDialog = in.readUTF8wL();
    m_deadDialog = in.readUTF8wL();
    m_rewardMoney = in.readInt();
    m_rewardExp = in.readInt();
    m_info = in.readUTF8wL();
    // A byte that nobody uses ends the record.
}
