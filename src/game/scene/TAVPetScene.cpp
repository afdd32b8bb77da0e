/*
 * Routes the refresh calls of the pet window to notBuilt, naming the method that was called.
 * Nothing is stored between the calls, so their order doesn't matter.
 */
#include "game/scene/TAVPetScene.h"

#include "engine/util/NotBuilt.h"

void TAVPetScene::refreshSkill() {
    notBuilt("TAVPetScene::refreshSkill");
}

void TAVPetScene::refreshRemovePet() {
    notBuilt("TAVPetScene::refreshRemovePet");
}

void TAVPetScene::refreshPetList() {
    notBuilt("TAVPetScene::refreshPetList");
}

void TAVPetScene::refreshPetBattleSetting() {
    notBuilt("TAVPetScene::refreshPetBattleSetting");
}

// The petID is ignored: the call does the same for any pet.
void TAVPetScene::refreshEvolution(int32_t /*petID*/) {
    notBuilt("TAVPetScene::refreshEvolution");
}

void TAVPetScene::refreshUseItem() {
    notBuilt("TAVPetScene::refreshUseItem");
}

void TAVPetScene::refreshPetWiKi() {
    notBuilt("TAVPetScene::refreshPetWiKi");
}
