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

    /// Shows the places from `start` on. The place after the player's last one is for sale. Later places are
    /// hidden.
    void setPetList(PanelPetGallery* gallery, size_t start);

    void onLoadCompleted() override;

private:
    std::array<engine::Weak<engine::Layer>, TILES> m_places;
    std::array<engine::Weak<PanelPetSlot>, TILES> m_tiles;
};
