#pragma once

#include "game/view/LayoutView.h"
#include "game/view/pet/PetPages.h"

/// The own pets as figures, six on a page, with an offer of one more place at the end.
class PanelPetGallery : public LayoutView<PanelPetGallery>, public PetPages {
public:
    static constexpr const char* LAYOUT = "petGalleryView";
    static const LayoutBindings<PanelPetGallery> s_bindings;

    void refreshView();  ///< Starts again on the first page.

    void onLoadCompleted() override { refreshView(); }
    void scrollLayerScrollingStarted(ScrollLayer* layer) override;

private:
    engine::Node* createPage(size_t number) override;

    engine::Weak<engine::Layer> m_pagesLayer;
};
