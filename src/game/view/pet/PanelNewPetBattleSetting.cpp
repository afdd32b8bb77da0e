#include "game/view/pet/PanelNewPetBattleSetting.h"

#include "engine/util/NotBuilt.h"

void PanelNewPetBattleSetting::setMainPetBattle() {
    notBuilt("PanelNewPetBattleSetting::setMainPetBattle");
}
