/*
 * Hosts TAVPetWikiPopupView as a scene, with the opposite step setting to TAVPetScene.
 */
#pragma once

#include "game/view/pet/TAVPetWikiPopupView.h"
#include "game/view/scene/WindowScene.h"

/// The encyclopaedia of pets.
class TAVPetWikiScene : public WindowScene<TAVPetWikiPopupView> {
public:
    TAVPetWikiScene() : WindowScene(!SYNCS_STEPS) {}
};
