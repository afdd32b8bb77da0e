#pragma once

#include "game/view/LayoutView.h"
#include "game/view/pet/PetItemPage.h"

/// Fruits for a pet. Each kind of fruit raises one attribute of the pet, up to a maximum.
class PanelPetFruit : public LayoutView<PanelPetFruit, PetItemPage> {
public:
    static constexpr const char* LAYOUT = "petFruit";
    static const LayoutBindings<PanelPetFruit> s_bindings;

private:
    int32_t getItemID(size_t position) const override;
    void showPetInfo() override;

    void onImprovePressed();
    void addBar(size_t position, int32_t value, int32_t maximum);

    std::array<engine::Weak<engine::Label>, 9> m_labels;
    engine::Weak<engine::Layer> m_petInfoLayer;
};
