#pragma once

#include <utility>
#include <vector>

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"

/// The values with which a pet fights.
class PanelPetAttr : public LayoutView<PanelPetAttr> {
public:
    static constexpr const char* LAYOUT = "petAttrView";
    static const LayoutBindings<PanelPetAttr> s_bindings;

    void setDate(TAVPet* pet);  ///< Without one the texts stay.
    void refreshView();

private:
    static constexpr int32_t NOT_KNOWN = 0;

    static LayoutBinding<PanelPetAttr> value(const char* name, int32_t attribute);

    std::vector<std::pair<engine::Weak<engine::Label>, int32_t>> m_values;  ///< Each with its attribute.
    engine::Ref<TAVPet> m_pet;
};
