/*
 * Takes the order and offer ids from the reply and starts the payment with them.
 */
#include "game/answers/response/TAVResponsePayOrder.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/world/trade/PayMgr.h"

std::string TAVResponsePayOrder::toString() {
    return RecordText(TAVResponse::toString()).add("m_nOrderID", m_nOrderID).add("m_nPayID", m_nPayID);
}

void TAVResponsePayOrder::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    // After a failure both ids stay -1, and execute returns before it could start a payment.
    if (hasFailed()) return;
    m_nOrderID = in->readInt();
    m_nPayID = in->readInt();
}

void TAVResponsePayOrder::execute() {
    if (toastFailure()) return;
    PayMgr::instance()->doPay(m_nOrderID, m_nPayID);
}
