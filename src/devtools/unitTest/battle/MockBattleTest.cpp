/*
 * Creates battles without a server, changes hit points, magic points and status, and builds sample
 * records of actions, logging what comes out. AgainstMonster and WithPet set up the world and then
 * a battle before each case that names them. Both work on the one battle instance, so each case
 * replaces the battle of the case before. The cases that change a fighter log the battle before
 * and after, and the difference between the two is the result. Few things are checked; the rest
 * has to be read in the log.
 */
#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVMock.h"
#include "devtools/mock/TAVMockBattle.h"
#include "engine/util/QVStringUtil.h"
#include "game/battle/QVAnimPlan.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/tables/CGameData.h"
#include "game/world/CModel.h"
#include "platform/engine/base/Log.h"

using engine::log;

// Battles without a server, and the functions that change them.
SUITE(MockBattle) {
    namespace {

    // The order matters: the world is set up first, then the old fighters are cleared, and only
    // then is the new battle created.
    struct AgainstMonster {
        AgainstMonster() {
            TAVMock::setupWorld();
            TAVBattle::instance()->resetBattleModel();
            TAVMockBattle::createPVEBattle1();
        }
        // Initialized before the constructor's body runs, although it stands below it. It points
        // to the singleton, so it still fits after the body has filled the battle. The cases can
        // use it directly because TEST_FIXTURE derives them from the fixture.
        TAVBattle* const battle = TAVBattle::instance();
    };

    // The counterpart of AgainstMonster for cases that need a pet beside the player.
    struct WithPet {
        WithPet() {
            TAVMock::setupWorld();
            TAVMockBattle::create1Player1PetBattle();
        }
        void logBattle() const { log("%s", battle->toString().c_str()); }

        TAVBattle* const battle = TAVBattle::instance();
    };

    // The two lists run in parallel: names[i] belongs to settings[i], so there have to be at least
    // as many names as settings.
    void logSettings(const TAVMockBattle::Settings& settings, const TAVMockBattle::Names& names) {
        for (size_t i = 0; i < settings.size(); i++)
            log("%s: %s", names[i].c_str(), QVStringUtil::joinInt(settings[i], ", ").c_str());
    }

    /// The own player and two pets.
    std::vector<engine::Ref<CModel>> sampleTeam() {
        constexpr int kPets = 2;
        TAVMock::setupWorld();
        // The vector holds references that count, so the models stay alive for as long as the
        // caller keeps the team.
        std::vector<engine::Ref<CModel>> team;
        TAVMockBattle::getPlayerTeam(team, kPets);
        return team;
    }

    /// Logs the records of an action that may fail, for both results.
    void logOutcomes(const TAVMockBattle::Plan& success, const TAVMockBattle::Plan& failure) {
        log("SUCCESS: %s", success->toString().c_str());
        log("FAILURE: %s", failure->toString().c_str());
    }

    }  // namespace

    TEST(Hello) {
        log("Hello MockBattle");
    }

    TEST_FIXTURE(AgainstMonster, MockBattle) {
        log("BattleInfo:\n%s\n", battle->toString().c_str());
    }

    TEST_FIXTURE(AgainstMonster, infoModel) {
        log("BattleInfo:\n%s\n", battle->infoModelList().c_str());
    }

    TEST_FIXTURE(AgainstMonster, getMyselfPos) {
        log("myPos=%d petPos=%d", battle->getMyselfPos(), battle->getPetPos());
    }

    TEST_FIXTURE(AgainstMonster, getModel) {
        for (const auto type :
             {TAVBattleActorType::None, TAVBattleActorType::Player, TAVBattleActorType::Pet}) {
            // May be null, and None is among the types for that reason. The log then shows
            // isNull=1 and pos=-1 instead of reading a position.
            const CBattleModel* fighter = battle->getModelWithType(type);
            log("type=%d isNull=%d", static_cast<int>(type), fighter == nullptr);
            log("pos=%d", fighter ? fighter->getPos() : -1);
        }
    }

    TEST_FIXTURE(AgainstMonster, setAutoPlan) {
        log("Testing AutoPlan");
        // Empties the plan, so the one logged below holds what setAutoPlan puts in and nothing
        // from before.
        battle->clearPlan();
        const CBattlePlan* plan = TAVBattleUtil::setAutoPlan(true);
        log("AutoPlan: plan=%s", plan->toString().c_str());
    }

    TEST(getPlayerTeam) {
        log("Testing getPlayerTeam");
        // The loop keeps the returned vector until it ends, so the bare pointers stay valid in its
        // body.
        for (CModel* model : sampleTeam()) log("%s", model->toString().c_str());
    }

    TEST(addMonsterSetting) {
        TAVMockBattle::Settings settings;
        TAVMockBattle::Names names;
        // Each text describes one monster as key=value pairs. Only the second gives hpMax, so the
        // log shows a monster with that value set beside one without it.
        TAVMockBattle::addMonsterSetting({"pos=2,id=1,icon=10002", "pos=5,id=2,icon=10002,hpMax=888"}, 0,
                                         settings, names);
        logSettings(settings, names);
    }

    TEST(addPlayerSetting) {
        log("Testing addPlayerSetting");
        TAVMockBattle::Settings settings;
        TAVMockBattle::Names names;
        TAVMockBattle::addPlayerSetting(sampleTeam(), 0, settings, names);
        logSettings(settings, names);
    }

    TEST_FIXTURE(WithPet, PetBattle) {
        log("Testing PetBattle");
        log("BattleInfo:\n%s\n%s", battle->toString().c_str(), battle->infoModelList().c_str());
    }

    TEST_FIXTURE(WithPet, changeHP) {
        logBattle();
        TAVMockBattle::changeModelHP(2, 0);
        logBattle();
    }

    TEST_FIXTURE(WithPet, changeMP) {
        logBattle();
        TAVMockBattle::changeModelMP(2, 0);
        logBattle();
    }

    TEST_FIXTURE(WithPet, changeStatus) {
        logBattle();
        // Both monsters of this battle get a status, one each, so a single log shows the two ways
        // of leaving the fight.
        TAVMockBattle::changeModelStatus(2, TAVBattleModel::Escaped);
        TAVMockBattle::changeModelStatus(5, TAVBattleModel::Caught);
        logBattle();
    }

    TEST_FIXTURE(WithPet, updateSkillList) {
        battle->updateSkillList();
        log("Skill info:\n%s", battle->infoSkillList().c_str());
    }

    TEST_FIXTURE(WithPet, updateItemCount) {
        // Counts the items before they are logged, as the list would otherwise show the counts of
        // an earlier update.
        battle->updateItemCount();
        log("Item info:\n%s", battle->infoItems().c_str());
    }

    TEST_FIXTURE(WithPet, createCatchPet) {
        logOutcomes(TAVMockBattle::createCatchPet(10, 2, true), TAVMockBattle::createCatchPet(10, 2, false));
    }

    TEST_FIXTURE(WithPet, createEscape) {
        logOutcomes(TAVMockBattle::createEscape(10, true), TAVMockBattle::createEscape(10, false));
    }

    TEST_FIXTURE(WithPet, getDefendPlan) {
        log("%s", TAVMockBattle::getDefendPlan(10)->toString().c_str());
    }

    TEST_FIXTURE(WithPet, getUseItemPlan) {
        log("UserItem: %s", TAVMockBattle::getUseItemPlan(10, 11, 50030)->toString().c_str());
    }

    TEST_FIXTURE(WithPet, createSimpleSkill) {
        const auto plan = TAVMockBattle::createSimpleSkill(10, 4, -50, TAVMockBattle::Plain, 113, 1);
        log("%s", plan->toString().c_str());
    }

    TEST_FIXTURE(WithPet, getUsableSkillList) {
        logBattle();
        CBattleModel* player = battle->getModelWithType(TAVBattleActorType::Player);
        // Ends the case when there is no player, as the next line writes to him.
        REQUIRE CHECK(player);
        // Set before the list is asked for, so the usable skills are those of a player with 10
        // magic points.
        player->setMP(10);
        TAVBattle::SkillList skills;
        battle->getUsableSkillList(true, skills);
        for (TAVModelSkill* learnt : skills) {
            // A learnt skill may have no row in the tables; the log then says null for it.
            TAVSkill* row = CGameData::instance()->getSkill(learnt);
            log("%s, %s", learnt->toString().c_str(), row ? row->toString().c_str() : "null");
        }
    }
}
