#pragma once

#include <array>

#include "game/view/LayoutView.h"

class PanelPetGallery;
class PanelPetSlot;

/// A page of the gallery of the own pets.
class PanelPetGalleryPage : public LayoutView<PanelPetGalleryPage> {
public:
    static constexpr const char* LAYOUT = "petGalleryPageView";
    static constexpr int TILES = 6;
    static const LayoutBindings<PanelPetGalleryPage> s_bindings;

    /// The places from `start` on. The one behind the player's last is for sale; further ones don't show.
    void setPetList(PanelPetGallery* gallery, size_t start);

    void onLoadCompleted() override;

private:
    std::array<engine::Weak<engine::Layer>, TILES> m_places;
    std::array<engine::Weak<PanelPetSlot>, TILES> m_tiles;
};
