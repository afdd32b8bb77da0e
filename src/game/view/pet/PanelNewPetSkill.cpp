#include "game/view/pet/PanelNewPetSkill.h"

#include "engine/util/NotBuilt.h"

PanelNewPetSkill* PanelNewPetSkill::createView() {
    notBuilt("PanelNewPetSkill::createView");
    return nullptr;
}

void PanelNewPetSkill::setPet(TAVPet* /*pet*/) {
    notBuilt("PanelNewPetSkill::setPet");
}

void PanelNewPetSkill::refreshPetSkillDetailView() {
    notBuilt("PanelNewPetSkill::refreshPetSkillDetailView");
}
