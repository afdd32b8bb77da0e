/*
 * Reads the head that replies share and shows the text of a refusal as a toast.
 */
#include "game/answers/TAVResponse.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/view/widget/Toasts.h"

std::string TAVResponse::toString() {
    return RecordText(TAVControl::toString()).add("rc", rc).add("rcText", rcText);
}

void TAVResponse::parseDataBlock(QVDataBlock* in) {
    parseDataBlock(in, false);
}

void TAVResponse::parseDataBlock(QVDataBlock* in, bool forceText) {
    type = in->readShort();
    rc = in->readShort();
    // The text is in the data only after a refusal or when the caller forces it. With rc = 0 and
    // no force nothing is read, so the next read starts at the subclass's own fields.
    rcText = forceText || hasFailed() ? in->readString() : "";
}

bool TAVResponse::toastFailure() const {
    if (hasFailed()) Toasts::showToastText(rcText);
    return hasFailed();
}
