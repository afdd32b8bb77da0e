#pragma once

#include <utility>
#include <vector>

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"

/// The values of a pet that count in fights.
class PanelPetAttr : public LayoutView<PanelPetAttr> {
public:
    static constexpr const char* LAYOUT = "petAttrView";
    static const LayoutBindings<PanelPetAttr> s_bindings;

    void setDate(TAVPet* pet);  ///< With null the texts stay unchanged.
    void refreshView();

private:
    static constexpr int32_t NOT_KNOWN = 0;

    static LayoutBinding<PanelPetAttr> value(const char* name, int32_t attribute);

    /// Each label with the attribute that it shows.
    std::vector<std::pair<engine::Weak<engine::Label>, int32_t>> m_values;
    engine::Ref<TAVPet> m_pet;
};
