/*
 * Thanks to the kind read from the reply, confirms a successful report of a player with a toast.
 */
#include "game/answers/response/TAVResponseReport.h"

#include "engine/util/QVDataBlock.h"
#include "game/net/msg/TAVMsgReport.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseReport::toString() {
    return "Report " + TAVResponse::toString();
}

void TAVResponseReport::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    kind = in->readSignedByte();
}

void TAVResponseReport::execute() {
    log("ResponseReport::execute");
    if (toastFailure()) return;
    // Success of another kind passes without a message; a failure has been shown above.
    if (kind == TAVMsgReport::ReportPlayer) Toasts::showToastText("举报成功!");
}
