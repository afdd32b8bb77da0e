#include "game/answers/response/TAVResponseSkill.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/net/msg/TAVMsgSkill.h"
#include "game/view/TAVViewHelper.h"
#include "game/view/pet/TAVPetScene.h"
#include "game/view/player/TAVPlayerScene.h"
#include "game/view/scene/RunningScene.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseSkill::toString() {
    return RecordText("Skill " + TAVResponse::toString()).add("kind", kind);
}

void TAVResponseSkill::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    kind = in->readSignedByte();
}

void TAVResponseSkill::execute() {
    TAVViewHelper::showToastText(rcText);
    log("ResponseSkill::execute");
    if (hasFailed()) return;
    if (kind == TAVMsgSkill::PlayerLearnSkill) {
        if (auto* scene = runningScene<TAVPlayerScene>()) scene->refreshSkill();
    } else if (kind == TAVMsgSkill::PetLearnSkill) {
        if (auto* scene = runningScene<TAVPetScene>()) scene->refreshSkill();
    }
}
