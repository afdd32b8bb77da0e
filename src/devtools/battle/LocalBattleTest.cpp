/*
 * Plays a fight on mock data and computes its rounds locally. Entering the scene builds the mock
 * world and battle, then the battle view, which reports back through one event callback. A
 * finished plan goes from the shared battle to the test plan handler, and the handler's result
 * goes back to the view as an animation. Other events leave for the tree of tests.
 */
#include "devtools/battle/LocalBattleTest.h"

#include "devtools/battle/BattleAniSceneLayer.h"
#include "devtools/mock/TAVMock.h"
#include "devtools/mock/TAVMockBattle.h"
#include "devtools/mock/TAVTestBattlePlanHandler.h"
#include "devtools/navigator/TestScene.h"
#include "game/battle/TAVBattle.h"
#include "game/data/item/TAVBag.h"
#include "game/view/battle/TAVBattleMainView.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"

using engine::log;

LocalBattleTest::LocalBattleTest() = default;
LocalBattleTest::~LocalBattleTest() = default;

void LocalBattleTest::onEnter() {
    constexpr int32_t kMagicPoints = 50;
    BaseTest::onEnter();
    scheduleUpdate();
    BattleAniSceneLayer::clearStage();
    TAVMock::setupWorld();
    TAVMockBattle::create1Player1PetBattle();
    log("DEBUG: %s", TAVBattle::instance()->infoSkillList().c_str());
    log("DEBUG: %s", TAVBag::instance()->toString().c_str());
    TAVMockBattle::logBattle();
    m_view = TAVBattleMainView::create();
    // onPlanReady and handlePlan use m_view without a check. They are reached through the callback
    // set below, so the view exists by then.
    if (!m_view) return;
    addChild(m_view);
    m_view->setupForBattle();
    m_view->setOnEventAction(this, [this](engine::Node* /*view*/, const void* event) {
        // The event arrives as an untyped pointer and is read as an int32_t, so the view has to
        // send exactly that type.
        onEventAction(*static_cast<const int32_t*>(event));
    });

    TAVBattle* battle = TAVBattle::instance();
    if (CBattleModel* player = battle->getModelWithType(TAVBattleActorType::Player))
        player->setMP(kMagicPoints);
    battle->setNextGroup({TAVMockBattle::createSampleBattleModel(10001, 3),
                          TAVMockBattle::createSampleBattleModel(10002, 6),
                          TAVMockBattle::createSampleBattleModel(10002, 7)});
}

void LocalBattleTest::onEventAction(int event) {
    log("received event: %d", event);
    if (event == TAVBattleMainView::PlanReady) return onPlanReady();
    engine::Director::instance()->replaceScene(TestScene::create());
}

void LocalBattleTest::onPlanReady() {
    // In another state than Plan the view keeps its state, but the plan is still handled.
    if (m_view->getState() == TAVBattle::BattleState::Plan) m_view->changeState(TAVBattle::BattleState::Wait);
    handlePlan(*TAVBattle::instance()->getPlan());
}

void LocalBattleTest::handlePlan(const CBattlePlan& plan) {
    TAVTestBattlePlanHandler* handler = TAVTestBattlePlanHandler::instance();
    // The round must be handled first, as the log, the battle result and the animation below all
    // read what it leaves in the handler.
    handler->handleRound(plan);
    log("######### Result ########");
    log("%s", handler->toStringResult().c_str());

    TAVBattle* battle = TAVBattle::instance();
    const TAVTestBattlePlanHandler::Result result = TAVTestBattlePlanHandler::getBattleResult();
    log("DEBUG: battleResult: %d", result);
    if (result != TAVTestBattlePlanHandler::GoesOn) {
        battle->setIsEnd(true);
        // The cast keeps the number, so both enums must give the same value to the same outcome.
        battle->setResult(static_cast<TAVBattle::ResultType>(result));
    }
    // After round 3 the view is given 4. The battle's own round isn't changed here.
    m_view->playAnimation(battle->getRound() + 1, handler->getResult());
}
