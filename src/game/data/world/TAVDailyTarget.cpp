/*
 * Hands the fields of a daily target to a visitor by name.
 */
#include "game/data/world/TAVDailyTarget.h"

void TAVDailyTarget::fields(FieldVisitor& visit) {
    visit("id", id);
    visit("text", text);
    visit("icon", icon);
    // An int32_t in memory, but visited as a byte, unlike its neighbours.
    visit.byte("kind", kind);
    visit("param", param);
    visit("targetCount", targetCount);
    visit("rewardItemID", rewardItemID);
    visit("rewardItemCount", rewardItemCount);
    visit("rewardPoints", rewardPoints);
    visit("progress", progress);
    visit("isGetReward", isGetReward);
}
