#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleUIData.h"
#include "game/data/battle/QVPlan.h"

/// The rules for choosing an action in a battle: whom it hits, what the menu offers, how it becomes a
/// command, and what the automatic mode chooses.
///
/// A range is a code from 1 to 25. Codes 1 to 24 are four groups (RangeType) of six shapes (RangeShape); 25
/// is everybody. The target is the middle of the shape. A row has the positions 2k and 2k + 1; the columns of
/// side 1 are 0, 2, 4, 6, 8 and 1, 3, 5, 7, 9.
class TAVBattleUtil {
public:
    // Ranges

    /// Whom a group of codes can hit. Generic codes work on both sides.
    enum RangeType { Generic = 0, Self = 1, Team = 2, Enemy = 3 };
    enum RangeShape { Single, Line, Column, Row, Cross, Side };
    static constexpr int8_t kOneTarget = 1;  ///< On either side.
    static constexpr int8_t kOneself = 7;
    static constexpr int8_t kOneEnemy = 19;
    static constexpr int8_t kEverybody = 25;
    static constexpr bool kAimsAtTeam = false;  ///< For `isTeam`: actions with generic ranges are attacks.

    static RangeType getRangeType(int8_t range);  ///< Generic for unknown codes.
    /// Turns a generic code into the same shape for the own team or for the enemy.
    static int8_t convertRange(int8_t range, bool isTeam);
    /// The positions that the marks on the ground show.
    static std::vector<int8_t> posToTarget(int8_t actor, int8_t target, int8_t range);

    /// Whom the automatic mode counts as hit. At the ends of columns it counts fewer than the marks show.
    static std::vector<int8_t> getRangeHitPositions(const TAVBattle* battle, int8_t target, int8_t range);
    static int getRangeHitCount(const TAVBattle* battle, int8_t target, int8_t range);
    static std::vector<int8_t> getPossiblePositionArray(int8_t range, int8_t actor, bool isTeam);
    /// The target with the most hits; the last one when several have the same number.
    static int8_t getBestTargetPos(const TAVBattle* battle, int8_t range, int8_t actor, bool isTeam);

    // What the menu offers. When an action isn't possible, `message` says why

    enum Menu { NoMenu = -1, BasicMenu = 1, SkillMenu = 2, CatchMenu = 3, ItemMenu = 4, AttackMenu = 7 };

    static bool isActorPlayer(TAVBattleActorType type) { return type == TAVBattleActorType::Player; }
    static bool canDoBattleAction(TAVBattleActorType type, int menu, std::string& message);
    static bool canDoSkill(TAVBattleActorType type, std::string& message);
    static bool canDoItem(TAVBattleActorType type, std::string& message);
    static bool canDoCatch(TAVBattleActorType type, std::string& message);

    static TAVBattleUIData* createAttackData(bool isPlayer);
    static TAVBattleUIData* getAttackData(TAVBattleActorType type) {
        return createAttackData(isActorPlayer(type));
    }
    static TAVBattleUIData* createDefendData(bool isPlayer);
    static TAVBattleUIData* getDefaultUIData(TAVBattleActorType type);  ///< The action that was chosen last.
    /// `index` counts the skills that can be used in battles. Null for an unknown index.
    static TAVBattleUIData* getSkillDataAtIndex(TAVBattleActorType type, std::string& message, int index);
    static TAVBattleUIData* getCatchData(TAVBattleActorType type, std::string& message);
    /// This item, or another one when the bag has none of it; 0 when there is nothing to catch with.
    static int32_t getCatchItem(int32_t itemID);

    /// These functions add all actions of a kind to the list. False, with a message, when the actor can't do
    /// them.
    using ActionList = std::vector<engine::Ref<TAVBattleUIData>>;
    static bool getBattleUIDataForBasicAction(TAVBattleActorType type, ActionList& list,
                                              std::string& message);
    static bool getBattleUIDataForSkillAction(TAVBattleActorType type, ActionList& list,
                                              std::string& message);
    static bool getBattleUIDataForItemAction(TAVBattleActorType type, ActionList& list, std::string& message);
    static bool getBattleUIDataForCatchAction(TAVBattleActorType type, ActionList& list,
                                              std::string& message);

    static void updateForAttackData(TAVBattleUIData& data, bool isPlayer);
    static void updateForDefendData(TAVBattleUIData& data, bool isPlayer);
    /// A count below 0 means: look into the bag.
    static void updateForItemData(TAVBattleUIData& data, bool isPlayer, int count = -1);
    static void updateForCatchData(TAVBattleUIData& data, bool isPlayer, int count = -1) {
        updateForItemData(data, isPlayer, count);
    }
    static void updateForItemDataCount(TAVBattleUIData& data);
    /// A level below 1 means the level that is learnt.
    static void updateForSkillData(TAVBattleUIData& data, bool isPlayer, int level = 0);

    // The automatic mode

    /// The first of the fighter's automatic skills that can be used now. Null when there is none.
    static TAVModelSkill* getBestAttackSkill(const CBattleModel* model);
    static std::unique_ptr<QVPlan> getAutoPlan(const CBattleModel* model, bool useSkill);
    static std::unique_ptr<QVPlan> getAutoPlan(bool isPlayer, bool useSkill);
    /// For the player and the pet, unless they have a command already.
    static CBattlePlan* setAutoPlan(bool useSkill);

    // Commands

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

    /// `kind` is a TAVBattle::BattlePlan; `arg` is the id of the skill, the item or the pet. The slot of an
    /// item is looked up in the bag now. Null for an unknown kind.
    static std::unique_ptr<QVPlan> createPlan(int kind, int8_t actor, int8_t target, int32_t arg,
                                              int32_t extra = -1);
    static std::unique_ptr<QVPlan> createPlanWithAction(int actionType, int32_t arg, int8_t actor,
                                                        int8_t target);
    static TAVBattle::BattlePlan getPlanTypeWithAction(int actionType);  ///< Attack for an unknown action.

    static std::unique_ptr<QVPlan> createAttackPlan(int8_t actor, int8_t target);
    static std::unique_ptr<QVPlan> createSkillPlan(int8_t actor, int8_t target, int32_t skillID);
    static std::unique_ptr<QVPlan> createDefendPlan(int8_t actor);
    static std::unique_ptr<QVPlan> createEscapePlan(int8_t actor);
    // These two commands don't name the actor: the server knows who uses an item.
    static std::unique_ptr<QVPlan> createItemPlan(int8_t actor, int8_t target, int32_t itemID);
    static std::unique_ptr<QVPlan> createCatchPlan(int8_t actor, int8_t target, int32_t itemID);
    static std::unique_ptr<QVPlan> createSwitchPlan(int32_t petId);
};
