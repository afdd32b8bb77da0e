/*
 * Writes the answer to the log, first a fixed line and then its text form; no view or game state
 * is changed.
 */
#include "game/answers/response/TAVResponseBrowseNotice.h"

#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseBrowseNotice::toString() {
    return "BrowseNotice " + TAVResponse::toString();
}

void TAVResponseBrowseNotice::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
}

void TAVResponseBrowseNotice::execute() {
    log("ResponseBrowseNotice::execute");
    log("info=%s", toString().c_str());
}
