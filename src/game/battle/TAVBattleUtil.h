#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleUIData.h"
#include "game/data/battle/QVPlan.h"

/// The rules of choosing in a battle: whom an action reaches, what the menu offers, which command comes of
/// it, and what the automatic mode does.
///
/// A range is a code of 1 to 24, four groups of the same six shapes (see RangeType); 25 is everybody. In a
/// shape the target is the middle: rows are the two neighbours 2k and 2k + 1, columns run from 0 to 8 and
/// from 1 to 9.
class TAVBattleUtil {
public:
    // Ranges

    /// Whom the codes of each group mean. The generic ones mean the side that they are used on.
    enum RangeType { Generic = 0, Self = 1, Team = 2, Enemy = 3 };
    enum RangeShape { Single, Line, Column, Row, Cross, Side };
    static constexpr int8_t kOneTarget = 1;  ///< On either side.
    static constexpr int8_t kOneself = 7;
    static constexpr int8_t kOneEnemy = 19;
    static constexpr int8_t kEverybody = 25;
    static constexpr bool kAimsAtTeam = false;  ///< For generic ranges: actions with them are attacks.

    static RangeType getRangeType(int8_t range);            ///< Generic for other codes, too.
    static int8_t convertRange(int8_t range, bool isTeam);  ///< Of a generic code, the one of that side.
    /// The positions that the marks on the ground show.
    static std::vector<int8_t> posToTarget(int8_t actor, int8_t target, int8_t range);

    /// Whom the automatic mode counts as hit: fewer than the marks show at the ends of columns.
    static std::vector<int8_t> getRangeHitPositions(const TAVBattle* battle, int8_t target, int8_t range);
    static int getRangeHitCount(const TAVBattle* battle, int8_t target, int8_t range);
    static std::vector<int8_t> getPossiblePositionArray(int8_t range, int8_t actor, bool isTeam);
    /// Where the most are hit; the last one of equals.
    static int8_t getBestTargetPos(const TAVBattle* battle, int8_t range, int8_t actor, bool isTeam);

    // What the menu offers. Where it can't, the message says why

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
    static TAVBattleUIData* getDefaultUIData(TAVBattleActorType type);  ///< What was chosen last.
    /// Of the skills that can be used in battles; null behind the last one.
    static TAVBattleUIData* getSkillDataAtIndex(TAVBattleActorType type, std::string& message, int index);
    static TAVBattleUIData* getCatchData(TAVBattleActorType type, std::string& message);
    static int32_t getCatchItem(int32_t itemID);  ///< This one, or another when there is none left; else 0.

    /// All that there is to choose from, added to the list. False, and a message, when it isn't for this
    /// actor.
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
    /// The bag says how many there are when the count is below 0.
    static void updateForItemData(TAVBattleUIData& data, bool isPlayer, int count = -1);
    static void updateForCatchData(TAVBattleUIData& data, bool isPlayer, int count = -1) {
        updateForItemData(data, isPlayer, count);
    }
    static void updateForItemDataCount(TAVBattleUIData& data);
    /// The level is the learnt one when it is below 1.
    static void updateForSkillData(TAVBattleUIData& data, bool isPlayer, int level = 0);

    // The automatic mode

    static TAVModelSkill* getBestAttackSkill(const CBattleModel* model);  ///< Null: a blow is all.
    static std::unique_ptr<QVPlan> getAutoPlan(const CBattleModel* model, bool useSkill);
    static std::unique_ptr<QVPlan> getAutoPlan(bool isPlayer, bool useSkill);
    static CBattlePlan* setAutoPlan(bool useSkill);  ///< For those who have no command yet.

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
