/*
 * Toasts the text of the answer after success and failure alike, as execute doesn't look at the
 * result code.
 */
#include "game/answers/response/TAVResponseBonusReward.h"

#include "game/view/widget/Toasts.h"

std::string TAVResponseBonusReward::toString() {
    return "BonusReward " + TAVResponse::toString();
}

void TAVResponseBonusReward::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
}

void TAVResponseBonusReward::execute() {
    Toasts::showToastText(rcText);
}
