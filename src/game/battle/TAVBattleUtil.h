#pragma once

#include <cstdint>
#include <memory>

#include "game/battle/QVPlan.h"
#include "game/battle/TAVBattle.h"

/// Makes commands of what the player chooses in a battle.
class TAVBattleUtil {
public:
    /// The actions as the battle menu numbers them.
    enum MenuAction {
        UseSkill = 2,
        UseItem = 3,
        CatchPet = 4,
        Attack = 5,
        Defend = 6,
        Escape = 7,
        SwitchPet = 8
    };

    /// `arg` is the id of the skill, the item or the pet. An item's slot is looked up in the bag now. Null
    /// for an unknown kind.
    static std::unique_ptr<QVPlan> createPlan(int kind, int8_t actor, int8_t target, int32_t arg,
                                              int32_t extra = -1);
    static std::unique_ptr<QVPlan> createPlanWithAction(int actionType, int32_t arg, int8_t actor,
                                                        int8_t target);
    static TAVBattle::BattlePlan getPlanTypeWithAction(int actionType);  ///< An attack for unknown ones.

    static std::unique_ptr<QVPlan> createAttackPlan(int8_t actor, int8_t target);
    static std::unique_ptr<QVPlan> createSkillPlan(int8_t actor, int8_t target, int32_t skillID);
    static std::unique_ptr<QVPlan> createDefendPlan(int8_t actor);
    static std::unique_ptr<QVPlan> createEscapePlan(int8_t actor);
    // The server knows who uses an item: the actor stays unknown.
    static std::unique_ptr<QVPlan> createItemPlan(int8_t actor, int8_t target, int32_t itemID);
    static std::unique_ptr<QVPlan> createCatchPlan(int8_t actor, int8_t target, int32_t itemID);
    static std::unique_ptr<QVPlan> createSwitchPlan(int32_t petId);
};
