/*
 * Shows the text of a reply about the team as a toast, without asking whether the request
 * succeeded or failed.
 */
#include "game/answers/response/TAVResponseTeam.h"

#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseTeam::toString() {
    return "Team " + TAVResponse::toString();
}

void TAVResponseTeam::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
}

void TAVResponseTeam::execute() {
    log("ResponseTeam::execute");
    Toasts::showToastText(rcText);
}
