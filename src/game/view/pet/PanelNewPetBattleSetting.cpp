#include "game/view/pet/PanelNewPetBattleSetting.h"

#include "engine/util/NotBuilt.h"

PanelNewPetBattleSetting* PanelNewPetBattleSetting::createView() {
    notBuilt("PanelNewPetBattleSetting::createView");
    return nullptr;
}

void PanelNewPetBattleSetting::setPetBattleState() {
    notBuilt("PanelNewPetBattleSetting::setPetBattleState");
}

void PanelNewPetBattleSetting::setMainPetBattle() {
    notBuilt("PanelNewPetBattleSetting::setMainPetBattle");
}
