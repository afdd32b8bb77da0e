#include "game/view/player/PanelNewPlayerSkill.h"

#include "engine/util/NotBuilt.h"

PanelNewPlayerSkill* PanelNewPlayerSkill::createView() {
    notBuilt("PanelNewPlayerSkill::createView");
    return nullptr;
}

void PanelNewPlayerSkill::setNewPlayer() {
    notBuilt("PanelNewPlayerSkill::setNewPlayer");
}

void PanelNewPlayerSkill::autoSetActiveSkillList() {
    notBuilt("PanelNewPlayerSkill::autoSetActiveSkillList");
}
