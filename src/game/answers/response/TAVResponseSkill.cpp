/*
 * Shows the text of a reply about skills and refreshes the views that the new skill concerns:
 * player views for the player, or those that listen for changes of pets.
 */
#include "game/answers/response/TAVResponseSkill.h"

#include "engine/util/QVDataBlock.h"
#include "game/net/msg/TAVMsgSkill.h"
#include "game/view/pet/PetListener.h"
#include "game/view/player/TAVPlayerView.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseSkill::toString() {
    return "Skill " + TAVResponse::toString();
}

void TAVResponseSkill::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    kind = in->readSignedByte();
}

void TAVResponseSkill::execute() {
    // Shown for success and failure alike. That is why hasFailed follows and not toastFailure,
    // which would toast a failure again.
    Toasts::showToastText(rcText);
    log("ResponseSkill::execute");
    if (hasFailed()) return;
    if (kind == TAVMsgSkill::PlayerLearnSkill) {
        for (auto* window : openViews<TAVPlayerView>()) window->refreshSkill();
    } else if (kind == TAVMsgSkill::PetLearnSkill) {
        for (auto* view : openViews<PetListener>()) view->onPetsChanged();
    }
}
