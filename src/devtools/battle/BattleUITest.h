/*
 * Declares a test that is both the scene and the listener of a battle panel. It makes and replaces
 * the panel, changes it from the menu and receives its reports through the overridden listener
 * methods.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"
#include "game/view/battle/PanelBattleListener.h"
#include "platform/engine/control/Control.h"

/// The controls of a fight by themselves. The log shows what they report.
class BattleUITest : public BaseTest, public PanelBattleListener {
public:
    static const char* getName() { return "Battle.BattleUI"; }
    static BattleUITest* create() { return new BattleUITest; }
    BattleUITest();
    ~BattleUITest() override;
    void onEnter() override;

    void viewStateChanged(PanelBattle* panel, TAVBattleViewState state) override;
    void onConfirmPressed(PanelBattle* panel, int actionType, int32_t argument,
                          TAVBattleActorType actor) override;
    void onAutoPressed(PanelBattle* panel, bool isOn) override;
    void onSkipPressed(PanelBattle* panel) override;
    void onViewPressed(PanelBattle* panel) override;
    // These four reports have empty bodies, so they do not show in the log.
    void onAttackPressed(PanelBattle*) override {}
    void onCatchPressed(PanelBattle*) override {}
    void onSkillPressed(PanelBattle*) override {}
    void onSwitchPetPressed(PanelBattle*, int32_t) override {}

private:
    void testBattlePanel();
    void changeButtonState();
    void setRound();
    static void testMenuTableSetter();
    void exhaustPlayer();
    void showPetBattle();

    // Empty until the first panel is made, then replaced by each call of testBattlePanel.
    engine::Ref<PanelBattle> m_panel;
    // The state last sent to the buttons; kept when the panel is replaced.
    engine::ControlState m_buttonState = engine::ControlState::Normal;
};
