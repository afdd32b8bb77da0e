/*
 * Runs a fight as a state machine: Start leads to Plan, then Wait and Anim alternate with Plan
 * until Win or Lose plays its banner and End follows. changeState leaves the old state and enters
 * the new one, and update advances the current one. In Plan, switchToActor prepares one actor
 * after another, the panel's callbacks store their plans, and notifyPlanReady tells the scene when
 * nobody is left. The scene answers with Wait and later passes the round's records to
 * playAnimation. Plans, round number and end flag live in the shared TAVBattle, remembered choices
 * in TAVBattleHistory.
 */
#include "game/view/battle/TAVBattleMainView.h"

#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattleHistory.h"
#include "game/battle/TAVBattleSceneLayer.h"
#include "game/battle/TAVBattleStatusLayer.h"
#include "game/battle/TAVBattleUIData.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/view/battle/PanelBattle.h"
#include "game/view/popup/ExitQuestion.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::log;

TAVBattleMainView* TAVBattleMainView::create() {
    return engine::createWithInit<TAVBattleMainView>();
}

TAVBattleMainView::TAVBattleMainView() : m_stage(TAVBattleSceneLayer::create()) {}

// Defined here because the header only declares TAVBattleSceneLayer, and releasing m_stage can
// need the whole type.
TAVBattleMainView::~TAVBattleMainView() = default;

bool TAVBattleMainView::init() {
    constexpr int kPanelZ = 200;
    if (!Layer::init()) return false;
    m_stage->setDelegate(this);
    // Takes up the choice that onViewPressed stored, so it carries over from one fight to the
    // next.
    m_stage->setInfoVisible(TAVBattleHistory::instance()->isInfoShown());
    addChild(m_stage);
    m_panel = PanelBattle::createView();
    if (!m_panel) {
        log("testBattlePanel: the view is NULL");
        return false;
    }
    m_panel->setListener(this);
    // The controls and the timer stay hidden until planning begins: setupForRound shows the time,
    // switchToActor the controls.
    m_panel->setLayerBottomVisible(false, false);
    m_panel->setTimeVisible(false);
    addChild(m_panel, kPanelZ);
    scheduleUpdate();
    setKeypadEnabled(true);
    return true;
}

// ---- For the scene

void TAVBattleMainView::setOnEventAction(engine::Object* target,
                                         engine::TargetCall<engine::Node*, void*>::Function handler) {
    m_onEvent = {target, std::move(handler)};
}

void TAVBattleMainView::sendOnEventAction(BattleViewEvent event) {
    // The handler gets the address of this local, so it must read the number before it returns.
    // The scene reads it as an int32_t, which is why the type is exact.
    int32_t number = event;
    m_onEvent(this, &number);
}

void TAVBattleMainView::setupForBattle() {
    TAVBattleHistory::instance()->resetHistoryAtBattleStart();
    m_panel->hideRound();
    changeState(BattleState::Start);
}

void TAVBattleMainView::playAnimation(int round, const AnimList& records) {
    TAVAniControlProcessor* player = TAVAniControlProcessor::instance();
    const bool haveOthersCome = TAVBattle::instance()->handleNextGroup() > 0;
    // The old records must be finished before setAnimation hands over the new ones, or the sprites
    // would miss the rest of the last round.
    if (haveOthersCome || !player->isAllControlEnded()) finishRunningAnimation();
    player->setAnimation(records);
    // This is already the number of the next round: setupForRound shows it, and the scene sends it
    // along with the next plan.
    TAVBattle::instance()->setRound(static_cast<int8_t>(round));
    // If the last round was still playing, the state is Anim already and this call does nothing;
    // the new records just follow.
    changeState(BattleState::Anim);
}

/// The next round can arrive while the last one still plays. Then the rest of the last round takes effect at
/// once, without being shown.
void TAVBattleMainView::finishRunningAnimation() {
    TAVAniControlProcessor::instance()->finish();
    TAVBattle::instance()->updateAllModelSpriteAndStatus();
}

void TAVBattleMainView::refershChatMsgDisplay() {
    m_panel->refershChatMsgDisplay();
}

// ---- States

void TAVBattleMainView::changeState(BattleState state) {
    // Asking for the current state is harmless: it is neither left nor entered again.
    if (state == m_state) return;
    exitState(m_state);
    enterState(state);
    // Assigned last, so m_state still names the old state while exitState and enterState run.
    // Neither of them may call changeState, because this line would overwrite the nested state.
    m_state = state;
}

void TAVBattleMainView::enterState(BattleState state) {
    TAVAniControlProcessor* player = TAVAniControlProcessor::instance();
    switch (state) {
        case BattleState::Start:
            return player->setCustomAnimation(TAVCustomAnimation::Start);
        case BattleState::Plan:
            // setupForRound sets the elapsed time to 0, so updateTimer after it shows the full
            // limit.
            setupForRound();
            updateTimer();
            return m_stage->startPlanState();
        case BattleState::Wait:
            return m_panel->changeState(TAVBattleViewState::NotPlan);
        case BattleState::Win:
            log("HandleStateWin is called");
            return player->setCustomAnimation(TAVCustomAnimation::Win);
        case BattleState::Lose:
            log("handleStateLose is called");
            return player->setCustomAnimation(TAVCustomAnimation::Lose);
        // Anim needs nothing here, because playAnimation hands over the records before it changes
        // the state.
        default:
            return;
    }
}

void TAVBattleMainView::exitState(BattleState state) {
    if (state == BattleState::Plan) {
        m_stage->endPlanState();
        m_panel->setLayerBottomVisible(false, false);
    } else if (state == BattleState::Anim) {
        if (TAVBattleStatusLayer::instance()->isShowing()) {
            m_stage->setInfoVisible(false);
            m_stage->setInfoVisible(true);
        }
        // A skip counts for one round. updateAnim reads the flag before it changes the state, so
        // clearing it here is not too early.
        TAVBattle::instance()->setIsSkipAnimation(false);
    }
}

void TAVBattleMainView::update(float seconds) {
    Layer::update(seconds);
    updateState(seconds);
}

void TAVBattleMainView::updateState(float seconds) {
    switch (m_state) {
        case BattleState::Start:
            return updateStart(seconds);
        case BattleState::Plan:
            return updatePlan(seconds);
        case BattleState::Wait:
            if (TAVBattle::instance()->getIsEnd()) endBattle();  // a battle can end without another round
            return;
        case BattleState::Anim:
            return updateAnim();
        case BattleState::Win:
            return updateBanner(seconds, WinEnded);
        case BattleState::Lose:
            return updateBanner(seconds, LoseEnded);
        default:
            return;
    }
}

void TAVBattleMainView::updateStart(float seconds) {
    // canUpdateAnimation is true only in Anim. In Start and for the banners the view therefore
    // drives the stage's animation itself, while updateAnim only waits for its end.
    m_stage->processAnimation(seconds);
    if (m_stage->isAnimationEnded()) changeState(BattleState::Plan);
}

void TAVBattleMainView::updatePlan(float seconds) {
    // The end comes before the timer, so no plan is made or sent for a fight that is already over.
    if (TAVBattle::instance()->getIsEnd()) return endBattle();
    m_elapsed += seconds;
    updateTimer();
    if (!isTimeout()) return;
    // Automatic planning does not wait for the actors one by one. notifyPlanReady makes the scene
    // switch to Wait within the call, so the next frame no longer gets here and the plan goes out
    // once.
    setAutoPlan();
    notifyPlanReady();
}

void TAVBattleMainView::updateAnim() {
    TAVBattle* battle = TAVBattle::instance();
    // The round is over only when the stage is done and no further group is waiting.
    if (!m_stage->isAnimationEnded() || battle->handleNextGroup() > 0) return;
    if (battle->getIsSkipAnimation()) showWhatWasSkipped();
    log("DEBUG: isEnded: %d", battle->getIsEnd());
    // The result can arrive while the round still plays. It is looked at only here, so the banner
    // does not cut off the last animation.
    if (battle->getIsEnd()) return endBattle();
    changeState(BattleState::Plan);
}

void TAVBattleMainView::showWhatWasSkipped() {
    const TAVBattle* battle = TAVBattle::instance();
    for (int position = 0; position < TAVBattle::POSITIONS; ++position) {
        const CBattleModel* model = battle->getModel(position);
        if (model && model->isDead())
            log("updateModelSpriteAndStatus model id = %d, name = %s", model->getID(),
                model->getName().c_str());
    }
    // The loop above only writes to the log; this call is what updates the sprites.
    battle->updateAllModelSpriteAndStatus();
}

void TAVBattleMainView::endBattle() {
    changeState(TAVBattle::instance()->isMyselfWin() ? BattleState::Win : BattleState::Lose);
}

void TAVBattleMainView::updateBanner(float seconds, BattleViewEvent event) {
    m_stage->processAnimation(seconds);
    // The event goes out once, because the state becomes End right after it and updateState does
    // nothing there.
    if (!m_stage->isAnimationEnded()) return;
    log(event == WinEnded ? "Win case ended" : "Lose case ended");
    sendOnEventAction(event);
    changeState(BattleState::End);
}

// ---- Planning

void TAVBattleMainView::setupForRound() {
    log("#################### setupForRound - begin #####################");
    m_elapsed = 0;
    // Until switchToActor names an actor, targetChanged ignores touches on the stage. In auto mode
    // it stays None for the whole round.
    m_actorType = TAVBattleActorType::None;
    TAVBattle* battle = TAVBattle::instance();
    // getNextActor is asked again after each stored plan, so the last round's plans have to go
    // before it is asked below.
    battle->clearPlan();
    battle->updateItemCount();
    battle->setIsSkipAnimation(false);
    battle->updateCatchList();
    m_panel->setRound(battle->getRound());
    m_panel->setTimeVisible(true);
    const TAVBattleActorType next = battle->getNextActor();
    if (next == TAVBattleActorType::None) return log("nextActor is Null");
    // Nothing is planned yet. updatePlan does that when the time limit is over, which is half a
    // second while the panel is in auto mode.
    if (TAVBattleHistory::instance()->isAuto()) {
        log("using AutoPlan return");
        m_panel->enterStateAuto();
        return m_stage->setIndicatorVisible(false);
    }
    switchToActor(next);
    m_panel->refreshCatchLayer();
    log("#################### setupForRound - end #####################");
}

void TAVBattleMainView::switchToActor(TAVBattleActorType type) {
    TAVBattleHistory* history = TAVBattleHistory::instance();
    const bool isPlayer = TAVBattleUtil::isActorPlayer(type);
    // The type and the model are set before anything aims or marks: getActorPos reads m_actor, and
    // getNewTarget starts from that position.
    m_actorType = type;
    m_panel->setActorType(type);
    m_actor = TAVBattle::instance()->getModelWithType(type);
    history->modifyHistory(type);
    TAVBattleUIData* action = TAVBattleUtil::getDefaultUIData(type);
    m_panel->setSelectedUIData(action);
    // Aims with the action's own target at first. Later choices go through getNewTarget, which
    // takes this position as the preferred one.
    changeTarget(action->target, action->targetRange);
    m_stage->setActorIndicator(getActorPos());
    m_panel->changeState(TAVBattleViewState::Menu);
    // One of the two halves of the controls is shown, the player's or the pet's.
    if (!history->isAuto()) m_panel->setLayerBottomVisible(isPlayer, !isPlayer);
    m_panel->refreshActorSkill();
    m_panel->doHandleAttack(isPlayer);
}

void TAVBattleMainView::switchToNextActor() {
    const TAVBattleActorType next = TAVBattle::instance()->getNextActor();
    log("nextActor=%d", static_cast<int>(next));
    // None means that no actor is left to choose for, so the round's plan can go out.
    if (next == TAVBattleActorType::None) return notifyPlanReady();
    switchToActor(next);
}

void TAVBattleMainView::addPlan(int actionType, int32_t argument, bool isPlayer) {
    log("DEBUG: addPlan: isPlayer=%d type=%d arg=%d pos=%d", isPlayer, actionType, argument, getTargetPos());
    // Actor and target come from the current state, not from the arguments. A plan must therefore
    // be added before switchToActor moves both on.
    std::unique_ptr<QVPlan> plan =
        TAVBattleUtil::createPlanWithAction(actionType, argument, getActorPos(), getTargetPos());
    // Without a plan nothing is stored, and whatever the battle held before stays.
    if (!plan) return log("addPlan: plan is NULL");
    TAVBattle* battle = TAVBattle::instance();
    if (isPlayer) {
        battle->setPlayerPlan(std::move(plan));
    } else {
        battle->setPetPlan(std::move(plan));
    }
}

void TAVBattleMainView::rememberAction(TAVBattleActorType type) {
    const TAVBattleUIData* action = m_panel->getSelectedUIData();
    // Stores the target together with the action; without a selected action the history stays as
    // it is.
    if (action) TAVBattleHistory::instance()->setHistory(type, *action, getTargetPos());
}

void TAVBattleMainView::setAutoPlan() {
    TAVBattleUtil::setAutoPlan(TAVBattle::instance()->getEnableSkill());
}

void TAVBattleMainView::notifyPlanReady() {
    log("AllPlan are ready");
    log("battlePlan: %s", TAVBattle::instance()->getPlan()->toString().c_str());
    m_panel->changeState(TAVBattleViewState::NotPlan);
    // Comes last, because the scene reacts within this call: it changes the state to Wait and
    // sends the plan.
    sendOnEventAction(PlanReady);
}

float TAVBattleMainView::getTimeLimit() const {
    constexpr float kToSeeAutoPlan = 0.5f;
    // The panel is asked each time, so switching auto mode changes the limit in the middle of a
    // round.
    return m_panel->isAuto() ? kToSeeAutoPlan : m_timeToChoose;
}

bool TAVBattleMainView::isTimeout() const {
    // The state check keeps a used-up time from counting once the view has left Plan.
    return m_state == BattleState::Plan && m_elapsed >= getTimeLimit();
}

void TAVBattleMainView::updateTimer() {
    // The cast cuts off the fraction. With a limit of 20 it shows 20 at first, 19 after 0.1
    // seconds, and 0 during the whole last second, before isTimeout becomes true.
    m_panel->setTime(static_cast<int>(getTimeLimit() - m_elapsed));
}

// ---- Targets

void TAVBattleMainView::changeTarget(int8_t position, int8_t range) {
    m_target = position;
    m_targetRange = range;
    // Position and range are kept here and marked on the stage in one step, so the plan hits what
    // the player sees marked.
    m_stage->setTargetIndicator(position, range);
}

void TAVBattleMainView::aimWithSelectedAction() {
    const TAVBattleUIData* action = m_panel->getSelectedUIData();
    // Without a selected action it aims at a single target.
    const int8_t range = action ? action->targetRange : TAVBattleUtil::kOneTarget;
    changeTarget(getNewTarget(range), range);
}

int8_t TAVBattleMainView::getNewTarget(int8_t range) const {
    const int8_t actor = getActorPos();
    const int8_t target =
        TAVBattle::instance()->getDefaultPos(actor, range, TAVBattleUtil::kAimsAtTeam, m_target);
    log("isPlayer=%d actorPos=%d prefer=%d result=%d range=%d", TAVBattleUtil::isActorPlayer(m_actorType),
        actor, m_target, target, range);
    return target;
}

int8_t TAVBattleMainView::getActorPos() const {
    constexpr int8_t kFirstOfSide2 = TAVBattle::POSITIONS_OF_SIDE;
    return m_actor ? m_actor->getPos() : kFirstOfSide2;
}

// ---- What the player decides

void TAVBattleMainView::targetChanged(int8_t position) {
    const bool isAiming = m_actorType != TAVBattleActorType::None;
    // A touch moves only the position; the range still belongs to the chosen action.
    if (isAiming) changeTarget(position, m_targetRange);
}

void TAVBattleMainView::viewStateChanged(PanelBattle* /*panel*/, TAVBattleViewState state) {
    log("view is changeState to %d", static_cast<int>(state));
    // Targets are marked while the panel asks for confirmation; in its other states the marks are
    // hidden.
    if (state == TAVBattleViewState::Confirm) return aimWithSelectedAction();
    m_stage->setIndicatorVisible(false);
}

void TAVBattleMainView::onConfirmPressed(PanelBattle* /*panel*/, int actionType, int32_t argument,
                                         TAVBattleActorType actor) {
    log("XXactionConfirmed: actorType=%d actionType=%d actionArg=%d", static_cast<int>(actor), actionType,
        argument);
    addPlan(actionType, argument, TAVBattleUtil::isActorPlayer(actor));
    // The choice has to be remembered before switchToNextActor, which replaces the selected action
    // and the target with those of the next actor.
    rememberAction(actor);
    switchToNextActor();
}

void TAVBattleMainView::onAutoPressed(PanelBattle* /*panel*/, bool isOn) {
    TAVBattleHistory::instance()->setAuto(isOn);
    // Outside Plan only the setting is stored, and setupForRound follows it at the start of the
    // next round.
    if (m_state != BattleState::Plan) return;
    if (isOn) {
        // Plans at once, without the half second that an automatic round waits.
        setAutoPlan();
        return notifyPlanReady();
    }
    // Switched off, planning goes on with the actor who still has no plan; if there is none,
    // nothing happens.
    const TAVBattleActorType next = TAVBattle::instance()->getNextActor();
    if (next != TAVBattleActorType::None) switchToActor(next);
}

void TAVBattleMainView::onSkipPressed(PanelBattle* /*panel*/) {
    TAVBattle::instance()->setIsSkipAnimation(true);
}

void TAVBattleMainView::onViewPressed(PanelBattle* panel) {
    const bool isShown = panel->toggleInfo();
    log("onInfoPressed! flag=%d", isShown);
    m_stage->setInfoVisible(isShown);
    TAVBattleHistory::instance()->setInfoShown(isShown);
}

void TAVBattleMainView::onAttackPressed(PanelBattle* /*panel*/) {
    // A normal attack hits one target, whatever range the action chosen before had.
    changeTarget(getNewTarget(TAVBattleUtil::kOneTarget), TAVBattleUtil::kOneTarget);
}

void TAVBattleMainView::onCatchPressed(PanelBattle* /*panel*/) {
    aimWithSelectedAction();  // the skill that was chosen before may have aimed at friends
}

void TAVBattleMainView::onSkillPressed(PanelBattle* /*panel*/) {
    aimWithSelectedAction();
}

void TAVBattleMainView::onSwitchPetPressed(PanelBattle* /*panel*/, int32_t petId) {
    // Replacing the pet is the player's action for the round, so it goes into his plan and his
    // history.
    addPlan(TAVBattleUtil::SwitchPet, petId, true);
    rememberAction(TAVBattleActorType::Player);
    switchToNextActor();
}

// ---- The back key

void TAVBattleMainView::onKeyReleased(int code) {
    constexpr int kExitTag = 1;
    // This view is the listener of the question: a yes arrives in confrimOkPressed, and a no
    // changes nothing.
    ExitQuestion::onKeyReleased(code, engine::Director::instance()->runningScene(), kExitTag, this,
                                "是否退出游戏");
}

void TAVBattleMainView::confrimOkPressed(PanelConfirm* /*dialog*/) {
    engine::Director::instance()->end();
}
