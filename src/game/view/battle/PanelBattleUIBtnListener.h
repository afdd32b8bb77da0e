#pragma once

class PanelBattleUIBtn;

/// Told which action of a fight was pressed.
class PanelBattleUIBtnListener {
public:
    virtual ~PanelBattleUIBtnListener() = default;
    virtual void onBattleBtnSelected(PanelBattleUIBtn* button) = 0;
};
