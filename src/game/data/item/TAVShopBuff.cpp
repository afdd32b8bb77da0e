/*
 * Names the buff offer's fields for a visitor, in record order.
 */
#include "game/data/item/TAVShopBuff.h"

void TAVShopBuff::fields(FieldVisitor& visit) {
    visit("m_buffID", m_buffID);
    visit("m_money1", m_money1);
    visit("m_money2", m_money2);
    visit("m_money3", m_money3);
}
