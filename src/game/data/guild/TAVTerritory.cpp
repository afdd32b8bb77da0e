#include "game/data/guild/TAVTerritory.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "platform/engine/base/Log.h"

std::string TAVTerritory::toString() {
    return RecordText()
        .add("id", id)
        .add("icon", icon)
        .add("name", name)
        .add("info", info)
        .add("reqLiveness", reqLiveness)
        .add("reqLevel", reqLevel)
        .add("rewardStone", rewardStone)
        .add("rewardWood", rewardWood)
        .add("rewardMoney1", rewardMoney1)
        .add("defenderName", defenderName)
        .add("attackerName", attackerName);
}

void TAVTerritory::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    id = in.readInt();
    icon = in.readInt();
    name = in.readUTF8wL();
    info = in.readUTF8wL();
    reqLiveness = in.readInt();
    reqLevel = in.readByte();
    rewardStone = in.readInt();
    rewardWood = in.readInt();
    rewardMoney1 = in.readInt();
    defenderName = in.readUTF8wL();
    attackerName = in.readUTF8wL();
    engine::log("攻方： %s 守方： %s", attackerName.c_str(), defenderName.c_str());
}
