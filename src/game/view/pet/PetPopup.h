#pragma once

#include <string>

#include "game/view/popup/TAVBasePopupView.h"

/// The base of the popups that hold one page about a pet. The scene of the pets finds them by their tags:
///
///     class TAVPetFruitPopupView : public PetPopup<TAVPetFruitPopupView, PanelPetFruit> {
///     public:
///         static constexpr int TAG = 1008;
///         TAVPetFruitPopupView() : PetPopup("宠物果实") {}
///         void setPet(TAVPet* pet) { getPage()->setPet(pet); }
template <class Popup, class Page>
class PetPopup : public TAVBasePopupView {
public:
    static Popup* create() { return engine::createWithInit<Popup>(); }

protected:
    explicit PetPopup(const std::string& title) : TAVBasePopupView(PopupType::Large), m_page(createPage()) {
        setTag(Popup::TAG);
        setTitle(title);
        getContentLayer()->addChild(m_page);
    }
    Page* getPage() const { return m_page; }  ///< Never null; without its layout it is empty.

private:
    static Page* createPage() {
        Page* page = Page::createView();
        return page ? page : engine::createWithInit<Page>();
    }

    engine::Ref<Page> m_page;
};
