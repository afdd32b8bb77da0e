/*
 * Works out a building's state from completeTime and the server's clock, so an upgrade ends by
 * itself when its time has passed.
 */
#include "game/data/guild/TAVGuildBuilding.h"

#include "engine/util/QVTimeUtil.h"

bool TAVGuildBuilding::isUpgrade() const {
    return completeTime > QVTimeUtil::getServerTime();
}

// The stored level is already the new one: 3 with completeTime still ahead gives 2.
int8_t TAVGuildBuilding::getCurrentLevel() const {
    return static_cast<int8_t>(isUpgrade() ? buildingLevel - 1 : buildingLevel);
}

void TAVGuildBuilding::fields(FieldVisitor& visit) {
    visit("buildingId", buildingId);
    visit("buildingLevel", buildingLevel);
    visit("completeTime", completeTime);
}
