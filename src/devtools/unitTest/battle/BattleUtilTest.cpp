/*
 * Opens the battle menus, fills in single actions and asks for automatic plans, logging each
 * result. The menu functions share one signature, so openMenu can call whichever it is given and
 * hand the actions to one of the two logging helpers. Most cases start from a battle that
 * SampleBattle creates, while the world is set up in the Hello case alone. The battle is a
 * singleton, so a plan or an item count belongs to the state that all cases share; some cases
 * clear or update it before they look at it.
 */
#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVMock.h"
#include "devtools/mock/TAVMockBattle.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/tables/CGameData.h"
#include "platform/engine/base/Log.h"

using engine::log;

// What the battle menu offers, and what the automatic mode does.
SUITE(BattleUtil) {
    namespace {

    // TEST_FIXTURE constructs one of these before the body of each case that names it, so the
    // battle is created anew and no case builds on the hit points or actions of another.
    struct SampleBattle {
        SampleBattle() { TAVMockBattle::create1Player1PetBattle(); }
    };

    using ActionList = TAVBattleUtil::ActionList;
    using Menu = bool(TAVBattleActorType, ActionList&, std::string&);

    /// The actions that a menu offers to somebody. The log line about them begins with the label.
    ActionList openMenu(Menu* menu, TAVBattleActorType type, const std::string& label) {
        // The menu fills the list and the message through references. Its status is only logged,
        // so the caller gets the list even when the status is 0.
        ActionList list;
        std::string message;
        const bool status = menu(type, list, message);
        log("%sNumber of result: %ld", label.c_str(), static_cast<long>(list.size()));
        log("status=%d msg=%s", status, message.c_str());
        return list;
    }

    // Puts the type into the label. For a type with the value 1 and three actions the line reads
    // "type=1 Number of result: 3".
    ActionList openMenu(Menu* menu, TAVBattleActorType type) {
        return openMenu(menu, type, engine::formatted("type=%d ", static_cast<int>(type)));
    }

    void logActions(const ActionList& list) {
        for (const TAVBattleUIData* data : list) log("%s", data->toString().c_str());
    }

    // The list comes by reference, so handing it over doesn't add to the counts that are logged.
    void logActionsAndReferences(const ActionList& list) {
        for (const TAVBattleUIData* data : list)
            log("%s rc=%d", data->toString().c_str(), data->referenceCount());
    }

    // Makes a new object on each call, so updating the player's action leaves the pet's as it was
    // created.
    TAVBattleUIData* attackOnPosition2() {
        return TAVBattleUIData::create(TAVBattleUtil::Attack, 0, 2);
    }

    }  // namespace

    TEST(Hello) {
        log("Hello BattleUtilTest");
        TAVMock::setupWorld();
    }

    TEST(getBattleUIDataForBasicAction) {
        logActions(openMenu(TAVBattleUtil::getBattleUIDataForBasicAction, TAVBattleActorType::Player, ""));
    }

    TEST_FIXTURE(SampleBattle, getBattleUIDataForSkillAction) {
        log("getBattleUIDataForSkillAction");
        log("SkillList: %s", TAVBattle::instance()->infoSkillList().c_str());
        for (const auto type : {TAVBattleActorType::Player, TAVBattleActorType::Pet})
            logActionsAndReferences(openMenu(TAVBattleUtil::getBattleUIDataForSkillAction, type));
    }

    TEST_FIXTURE(SampleBattle, getBattleUIDataForItemAction) {
        log("getBattleUIDataForItemAction");
        // The item counts are brought up to date before the menu is opened, here and in the catch
        // case.
        TAVBattle::instance()->updateItemCount();
        logActionsAndReferences(
            openMenu(TAVBattleUtil::getBattleUIDataForItemAction, TAVBattleActorType::Player));
    }

    TEST_FIXTURE(SampleBattle, getBattleUIDataForCatchAction) {
        log("getBattleUIDataForCatchAction");
        TAVBattle::instance()->updateItemCount();
        logActions(openMenu(TAVBattleUtil::getBattleUIDataForCatchAction, TAVBattleActorType::Player));
    }

    TEST_FIXTURE(SampleBattle, updateForAttackData) {
        TAVBattleUIData* player = attackOnPosition2();
        TAVBattleUtil::updateForAttackData(*player, true);
        log("Player Data:%s", player->toString().c_str());
        TAVBattleUIData* pet = attackOnPosition2();
        TAVBattleUtil::updateForAttackData(*pet, false);
        log("Pet Data:%s", pet->toString().c_str());
    }

    TEST_FIXTURE(SampleBattle, updateForDefendData) {
        log("DefendData");
        // One object goes through both updates, so the second log line shows which values of the
        // attack the defend update replaces and which it leaves.
        TAVBattleUIData* data = attackOnPosition2();
        TAVBattleUtil::updateForAttackData(*data, true);
        log("Attack Data:%s", data->toString().c_str());
        TAVBattleUtil::updateForDefendData(*data, true);
        log("Defend Data:%s", data->toString().c_str());
    }

    TEST_FIXTURE(SampleBattle, updateForSkillData) {
        constexpr int kLearntLevel = -1;
        log("SkillData");
        TAVBattleUIData* data = TAVBattleUIData::create(TAVBattleUtil::UseSkill, 13, 1);
        TAVBattleUtil::updateForSkillData(*data, true, kLearntLevel);
        log("Skill Data:%s", data->toString().c_str());
    }

    TEST_FIXTURE(SampleBattle, updateForItemData) {
        constexpr int kCountInBag = -1;
        log("ItemData");
        // Only the id counts, not the kind of the action.
        TAVBattleUIData* data = TAVBattleUIData::create(TAVBattleUtil::UseSkill, 50034, 1);
        TAVBattleUtil::updateForItemData(*data, true, kCountInBag);
        log("%s", data->toString().c_str());
    }

    TEST_FIXTURE(SampleBattle, getAutoPlan) {
        log("getAutoPlan");
        constexpr bool kIsPlayer = true;
        // Both settings come up twice, in turn, so a plan can be compared with the one from the
        // earlier call with the same setting.
        for (const bool useSkill : {true, false, true, false}) {
            // The plan is owned here and released at the end of each pass. It may be null, which
            // the log line allows for.
            const std::unique_ptr<QVPlan> plan = TAVBattleUtil::getAutoPlan(kIsPlayer, useSkill);
            log("isPlayer=%d useSkill=%d plan=%s", kIsPlayer, useSkill,
                plan ? plan->toString().c_str() : "null");
        }
    }

    TEST_FIXTURE(SampleBattle, getBestAttackSkill) {
        log("getBestAttackSkill");
        TAVBattleUtil::getBestAttackSkill(
            TAVBattle::instance()->getModelWithType(TAVBattleActorType::Player));
        for (const std::vector<int>& ids : {std::vector{110, 112, 16}, std::vector{110, 16, 1213}}) {
            // A new list for each set of ids, so the skills of the first set can't mix with those
            // of the second.
            TAVBattle::SkillList skills;
            TAVMock::createSampleSkillList(skills, ids);
            for (const TAVModelSkill* skill : skills) skill->getSkill();  // reads its row
        }
    }

    TEST_FIXTURE(SampleBattle, setAutoPlan) {
        log("setAutoPlan");
        // The old plan goes first, so what is logged below comes from setAutoPlan and not from an
        // earlier case.
        TAVBattle::instance()->clearPlan();
        TAVBattleUtil::setAutoPlan(true);
        log("ALLPLAN: %s", TAVBattle::instance()->getPlan()->toString().c_str());
    }

    TEST(canUseSkill) {
        log("canUseSkill");
        TAVSkill* skill = CGameData::instance()->getSkill(1213, 1);
        // REQUIRE ends the case when the check fails, so the line below never calls toString on a
        // null skill.
        REQUIRE CHECK(skill);
        log("SKILL: %s", skill->toString().c_str());
    }
}
