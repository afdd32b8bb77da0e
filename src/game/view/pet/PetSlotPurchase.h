#pragma once

#include "game/view/popup/PanelConfirmListener.h"

/// A base of the views with a button that buys one more place for a pet. The player is asked first. The
/// running scene then sends the request.
class PetSlotPurchase : public PanelConfirmListener {
public:
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

protected:
    static constexpr bool CAN_CANCEL = true;  ///< The question has a button to cancel, besides the cross.

    void askToBuySlot(bool canCancel);
};
