/*
 * Puts players with a team, helpers and a pet into the shared CWorld and logs the queues that are
 * made from them. The objects refer to each other by id: a model has the id of its team, and
 * helpers and pets have the id of their owner. The cases therefore call setupTestData first and
 * then fetch models by the ids used there. One case fills a queue by hand to change its leader;
 * the others ask CModelQueueMgr for one.
 */
#include "game/world/CModelQueueMgr.h"

#include <UnitTest++/UnitTest++.h>

#include "game/data/battle/TAVHelper.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/social/TAVTeam.h"
#include "game/world/CHelper.h"
#include "game/world/CMapPlayer.h"
#include "game/world/CModelQueue.h"
#include "game/world/CPet.h"
#include "game/world/CWorld.h"
#include "game/world/TeamManager.h"
#include "platform/engine/base/Log.h"

using engine::adopt;
using engine::formatted;
using engine::log;
using engine::Ref;

SUITE(Move) {
    namespace {

    // Wraps plain player data in a model. Id and name are set before the model is made, and the
    // name contains the id, so the logs show which one is meant.
    Ref<CMapPlayer> createTestModel(int id) {
        const Ref<TAVMapPlayer> player = adopt(new TAVMapPlayer);
        player->m_id = id;
        player->m_name = formatted("Model_%d", id);
        return adopt(new CMapPlayer(player));
    }

    // The result doesn't own the model: the local Ref ends here, so callers rely on the world to
    // keep it.
    CMapPlayer* addTestModelToWorld(int id) {
        const Ref<CMapPlayer> model = createTestModel(id);
        CWorld::instance()->addModel(model);
        return model;
    }

    // Links both ways: the model learns the team's id, and the team gets an entry with the model's
    // id and name. The team needs its id before this call.
    void addMember(TAVTeam* team, CMapPlayer* model) {
        model->setTeamID(team->id);
        const Ref<TAVMember> member = adopt(new TAVMember);
        member->playerId = static_cast<int32_t>(model->getModelID());
        member->name = model->getName();
        team->addMember(member);
    }

    // The same helper data goes to two places: into the employer's own list, and into the world as
    // a model that knows the employer's id.
    void addTestHelperToWorld(CMapPlayer* model, int id) {
        const Ref<TAVHelper> helper = adopt(new TAVHelper);
        helper->m_id = id;
        helper->m_name = formatted("Helper_%d", id);
        model->addHelper(helper);
        CWorld::instance()->addModel(adopt(new CHelper(helper, model->getModelID())));
    }

    void addTestPetToWorld(CMapPlayer* model, int id) {
        const Ref<TAVPet> pet = adopt(new TAVPet);
        pet->m_id = id;
        pet->m_name = formatted("Pet_%d", id);
        // CPet gets no owner as an argument, unlike CHelper, so the owner's id has to be in the
        // pet data.
        pet->setOwnerID(static_cast<int32_t>(model->getModelID()));
        model->setMainBattlePet(pet);
        CWorld::instance()->addModel(adopt(new CPet(pet)));
    }

    void addTestModelToQueue(CModelQueue* queue, int id) {
        // Makes a new model instead of taking the one with the same id from the world, so the
        // queue doesn't share objects with it.
        queue->addModel(createTestModel(id));
    }

    /// 1 leads 2, 3 and 4; 5 has two helpers, and 8 has a pet.
    void setupTestData() {
        const Ref<TAVTeam> team = adopt(new TAVTeam);
        team->id = 1;
        // The team id is set above because addMember copies it into each model. The leader follows
        // once the members are in.
        for (const int id : {1, 2, 3, 4}) addMember(team, addTestModelToWorld(id));
        team->setLeader(1);
        TeamManager::instance()->addTeam(team);

        CMapPlayer* employer = addTestModelToWorld(5);
        addTestHelperToWorld(employer, 6);
        addTestHelperToWorld(employer, 7);

        addTestPetToWorld(addTestModelToWorld(8), 9);
    }

    void logQueue(const char* label, const CModelQueue* queue) {
        log("%s queue=%s", label, queue ? queue->toString().c_str() : "null");
    }

    }  // namespace

    TEST(testSetLeader) {
        setupTestData();
        log("testSetLeader !!");
        const Ref<CModelQueue> queue = adopt(new CModelQueue);
        for (const int id : {1, 2, 3, 4}) addTestModelToQueue(queue, id);
        log("queue: %s", queue->toString().c_str());
        log("------- Set Leader ---------");
        // Picks the third of four, neither first nor last, so a change in the queue shows between
        // the log before and the one after.
        queue->setLeader(queue->getModel(3));
        log("queue: %s", queue->toString().c_str());
        log("leader= %s", queue->getLeader()->getName().c_str());
    }

    TEST(testCreateTeamQueue) {
        setupTestData();
        CModelQueueMgr* queues = CModelQueueMgr::instance();
        // Asks once for the leader and once for a plain member of the same team, so the two
        // results can be compared.
        logQueue("leader", queues->createTeamModelQueue(CWorld::instance()->getModel(1)));
        logQueue("member", queues->createTeamModelQueue(CWorld::instance()->getModel(3)));
    }

    TEST(testCreateNPCQueue) {
        setupTestData();
        // Model 5 is the employer of helpers 6 and 7.
        logQueue("npc", CModelQueueMgr::instance()->createNPCModelQueue(CWorld::instance()->getModel(5)));
    }

    TEST(testCreaetePetQueue) {
        setupTestData();
        // Pets use the same createNPCModelQueue call as helpers; model 8 owns pet 9.
        logQueue("pet", CModelQueueMgr::instance()->createNPCModelQueue(CWorld::instance()->getModel(8)));
    }
}
