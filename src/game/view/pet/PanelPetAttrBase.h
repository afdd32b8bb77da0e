#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"

class PanelPetAttr;
class PanelPetInfo;

/// A pet and its values, with buttons to improve, feed, heal or release it. The buttons only post actions.
/// TAVPetScene carries them out.
class PanelPetAttrBase : public LayoutView<PanelPetAttrBase>, public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "petAttrBaseView";
    static const LayoutBindings<PanelPetAttrBase> s_bindings;

    PanelPetAttrBase();

    void setData(TAVPet* pet);
    TAVPet* getPet() const { return m_pet; }

    void confrimOkPressed(PanelConfirm* dialog) override;  ///< Releases the pet.
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    void initContent();

    void onRemovePressed();
    void order(int action);

    engine::Weak<PanelPetAttr> m_values;
    engine::Weak<PanelPetInfo> m_card;
    engine::Ref<TAVPet> m_pet;
};
