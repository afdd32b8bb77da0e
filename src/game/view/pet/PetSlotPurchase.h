#pragma once

#include "game/view/popup/PanelConfirmListener.h"

/// A base of the views with a button for one more place for a pet. It asks first, and the running scene then
/// orders the place.
class PetSlotPurchase : public PanelConfirmListener {
public:
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

protected:
    static constexpr bool CAN_CANCEL = true;  ///< The question has a button for it besides its cross.

    void askToBuySlot(bool canCancel);
};
