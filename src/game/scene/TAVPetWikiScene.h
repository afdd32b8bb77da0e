/*
 * Wraps the popup view in a window scene, with the opposite of the setting that TAVForgeScene
 * passes.
 */
#pragma once

#include "game/scene/WindowScene.h"
#include "game/view/pet/TAVPetWikiPopupView.h"

/// The encyclopaedia of pets.
class TAVPetWikiScene : public WindowScene<TAVPetWikiPopupView> {
public:
    TAVPetWikiScene() : WindowScene(!SYNCS_STEPS) {}
};
