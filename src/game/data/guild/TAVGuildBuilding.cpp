#include "game/data/guild/TAVGuildBuilding.h"

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVTimeUtil.h"
#include "game/data/RecordText.h"

bool TAVGuildBuilding::isUpgrade() const {
    return completeTime > QVTimeUtil::getServerTime();
}

int8_t TAVGuildBuilding::getCurrentLevel() const {
    return static_cast<int8_t>(isUpgrade() ? buildingLevel - 1 : buildingLevel);
}

std::string TAVGuildBuilding::toString() {
    return RecordText()
        .add("buildingId", buildingId)
        .add("buildingLevel", buildingLevel)
        .add("completeTime", completeTime);
}

void TAVGuildBuilding::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    buildingId = in.readSignedByte();
    buildingLevel = in.readSignedByte();
    completeTime = in.readLong();
}
