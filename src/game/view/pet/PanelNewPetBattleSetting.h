#pragma once

#include "game/view/PanelBase.h"

/// Which pets fight, and where they stand.
class PanelNewPetBattleSetting : public PanelBase {
public:
    static PanelNewPetBattleSetting* createView();  ///< Null when it can't be made.
    void setPetBattleState();                       ///< Shows who stands where now.

    static void setMainPetBattle();  ///< The player's first pet fights beside him from now on.
};
