#pragma once

#include <cstdint>

#include "game/data/item/TAVPayInfo.h"
#include "platform/engine/base/Ref.h"

/// Leads one purchase through its steps: the player chooses an offer, the server makes an order, and the
/// platform takes the payment. On the main thread.
class PayMgr {
public:
    static PayMgr* instance();

    void setPayInfo(TAVPayInfo* offer) { payInfo = offer; }
    TAVPayInfo* getPayInfo() const { return payInfo; }  ///< Null when no purchase is under way.

    void sendPayOrder();  ///< The player has agreed.
    /// The server has an order for the offer. An order for another offer changes nothing.
    void doPay(int32_t orderID, int32_t offerID);

private:
    engine::Ref<TAVPayInfo> payInfo;
};
