/*
 * Shows the text of the reply as a toast, after a success and after a failure alike.
 */
#include "game/answers/response/TAVResponseReborn.h"

#include "game/view/widget/Toasts.h"

std::string TAVResponseReborn::toString() {
    return "Reborn " + TAVResponse::toString();
}

void TAVResponseReborn::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
}

void TAVResponseReborn::execute() {
    Toasts::showToastText(rcText);
}
