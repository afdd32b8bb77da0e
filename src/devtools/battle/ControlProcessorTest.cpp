#include "devtools/battle/ControlProcessorTest.h"

#include "devtools/battle/BattleAniSceneLayer.h"
#include "devtools/battle/SampleRound.h"
#include "devtools/mock/TAVMock.h"
#include "devtools/mock/TAVMockBattle.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "platform/engine/tree/ColorLayer.h"

ControlProcessorTest::ControlProcessorTest() {
    createDisplayLayer();
    scheduleUpdate();
    createTestMenu({
        {"start", [this] { showBanner(TAVCustomAnimation::Start); }},
        {"win", [this] { showBanner(TAVCustomAnimation::Win); }},
        {"lose", [this] { showBanner(TAVCustomAnimation::Lose); }},
        {"anim", [this] { playRound(); }},
    });
    TAVMock::setupWorld();
}

void ControlProcessorTest::begin() {
    BattleAniSceneLayer::clearStage();
    TAVMockBattle::create1Player1PetBattle();
    TAVMockBattle::logBattle();
    addChildToDisplay(TAVBattleSceneLayer::create());
}

void ControlProcessorTest::showBanner(TAVCustomAnimation banner) {
    begin();
    TAVAniControlProcessor::instance()->setCustomAnimation(banner);
}

void ControlProcessorTest::playRound() {
    constexpr float kStep = 0.1F;
    TAVAniControlProcessor* player = TAVAniControlProcessor::instance();
    begin();
    while (!player->isAllControlEnded()) player->update(kStep);  // the fighters take their places
    player->setAnimation(createSampleRound());
}
