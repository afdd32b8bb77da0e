#pragma once

#include <cstdint>

#include "game/view/popup/TAVBasePopupView.h"

class PanelNewPetEvolution;
class TAVPet;

/// Turns a pet into its next form, for other pets and silver.
///
///     auto* popup = TAVPetEvolutionPopupView::create();
///     popup->setPet(pet);
///     scene()->addChild(popup);
class TAVPetEvolutionPopupView : public TAVBasePopupView {
public:
    static constexpr int TAG = 1009;  ///< The scene finds it by this.

    static TAVPetEvolutionPopupView* create();
    TAVPetEvolutionPopupView();

    void setPet(TAVPet* pet);
    void updateView(int32_t petID);  ///< The server has evolved this pet.

private:
    engine::Weak<PanelNewPetEvolution> m_content;
};
