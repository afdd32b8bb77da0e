#pragma once

#include <cstdint>
#include <string>

#include "platform/engine/base/Object.h"

/// An action in the battle menu, with everything that the menu shows of it.
class TAVBattleUIData : public engine::Object {
public:
    enum IconType { ItemIcon = 0, SkillIcon = 1, BattleIcon = 2 };

    static TAVBattleUIData* create(int actionType, int32_t actionArg, int8_t target);
    /// Copies everything but `roundsLeft`, which changes in each round.
    void setWithData(const TAVBattleUIData& other);
    std::string toString() const;

    int actionType = 0;       ///< A TAVBattleUtil::MenuAction.
    int32_t actionArg = 0;    ///< The id of the skill, the item or the pet.
    int8_t target = -1;       ///< A position; -1 for none.
    int8_t targetRange = -1;  ///< A range of TAVBattleUtil.
    bool isOffensive = false;
    int roundsLeft = 0;  ///< Until a skill can be used again.
    std::string name;
    std::string desc;
    std::string attrInfo;
    int attackType = 0;  ///< An AttackType; 0 for a defence, -1 for items.
    int iconType = ItemIcon;
    /// For a BattleIcon the action, else the icon's number in the table of items or skills.
    int32_t iconValue = 0;
    int count = 0;  ///< How many are in the bag; -1 for skills.
};
