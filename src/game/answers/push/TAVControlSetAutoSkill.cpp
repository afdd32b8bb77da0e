/*
 * Copies a pushed list of automatic skills into the own player or one of his pets, slot by slot.
 */
#include "game/answers/push/TAVControlSetAutoSkill.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlSetAutoSkill::toString() {
    return RecordText("SetAutoSkill " + TAVControl::toString()).add("kind", kind).add("petID", petID);
}

void TAVControlSetAutoSkill::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    kind = in->readByte();
    // Only a pet's message holds an id before the list; reading one for the player would swallow
    // the start of the list.
    if (kind == Pet) petID = in->readInt();
    in->readIntList(skillList);
}

void TAVControlSetAutoSkill::execute() {
    log("TAVControlSetAutoSkill::execute");
    TAVModel* model = nullptr;
    if (kind == OwnPlayer) model = CWorld::instance()->getMyPlayerData();
    if (kind == Pet) model = CWorld::instance()->getMyPet(petID);
    if (!model) return;
    // The index is the slot: a list of 30, 12 puts 30 in slot 0 and 12 in slot 1.
    for (size_t i = 0; i < skillList.size(); ++i) model->setAutoSkill(static_cast<int32_t>(i), skillList[i]);
}
