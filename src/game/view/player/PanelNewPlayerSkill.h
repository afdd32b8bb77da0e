#pragma once

#include "game/view/PanelBase.h"

/// The player's skills.
class PanelNewPlayerSkill : public PanelBase {
public:
    static PanelNewPlayerSkill* createView();

    void setNewPlayer();
    static void autoSetActiveSkillList();  ///< Puts new skills into free places of the automatic battle.
};
