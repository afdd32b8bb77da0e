/*
 * Reads which kind of setting and which pet the reply is about, then refreshes the skills in the
 * open player views.
 */
#include "game/answers/response/TAVResponseSetAutoSkill.h"

#include "engine/util/QVDataBlock.h"
#include "game/view/player/TAVPlayerView.h"
#include "game/view/scene/OpenViews.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseSetAutoSkill::toString() {
    return "SetAutoSkill " + TAVResponse::toString();
}

void TAVResponseSetAutoSkill::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    kind = in->readSignedByte();
    petID = in->readInt();
}

void TAVResponseSetAutoSkill::execute() {
    log("ResponseSetAutoSkill::execute");
    if (toastFailure()) return;
    // The refresh is the same for each kind and pet. After a failure the views stay as they are.
    for (auto* window : openViews<TAVPlayerView>()) window->refreshSkill();
}
