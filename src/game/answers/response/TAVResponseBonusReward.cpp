#include "game/answers/response/TAVResponseBonusReward.h"

#include "game/view/TAVViewHelper.h"

std::string TAVResponseBonusReward::toString() {
    return "BonusReward " + TAVResponse::toString();
}

void TAVResponseBonusReward::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
}

void TAVResponseBonusReward::execute() {
    TAVViewHelper::showToastText(rcText);
}
