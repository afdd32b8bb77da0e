#pragma once

#include "game/view/PanelBase.h"

class TAVPet;

/// A pet with its skills.
class PanelNewPetSkill : public PanelBase {
public:
    static PanelNewPetSkill* createView();  ///< Null when it can't be made.
    void setPet(TAVPet* pet);
    void refreshPetSkillDetailView();
};
