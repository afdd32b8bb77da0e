#include "game/battle/BattleAniPlay.h"

#include "game/TAVActionManager.h"
#include "game/TAVActionType.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleSceneLayer.h"
#include "game/net/push/TAVControlBattleAnim.h"
#include "game/net/push/TAVControlBattleResult.h"
#include "game/net/push/TAVControlBattleStart.h"

BattleAniPlay::BattleAniPlay() = default;

BattleAniPlay::~BattleAniPlay() {
    clean();
}

bool BattleAniPlay::initWithControlList(const ControlList& controls) {
    if (controls.empty()) return false;
    m_state = State::Loaded;
    m_controls.assign(controls.begin(), controls.end());
    init();
    return true;
}

void BattleAniPlay::init() {
    clean();  // a fight that was broken off may still play
    m_stage = TAVBattleSceneLayer::create();
}

void BattleAniPlay::clean() {
    TAVAniControlProcessor::instance()->cleanup();
}

void BattleAniPlay::start() {
    if (m_state == State::Loaded) m_state = State::Playing;
}

TAVBattleSceneLayer* BattleAniPlay::getStage() const {
    return m_stage;
}

void BattleAniPlay::update() {
    const bool isRunning = m_state == State::Playing || m_state == State::ResultShown;
    if (!isRunning || !TAVAniControlProcessor::instance()->isAllControlEnded()) return;
    if (m_state == State::ResultShown || m_controls.empty()) {
        m_state = State::Stopped;
        TAVActionManager::instance()->addAction(TAVActionType::ReplayEnded);
        return;
    }
    const engine::Ref<TAVControl> next = m_controls.front();
    m_controls.pop_front();
    executeControl(next);
}

void BattleAniPlay::executeControl(TAVControl* control) {
    if (const auto* begin = dynamic_cast<TAVControlBattleStart*>(control)) return executeBattleStart(*begin);
    if (const auto* round = dynamic_cast<TAVControlBattleAnim*>(control)) return executeBattleAnim(*round);
    if (const auto* end = dynamic_cast<TAVControlBattleResult*>(control)) executeBattleResult(*end);
}

void BattleAniPlay::executeBattleStart(const TAVControlBattleStart& control) {
    TAVBattle* battle = TAVBattle::instance();
    battle->setIsSkipAnimation(false);
    battle->setBattleData(control.getBattleData());
    TAVAniControlProcessor::instance()->setCustomAnimation(TAVCustomAnimation::Start);
}

void BattleAniPlay::executeBattleAnim(const TAVControlBattleAnim& control) {
    TAVBattle* battle = TAVBattle::instance();
    battle->setRound(static_cast<int8_t>(control.m_nextRound));
    TAVAniControlProcessor::instance()->setAnimation(control.animList);
    battle->setBattleState(TAVBattle::BattleState::Anim);
}

void BattleAniPlay::executeBattleResult(const TAVControlBattleResult& control) {
    TAVBattle* battle = TAVBattle::instance();
    m_state = State::ResultShown;
    if (battle->getIsSkipAnimation()) {
        battle->updateAllModelSpriteAndStatus();
        battle->setIsSkipAnimation(false);
    }
    battle->setIsEnd(true);
    battle->setResult(static_cast<TAVBattle::ResultType>(control.m_result));
    m_isWon = control.m_result == TAVBattle::Side2Won;
    TAVAniControlProcessor::instance()->setCustomAnimation(m_isWon ? TAVCustomAnimation::Win
                                                                   : TAVCustomAnimation::Lose);
}
