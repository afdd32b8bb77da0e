#pragma once

#include <array>
#include <cstdint>
#include <vector>

#include "game/data/WireRecord.h"

/// The skills in the four slots of the battle menu.
class TAVBattleSetting : public WireRecord {
public:
    static constexpr int SlotCount = 4;

    void copy(const TAVBattleSetting& other) { skillIdList = other.skillIdList; }
    void setSkillID(int index, int32_t skillId);  ///< Any index but 0 to 3 changes nothing.
    std::vector<int32_t> getSkillVector() const { return {skillIdList.begin(), skillIdList.end()}; }

    void fields(FieldVisitor& visit) override;

    std::array<int32_t, SlotCount> skillIdList = {};
};
