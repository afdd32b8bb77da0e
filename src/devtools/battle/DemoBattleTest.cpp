/*
 * Plays a small fight without a server. A touch on a fighter gives the battle an attack plan for
 * the player, and the test, registered as plan handler, receives it in handlePlan. There the mock
 * handler works out the round and the animation processor plays the result.
 */
#include "devtools/battle/DemoBattleTest.h"

#include "devtools/mock/TAVMock.h"
#include "devtools/mock/TAVMockBattle.h"
#include "devtools/mock/TAVTestBattlePlanHandler.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleLayout.h"
#include "game/battle/TAVBattleUtil.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/input/Touch.h"

void DemoTestSceneLayer::update(float seconds) {
    BattleAniSceneLayer::update(seconds);
    // m_hasEnded holds the state of the last update. Equal values mean no change, so the end is
    // logged once and not on each update.
    if (m_hasEnded == isAnimationEnded()) return;
    m_hasEnded = !m_hasEnded;
    if (m_hasEnded) engine::log("Animation ended");
}

bool DemoTestSceneLayer::onTouchBegan(engine::Touch* touch) {
    TAVBattle* battle = TAVBattle::instance();
    const engine::Point point = touch->location();
    const int target = TAVBattleLayout::instance()->getBattlePositionByScreenPosition(point.x, point.y);
    // A plan is made only between rounds and for a position that has a model.
    if (m_hasEnded && battle->getModel(target))
        battle->setPlayerPlan(
            TAVBattleUtil::createAttackPlan(battle->getMyselfPos(), static_cast<int8_t>(target)));
    return true;
}

DemoBattleTest::DemoBattleTest() {
    addChild(DemoTestSceneLayer::create());
    scheduleUpdate();
    TAVMock::setupBattleWorld();
    // Makes a menu action that clears the stage before it creates the battle. The pointer is
    // captured by value, because the action is used after the constructor has returned.
    const auto beginning = [](void (*createBattle)()) {
        return [createBattle] {
            BattleAniSceneLayer::clearStage();
            createBattle();
        };
    };
    createTestMenu({
        {"PVEBattle1", beginning(TAVMockBattle::createPVEBattle1)},
        {"DemoBattle1", beginning(TAVMockBattle::createDemoBattle1)},
        {"DemoBattle2", beginning(TAVMockBattle::createDemoBattle2)},
    });
    subTestSelected("PVEBattle1");
    TAVBattle::instance()->setPlanEventHandler(this);
}

void DemoBattleTest::handlePlan(CBattlePlan* plan) {
    constexpr int8_t kLastRound = 2;
    TAVTestBattlePlanHandler* handler = TAVTestBattlePlanHandler::instance();
    handler->handleRound(*plan);
    TAVAniControlProcessor::instance()->setAnimation(handler->getResult());

    TAVBattle* battle = TAVBattle::instance();
    battle->setRound(static_cast<int8_t>(battle->getRound() + 1));
    // From 1 to 2 the fight goes on; from 2 to 3 it ends, and side 2 wins whatever happened in the
    // rounds.
    if (battle->getRound() <= kLastRound) return;
    battle->setIsEnd(true);
    battle->setResult(TAVBattle::Side2Won);
}
