/*
 * Hands an attachment's fields to a visitor: first the item with its count, six gems, improvement
 * level and expiry time, then the three amounts of money.
 */
#include "game/data/social/TAVMailAttachment.h"

void TAVMailAttachment::fields(FieldVisitor& visit) {
    visit("itemID", itemID);
    visit("itemCount", itemCount);
    visit("itemGem1", itemGem1);
    visit("itemGem2", itemGem2);
    visit("itemGem3", itemGem3);
    visit("itemGem4", itemGem4);
    visit("itemGem5", itemGem5);
    visit("itemGem6", itemGem6);
    visit("itemImproveLevel", itemImproveLevel);
    visit("itemExpireTime", itemExpireTime);
    visit("money1", money1);
    visit("money2", money2);
    visit("money3", money3);
}
