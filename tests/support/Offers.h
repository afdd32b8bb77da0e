/*
 * Fills a new offer from a few numbers; the id is the price, so two offers of equal price share an
 * id.
 */
#pragma once

#include "game/data/item/TAVPayInfo.h"
#include "platform/engine/base/Ref.h"

/// Diamonds for money, as the mall lists them.
inline engine::Ref<TAVPayInfo> offerFor(int32_t price, int32_t diamonds, uint8_t tag = 0, int32_t gift = 0) {
    const auto offer = engine::adopt(new TAVPayInfo);
    offer->id = price;
    offer->price = price;
    offer->diamond = diamonds;
    offer->iconIndex = 1;
    offer->tag = tag;
    offer->giftItemID = gift;
    offer->giftItemCount = 2;
    return offer;
}
