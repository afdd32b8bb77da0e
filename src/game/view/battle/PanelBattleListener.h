#pragma once

#include <cstdint>

#include "game/battle/TAVBattle.h"

class PanelBattle;

/// What the controls of a fight are doing.
enum class TAVBattleViewState { None = 0, Menu = 1, Confirm = 2, Auto = 3, NotPlan = 4 };

/// Told what the player decides in a fight.
class PanelBattleListener {
public:
    virtual ~PanelBattleListener() = default;
    virtual void viewStateChanged(PanelBattle* panel, TAVBattleViewState state) = 0;
    /// `actionType` is a TAVBattleUtil::MenuAction, and `argument` the id that belongs to it.
    virtual void onConfirmPressed(PanelBattle* panel, int actionType, int32_t argument,
                                  TAVBattleActorType actor) = 0;
    virtual void onAutoPressed(PanelBattle* panel, bool isOn) = 0;
    virtual void onSkipPressed(PanelBattle* panel) = 0;
    virtual void onViewPressed(PanelBattle* panel) = 0;
    virtual void onAttackPressed(PanelBattle* panel) = 0;
    virtual void onCatchPressed(PanelBattle* panel) = 0;
    virtual void onSkillPressed(PanelBattle* panel) = 0;
    virtual void onSwitchPetPressed(PanelBattle* panel, int32_t petId) = 0;
};
