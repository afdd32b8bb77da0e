#pragma once

#include "game/view/LayoutView.h"
#include "game/view/pet/PetCardPage.h"

/// Offers a new random talent for a pet, with one try or eleven.
class PanelResetPetTalent : public LayoutView<PanelResetPetTalent, PetCardPage> {
public:
    static constexpr const char* LAYOUT = "resetTalent";
    static const LayoutBindings<PanelResetPetTalent> s_bindings;

    void refreshView() override;

private:
    void order(int action);

    engine::Weak<engine::Label> m_talent;
};
