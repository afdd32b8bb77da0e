#pragma once

#include <string>

#include "game/view/pet/PetListener.h"
#include "game/view/popup/PagePopup.h"

/// The base of the popups that hold one page about a pet:
///
///     class TAVPetFruitPopupView : public PetPopup<TAVPetFruitPopupView, PanelPetFruit> {
///     public:
///         static constexpr int TAG = 1008;
///         TAVPetFruitPopupView() : PetPopup("宠物果实") {}
///         void setPet(TAVPet* pet) { getPage()->setPet(pet); }
///         void onPetsChanged() override { getPage()->resetView(); }
///     };
template <class Popup, class Page>
class PetPopup : public PagePopup<Popup, Page>, public PetListener {
protected:
    explicit PetPopup(const std::string& title) : PagePopup<Popup, Page>(PopupType::Large, title) {
        this->setTag(Popup::TAG);
    }
};
