/*
 * Hands the fields of an activity to a visitor in one fixed order.
 */
#include "game/data/world/TAVActivity.h"

void TAVActivity::fields(FieldVisitor& visit) {
    visit("id", id);
    visit("name", name);
    visit("info", info);
    visit("date", date);
    visit("mapId", mapId);
    visit("npcId", npcId);
    visit("level", level);
    visit("type", type);
}
