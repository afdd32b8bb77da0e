/*
 * Shows a pushed text to the player as a toast and writes it to the log.
 */
#include "game/answers/push/TAVControlSystemMsg.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlSystemMsg::toString() {
    return RecordText("SystemMsg " + TAVControl::toString()).add("msg", msg);
}

void TAVControlSystemMsg::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    msg = in->readString();
}

void TAVControlSystemMsg::execute() {
    log("TAVControlSystemMsg::execute");
    // The text goes in as an argument, not as the format, so a percent sign in it is printed as it
    // stands.
    log("INFO: [%s]", toString().c_str());
    Toasts::showToastText(msg);
}
