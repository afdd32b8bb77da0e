/*
 * Toasts the text of the answer whether the code was accepted or not; the result code isn't looked
 * at, so the text must tell the player.
 */
#include "game/answers/response/TAVResponseExchangeCode.h"

#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseExchangeCode::toString() {
    return "ExchangeCode " + TAVResponse::toString();
}

void TAVResponseExchangeCode::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
}

void TAVResponseExchangeCode::execute() {
    log("ResponseExchangeCode::execute");
    Toasts::showToastText(rcText);
}
