/*
 * Declares a pet page that is also the listener of its own confirm dialog, so that a press on the
 * button and the reset itself are two separate steps.
 */
#pragma once

#include "game/view/LayoutView.h"
#include "game/view/pet/PetCardPage.h"
#include "game/view/popup/PanelConfirmListener.h"

/// Offers to make a pet young again, which resets its level.
class PanelResetPet : public LayoutView<PanelResetPet, PetCardPage>, public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "resetPet";
    static const LayoutBindings<PanelResetPet> s_bindings;

    void refreshView() override;

    void confrimOkPressed(PanelConfirm* dialog) override;
    // Nothing has been posted before the player agrees, so there is nothing to undo here.
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    static const char* getPetBornText(int birthPlace);
    void onResetPressed();

    engine::Weak<engine::Label> m_cost;
    engine::Weak<engine::Label> m_born;
};
