#pragma once

#include <string>

#include "game/view/popup/PagePopup.h"

/// The base of the popups that hold one page about a pet. The scene of the pets finds them by their tags:
///
///     class TAVPetFruitPopupView : public PetPopup<TAVPetFruitPopupView, PanelPetFruit> {
///     public:
///         static constexpr int TAG = 1008;
///         TAVPetFruitPopupView() : PetPopup("宠物果实") {}
///         void setPet(TAVPet* pet) { getPage()->setPet(pet); }
template <class Popup, class Page>
class PetPopup : public PagePopup<Popup, Page> {
protected:
    explicit PetPopup(const std::string& title) : PagePopup<Popup, Page>(PopupType::Large, title) {
        this->setTag(Popup::TAG);
    }
};
