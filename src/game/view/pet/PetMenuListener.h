#pragma once

class PetMenuView;
class TAVPet;

/// Is told which pet the player chooses from a PetMenuView. The menu closes afterwards.
class PetMenuListener {
public:
    virtual ~PetMenuListener() = default;
    virtual void onPetSelected(PetMenuView* chooser, TAVPet* pet) = 0;
};
