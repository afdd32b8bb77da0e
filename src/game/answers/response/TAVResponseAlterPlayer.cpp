/*
 * Logs that the answer has arrived and does nothing else; the data block is left unread.
 */
#include "game/answers/response/TAVResponseAlterPlayer.h"

#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseAlterPlayer::toString() {
    return "AlterPlayer " + TAVResponse::toString();
}

void TAVResponseAlterPlayer::parseDataBlock(QVDataBlock* /*in*/) {}

void TAVResponseAlterPlayer::execute() {
    log("ResponseAlterPlayer::execute");
}
