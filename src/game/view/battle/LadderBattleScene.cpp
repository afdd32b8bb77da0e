/*
 * Replays a recorded list of controls on a battle stage, then stores the result and leads back to
 * the ladder. The replay and the tab flag must be set before onEnter, which adds the replay's
 * stage and decides about the skip button. From then on update moves the replay forward, until a
 * ReplayEnded action brings control to onEndBattle. A win with a reward waits there for a toast
 * before gotoLadderScene, while the skip button calls gotoLadderScene directly.
 */
#include "game/view/battle/LadderBattleScene.h"

#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleSceneLayer.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/battle/TAVBattleReward.h"
#include "game/net/TAVControl.h"
#include "game/net/requests/LadderRequests.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/action/Call.h"
#include "platform/engine/action/Delay.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"

using engine::log;

namespace {

constexpr int kChallengeTab = 0, kRecordsTab = 2;

}  // namespace

LadderBattleScene* LadderBattleScene::create() {
    return engine::createWithInit<LadderBattleScene>();
}

LadderBattleScene::LadderBattleScene() {
    m_syncEnabled = true;
}

LadderBattleScene::~LadderBattleScene() = default;

void LadderBattleScene::initWith(TAVBattleReward* reward,
                                 const std::vector<engine::Ref<TAVControl>>& controls) {
    setBattleReward(reward);
    // Starts the replay only if it accepts the list. onEnter handles the case that there is no
    // stage to show.
    if (m_replay.initWithControlList(controls)) m_replay.start();
}

void LadderBattleScene::setBattleReward(TAVBattleReward* reward) {
    m_battleReward = reward;
}

void LadderBattleScene::onEnter() {
    TAVBaseScene::onEnter();
    TAVBattleSceneLayer* stage = m_replay.getStage();
    // Without a stage, the scene queues the same action that actionDidExecute waits for, so it
    // still leaves through onEndBattle.
    if (!stage)
        return TAVActionManager::instance()->addAction(TAVActionType::ReplayEnded);  // nothing to play
    addChild(stage);
    // The flag is read only here for the button, so a setTabFlag after entering doesn't add or
    // remove it.
    if (m_tabFlag == kRecordsTab) addSkipButton();
}

void LadderBattleScene::addSkipButton() {
    constexpr const char* kPicture = "game/gui/panelResources/battle/icon_skip1.png";
    constexpr engine::Size kSize{65, 70};
    constexpr engine::Point kPlace{430, 750};
    engine::Button* skip = Buttons::createIconButton(kPicture, kPicture, kSize, nullptr, {});
    if (!skip) return;
    skip->setPosition(kPlace);
    skip->addHandler(
        this, [this](engine::Object*, engine::ControlEvent) { skipBattle(); },
        engine::ControlEvent::TouchDown);
    addChild(skip);
}

void LadderBattleScene::update(float seconds) {
    TAVBaseScene::update(seconds);
    m_replay.update();
}

void LadderBattleScene::actionDidExecute(TAVAction* action) {
    if (action->type == TAVActionType::ReplayEnded) onEndBattle();
}

void LadderBattleScene::onEndBattle() {
    log("TAVBattleScene::onEndBattle");
    TAVBattle::instance()->setBattleEndState(m_replay.isWon() ? TAVBattle::Won : TAVBattle::Lost);
    // A defeat or a missing reward leaves at once, without a toast. getRewardText reads
    // m_battleReward without a check and relies on this line.
    if (!m_replay.isWon() || !m_battleReward) return gotoLadderScene();
    Toasts::showToastText(getRewardText());
    runAfterToast([this] { gotoLadderScene(); });
}

void LadderBattleScene::runAfterToast(std::function<void()> next) {
    constexpr float kTimeToRead = 1.5f;
    // The delay must come first in the sequence, because `next` may replace this scene.
    runAction(engine::Sequence::create(
        {engine::Delay::create(kTimeToRead), engine::Call::create(this, std::move(next))}));
}

std::string LadderBattleScene::getRewardText() const {
    return engine::formatted("获得经验:%d\n获得银币:%d\n获得声望:%d", m_battleReward->playerExp,
                             m_battleReward->money3, m_battleReward->fame);
}

/// Asks the server. Its answer opens the ladder, on the tab that has opened this battle.
void LadderBattleScene::gotoLadderScene() {
    log("flag=%d", m_tabFlag);
    if (m_tabFlag == kChallengeTab) LadderRequests::sendBrowseChallengeLadder();
    if (m_tabFlag == kRecordsTab) LadderRequests::sendGetBattleLog();
}

void LadderBattleScene::onLadderRefused() {
    runAfterToast([] { TAVSceneManager::gotoRank(); });
}
