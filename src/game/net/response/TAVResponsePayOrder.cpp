/*
 * Passes a new pay order on to PayMgr, which starts the payment. After a failure the IDs are not
 * read, and `execute` returns before `doPay` could use them.
 */
#include "game/net/response/TAVResponsePayOrder.h"

#include "engine/util/QVDataBlock.h"
#include "game/phone/PayMgr.h"

std::string TAVResponsePayOrder::toString() {
    return TAVResponse::toString() + " m_nOrderID=" + std::to_string(m_nOrderID) +
           " m_nPayID=" + std::to_string(m_nPayID);
}

void TAVResponsePayOrder::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    if (hasFailed()) return;
    m_nOrderID = in->readInt();
    m_nPayID = in->readInt();
}

void TAVResponsePayOrder::execute() {
    if (toastFailure()) return;
    PayMgr::instance()->doPay(m_nOrderID, m_nPayID);
}
