/*
 * Tells the world when a battle is refused; after a success it only logs.
 */
#include "game/answers/response/TAVResponseBattleStart.h"

#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseBattleStart::toString() {
    return "BattleStart " + TAVResponse::toString();
}

void TAVResponseBattleStart::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
}

void TAVResponseBattleStart::execute() {
    log("ResponseBattleStart::execute");
    log("%s", toString().c_str());
    // toastFailure returns true for a refusal, so battleNotStarted is called in that case alone.
    if (toastFailure()) CWorld::instance()->battleNotStarted();
}
