#pragma once

#include <vector>

#include "game/data/tables/TableRow.h"

/// A kind of pet: what all pets of one model have in common.
class TAVPetModel : public TableRecord<TAVPetModel> {
public:
    /// The level at which the pet learns the skill; -1 for a skill that it never learns.
    int getSkillReqLevel(int skillID) const;
    std::vector<int> getModelActiveSkillIDList() const;  ///< All four places, 0 for an empty one.
    std::vector<int> getModelPassiveSkillIDList() const;

    int32_t id = 0;
    std::string name;
    int32_t icon = 0;
    int16_t level = 0;
    int8_t atkType = 0;    ///< An AttackType.
    int32_t rstCatch = 0;  ///< How well it resists being caught.
    int8_t quality = 0;
    int8_t race = 0;
    int8_t birthPlace = 0;
    int32_t groupId = 0;  ///< An improvement uses up pets of certain groups.
    std::string info;
    std::string dialog;  ///< What it says.
    int32_t reqLp = 0;   ///< Leadership points that it takes in battle.
    int32_t serialID = 0;
    bool autoBinding = false;
    int8_t rLevel = 0;  ///< How often it was reborn.
    int32_t talent = 0;
    int32_t attrType = 0;

    // Skills, and the level at which it learns each
    int32_t activeSkill1 = 0;
    int32_t reqLevelActive1 = 0;
    int32_t activeSkill2 = 0;
    int32_t reqLevelActive2 = 0;
    int32_t activeSkill3 = 0;
    int32_t reqLevelActive3 = 0;
    int32_t activeSkill4 = 0;
    int32_t reqLevelActive4 = 0;
    int32_t passiveSkill1 = 0;
    int32_t reqLevelPassive1 = 0;
    int32_t passiveSkill2 = 0;
    int32_t reqLevelPassive2 = 0;
    int32_t passiveSkill3 = 0;
    int32_t reqLevelPassive3 = 0;
    int32_t passiveSkill4 = 0;
    int32_t reqLevelPassive4 = 0;

    static std::span<const TableColumn<TAVPetModel>> columns();
};
