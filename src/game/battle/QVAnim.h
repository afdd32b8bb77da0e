#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

class QVDataBlock;

/// Something that happened in a round: an action of a fighter (QVAnimPlan), or an effect on one
/// (QVAnimAffect).
class QVAnim : public TAVIData, public engine::Object {
public:
    void fromBytes(const uint8_t* bytes, uint32_t length) override;
    virtual void fromBytes(QVDataBlock& in) = 0;

    int8_t getTarget() const { return m_target; }  ///< A position, 0 to 19.
    void setTarget(int8_t position) { m_target = position; }
    int8_t getAtkHitType() const { return m_atkHitType; }
    void setAtkHitType(int8_t type) { m_atkHitType = type; }
    /// A text for the player, shown when this has played; "" for none.
    const std::string& getMsg() const { return m_msg; }
    void setMsg(const std::string& text) { m_msg = text; }

protected:
    int8_t m_target = 0;
    int8_t m_atkHitType = 0;
    std::string m_msg;
};
