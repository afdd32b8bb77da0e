#pragma once

#include <array>
#include <cstdint>
#include <string>
#include <vector>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

class QVDataBlock;

/// The skills in the four slots of the battle menu.
class TAVBattleSetting : public TAVIData, public engine::Object {
public:
    static constexpr int SlotCount = 4;

    void copy(const TAVBattleSetting& other) { skillIdList = other.skillIdList; }
    void setSkillID(int index, int32_t skillId);  ///< Any index but 0 to 3 changes nothing.
    std::vector<int32_t> getSkillVector() const { return {skillIdList.begin(), skillIdList.end()}; }

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;
    void fromBytes(QVDataBlock& in);  ///< Where the record lies inside another one.

    std::array<int32_t, SlotCount> skillIdList = {};
};
