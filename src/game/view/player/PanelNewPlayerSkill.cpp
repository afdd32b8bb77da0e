#include "game/view/player/PanelNewPlayerSkill.h"

#include "engine/util/NotBuilt.h"

void PanelNewPlayerSkill::autoSetActiveSkillList() {
    notBuilt("PanelNewPlayerSkill::autoSetActiveSkillList");
}
