#include "game/data/world/TAVDailyTarget.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVDailyTarget::toString() {
    return RecordText()
        .add("id", id)
        .add("text", text)
        .add("icon", icon)
        .add("kind", kind)
        .add("param", param)
        .add("targetCount", targetCount)
        .add("rewardItemID", rewardItemID)
        .add("rewardItemCount", rewardItemCount)
        .add("rewardPoints", rewardPoints)
        .add("progress", progress)
        .add("isGetReward", isGetReward);
}

void TAVDailyTarget::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    id = in.readInt();
    text = in.readUTF8wL();
    icon = in.readInt();
    kind = in.readByte();
    param = in.readInt();
    targetCount = in.readInt();
    rewardItemID = in.readInt();
    rewardItemCount = in.readInt();
    rewardPoints = in.readInt();
    progress = in.readInt();
    isGetReward = in.readBool();
}
