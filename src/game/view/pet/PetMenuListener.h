#pragma once

class PetMenuView;
class TAVPet;

/// Told which pet the player chooses from a PetMenuView. That closes by itself afterwards.
class PetMenuListener {
public:
    virtual ~PetMenuListener() = default;
    virtual void onPetSelected(PetMenuView* chooser, TAVPet* pet) = 0;
};
