/*
 * Passes a territory's fields to a visitor and logs both sides after reading.
 */
#include "game/data/guild/TAVTerritory.h"

#include "platform/engine/base/Log.h"

void TAVTerritory::fields(FieldVisitor& visit) {
    visit("id", id);
    visit("icon", icon);
    visit("name", name);
    visit("info", info);
    visit("reqLiveness", reqLiveness);
    // Goes through byte() because the int32_t member would otherwise pick a wider overload.
    visit.byte("reqLevel", reqLevel);
    visit("rewardStone", rewardStone);
    visit("rewardWood", rewardWood);
    visit("rewardMoney1", rewardMoney1);
    visit("defenderName", defenderName);
    visit("attackerName", attackerName);
}

void TAVTerritory::fromBytes(const uint8_t* bytes, uint32_t length) {
    // Comes first, so that the log shows the names just read.
    WireRecord::fromBytes(bytes, length);
    engine::log("攻方： %s 守方： %s", attackerName.c_str(), defenderName.c_str());
}
