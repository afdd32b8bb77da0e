/*
 * Reads a mission's reward from bytes and prints its numbers, logging when the object is printed
 * or destroyed.
 */
#include "game/data/world/TAVMissionReward.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "platform/engine/base/Log.h"

TAVMissionReward::~TAVMissionReward() {
    engine::log("missionReward[%p] is dealloc", static_cast<void*>(this));
}

std::string TAVMissionReward::toString() {
    engine::log("TAVMissionReward: self.rc=%d", referenceCount());
    // The items are not part of this text, so a reward of items alone prints three zeros.
    return RecordText().add("playerExp", playerExp).add("money2", money2).add("money3", money3);
}

void TAVMissionReward::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    playerExp = in.readInt();
    money2 = in.readInt();
    money3 = in.readInt();
    itemList = TAVItemCount::readList(in);
}
