#pragma once

#include "game/battle/QVAnim.h"

/// What an action did to one fighter.
class QVAnimAffect : public QVAnim {
public:
    QVAnimAffect() = default;
    explicit QVAnimAffect(QVDataBlock& in) { readFields(in); }

    int16_t getAttrID() const { return m_attrID; }  ///< What changed (TAVAttrID).
    void setAttrID(int16_t id) { m_attrID = id; }
    /// The difference, or the status that came or went.
    int32_t getChangeValue() const { return m_changeValue; }
    void setChangeValue(int32_t value) { m_changeValue = value; }
    int32_t getAtkEffectSpriteID() const { return m_atkEffectSpriteID; }  ///< Shown on the target.
    void setAtkEffectSpriteID(int32_t id) { m_atkEffectSpriteID = id; }
    int32_t getTargetColSpriteID() const { return m_targetColSpriteID; }  ///< The spark where the blow lands.
    void setTargetColSpriteID(int32_t id) { m_targetColSpriteID = id; }

    bool isStatusChange() const;

    std::string toString() override;
    using QVAnim::fromBytes;
    void fromBytes(QVDataBlock& in) override { readFields(in); }

private:
    void readFields(QVDataBlock& in);

    int16_t m_attrID = 0;
    int32_t m_changeValue = 0;
    int32_t m_atkEffectSpriteID = 0;
    int32_t m_targetColSpriteID = 0;
};
