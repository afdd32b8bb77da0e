#pragma once

#include <cstdint>
#include <vector>

#include "game/battle/QVAnim.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleSceneLayerDelegate.h"
#include "game/view/battle/PanelBattleListener.h"
#include "game/view/popup/PanelConfirmListener.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/TargetCall.h"
#include "platform/engine/tree/Layer.h"

class TAVBattleSceneLayer;

/// Shows a fight, round after round. First the player chooses an action, then his pet. The scene sends both
/// actions to the server, and the server's answer plays on the stage. In the end a banner says who has won.
class TAVBattleMainView : public engine::Layer,
                          public PanelBattleListener,
                          public TAVBattleSceneLayerDelegate,
                          public PanelConfirmListener {
public:
    using BattleState = TAVBattle::BattleState;
    using AnimList = std::vector<engine::Ref<QVAnim>>;

    enum BattleViewEvent : int32_t {
        PlanReady = 1,  ///< Both commands are chosen.
        WinEnded = 3,   ///< The banner has played.
        LoseEnded = 4,
    };

    static TAVBattleMainView* create();
    TAVBattleMainView();
    ~TAVBattleMainView() override;
    bool init() override;

    // For the scene
    /// The handler gets this view and a pointer to the BattleViewEvent.
    void setOnEventAction(engine::Object* target, engine::TargetCall<engine::Node*, void*>::Function handler);
    void setupForBattle();  ///< Starts the fight.
    void changeState(BattleState state);
    BattleState getState() const { return m_state; }
    /// Plays the records of a round. `round` is the number of the next one.
    void playAnimation(int round, const AnimList& records);
    void refershChatMsgDisplay();
    void setTimeToChoose(float seconds) { m_timeToChoose = seconds; }

    void update(float seconds) override;
    void onKeyReleased(int code) override;

    // The stage
    bool canUpdateAnimation() override { return m_state == BattleState::Anim; }
    void targetChanged(int8_t position) override;

    // The controls
    void viewStateChanged(PanelBattle* panel, TAVBattleViewState state) override;
    void onConfirmPressed(PanelBattle* panel, int actionType, int32_t argument,
                          TAVBattleActorType actor) override;
    void onAutoPressed(PanelBattle* panel, bool isOn) override;
    void onSkipPressed(PanelBattle* panel) override;
    void onViewPressed(PanelBattle* panel) override;
    void onAttackPressed(PanelBattle* panel) override;
    void onCatchPressed(PanelBattle* panel) override;
    void onSkillPressed(PanelBattle* panel) override;
    void onSwitchPetPressed(PanelBattle* panel, int32_t petId) override;

    // The answer to the question whether to end the game
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm*) override {}

private:
    // States
    void enterState(BattleState state);
    void updateState(float seconds);
    void exitState(BattleState state);
    void updateStart(float seconds);
    void updatePlan(float seconds);
    void updateAnim();
    void updateBanner(float seconds, BattleViewEvent event);
    static void showWhatWasSkipped();  ///< Shows everybody's state after the round.
    void endBattle();                  ///< Shows the banner for a won or lost fight.
    void finishRunningAnimation();
    void sendOnEventAction(BattleViewEvent event);

    // Planning
    void setupForRound();
    void switchToActor(TAVBattleActorType type);
    void switchToNextActor();  ///< After the last actor, both commands are complete.
    void addPlan(int actionType, int32_t argument, bool isPlayer);
    void rememberAction(TAVBattleActorType type);
    void setAutoPlan();
    void notifyPlanReady();
    float getTimeLimit() const;
    bool isTimeout() const;
    void updateTimer();

    // Targets
    void changeTarget(int8_t position, int8_t range);
    void aimWithSelectedAction();
    int8_t getNewTarget(int8_t range) const;
    int8_t getActorPos() const;
    int8_t getTargetPos() const { return m_target; }

    const engine::Ref<TAVBattleSceneLayer> m_stage;
    engine::Ref<PanelBattle> m_panel;
    engine::TargetCall<engine::Node*, void*> m_onEvent;
    BattleState m_state = BattleState::Init;
    engine::Ref<CBattleModel> m_actor;
    TAVBattleActorType m_actorType = TAVBattleActorType::None;
    int8_t m_target = -1;
    int8_t m_targetRange = 0;
    float m_elapsed = 0;  // seconds of planning
    float m_timeToChoose = 20;
};
