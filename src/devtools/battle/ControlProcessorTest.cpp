/*
 * Lets the animation processor show a banner or play a sample round over a mock battle. The menu
 * is built from the same table that subTestSelected searches, and each choice first clears the
 * stage and makes a new battle.
 */
#include "devtools/battle/ControlProcessorTest.h"

#include "devtools/battle/BattleAniSceneLayer.h"
#include "devtools/battle/SampleRound.h"
#include "devtools/mock/TAVMock.h"
#include "devtools/mock/TAVMockBattle.h"
#include "engine/util/QVStringUtil.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "platform/engine/tree/ColorLayer.h"

namespace {

// The tags must be in lower case, because the choice is lower-cased before it is compared; "Win"
// would never match.
constexpr std::pair<const char*, TAVCustomAnimation> kBanners[] = {
    {"start", TAVCustomAnimation::Start},
    {"win", TAVCustomAnimation::Win},
    {"lose", TAVCustomAnimation::Lose},
};
constexpr const char* kRound = "anim";

}  // namespace

ControlProcessorTest::ControlProcessorTest() {
    createDisplayLayer();
    scheduleUpdate();
    std::vector<std::string> tags;
    for (const auto& [tag, banner] : kBanners) tags.emplace_back(tag);
    tags.emplace_back(kRound);
    createTestMenu(tags);
    TAVMock::setupWorld();
}

void ControlProcessorTest::subTestSelected(const std::string& tag) {
    const std::string wanted = QVStringUtil::inLowerCase(tag);
    if (wanted == kRound) return playRound();
    // A tag that names neither the round nor a banner does nothing.
    for (const auto& [name, banner] : kBanners)
        if (wanted == name) return showBanner(banner);
}

void ControlProcessorTest::begin() {
    BattleAniSceneLayer::clearStage();
    TAVMockBattle::create1Player1PetBattle();
    addChildToDisplay(TAVBattleSceneLayer::create());
}

void ControlProcessorTest::showBanner(TAVCustomAnimation banner) {
    begin();
    TAVAniControlProcessor::instance()->setCustomAnimation(banner);
}

void ControlProcessorTest::playRound() {
    constexpr float kStep = 0.1F;
    TAVAniControlProcessor* player = TAVAniControlProcessor::instance();
    // The new stage must be there before the loop. The loop runs to its end within this call, in
    // steps of 0.1, so it relies on the controls ending.
    begin();
    // Until the fighters stand on their positions
    while (!player->isAllControlEnded()) player->update(kStep);
    TAVMockBattle::logBattle();
    player->setAnimation(createSampleRound());
}
