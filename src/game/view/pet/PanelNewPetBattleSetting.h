#pragma once

/// Which pets fight, and where they stand.
class PanelNewPetBattleSetting {
public:
    static void setMainPetBattle();  ///< The player's first pet fights beside him from now on.
};
