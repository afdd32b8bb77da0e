/*
 * Shows a toast when the challenge is refused; an accepted one needs no action here.
 */
#include "game/answers/response/TAVResponsePK.h"

std::string TAVResponsePK::toString() {
    return TAVResponse::toString();
}

void TAVResponsePK::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
}

void TAVResponsePK::execute() {
    toastFailure();
}
