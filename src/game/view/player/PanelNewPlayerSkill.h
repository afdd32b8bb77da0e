#pragma once

/// The player's skills.
class PanelNewPlayerSkill {
public:
    static void autoSetActiveSkillList();  ///< Puts new skills into free places of the automatic battle.
};
