/*
 * Steps through recorded controls, one at a time, with the shared TAVAniControlProcessor doing the
 * animation. The order is initWithControlList, start, then update in each frame. When the
 * processor has finished, update takes the next control, which calls back one of the executeBattle
 * methods; these set up TAVBattle and give the processor its next animation. The result moves the
 * state to ResultShown, and once its animation is over the replay stops.
 */
#include "game/battle/BattleAniPlay.h"

#include "game/battle/RecordedControl.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleSceneLayer.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"

BattleAniPlay::BattleAniPlay() = default;

BattleAniPlay::~BattleAniPlay() {
    // The processor is shared and outlives this object, so steps still playing have to be cleared
    // here.
    clean();
}

bool BattleAniPlay::initWithControlList(const ControlList& controls) {
    // Returns before anything is changed, so an earlier state and stage remain.
    if (controls.empty()) return false;
    m_state = State::Loaded;
    m_controls.assign(controls.begin(), controls.end());
    init();
    return true;
}

void BattleAniPlay::init() {
    clean();  // steps of an interrupted battle may still play
    m_stage = TAVBattleSceneLayer::create();
}

void BattleAniPlay::clean() {
    TAVAniControlProcessor::instance()->cleanup();
}

void BattleAniPlay::start() {
    // Does nothing in another state, so a second call can't restart a replay that is playing or
    // has stopped.
    if (m_state == State::Loaded) m_state = State::Playing;
}

TAVBattleSceneLayer* BattleAniPlay::getStage() const {
    return m_stage;
}

void BattleAniPlay::update() {
    const bool isRunning = m_state == State::Playing || m_state == State::ResultShown;
    if (!isRunning || !TAVAniControlProcessor::instance()->isAllControlEnded()) return;
    // A record without a result ends when its controls run out. With start, one round and result,
    // three updates each play a control and a later one ends the replay; controls after a result
    // are not played.
    if (m_state == State::ResultShown || m_controls.empty()) {
        m_state = State::Stopped;
        TAVActionManager::instance()->addAction(TAVActionType::ReplayEnded);
        return;
    }
    // This reference keeps the control alive after it has left the queue.
    const engine::Ref<TAVControl> next = m_controls.front();
    m_controls.pop_front();
    executeControl(next);
}

void BattleAniPlay::executeControl(TAVControl* control) {
    if (const auto* recorded = dynamic_cast<RecordedControl*>(control)) recorded->playIn(*this);
}

void BattleAniPlay::executeBattleStart(TAVBattleData* data) {
    TAVBattle* battle = TAVBattle::instance();
    battle->setIsSkipAnimation(false);
    battle->setBattleData(data);
    TAVAniControlProcessor::instance()->setCustomAnimation(TAVCustomAnimation::Start);
}

void BattleAniPlay::executeBattleAnim(int8_t nextRound, const std::vector<engine::Ref<QVAnim>>& round) {
    TAVBattle* battle = TAVBattle::instance();
    battle->setRound(nextRound);
    TAVAniControlProcessor::instance()->setAnimation(round);
    battle->setBattleState(TAVBattle::BattleState::Anim);
}

void BattleAniPlay::executeBattleResult(TAVBattle::ResultType result) {
    TAVBattle* battle = TAVBattle::instance();
    m_state = State::ResultShown;
    // With the animation skipped, the sprites have to be brought up to date before the result
    // shows.
    if (battle->getIsSkipAnimation()) {
        battle->updateAllModelSpriteAndStatus();
        battle->setIsSkipAnimation(false);
    }
    battle->setIsEnd(true);
    battle->setResult(result);
    m_isWon = result == TAVBattle::Side2Won;
    TAVAniControlProcessor::instance()->setCustomAnimation(m_isWon ? TAVCustomAnimation::Win
                                                                   : TAVCustomAnimation::Lose);
}
