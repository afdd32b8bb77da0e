/*
 * Hands the record's seven fields to a visitor, one call each, in a fixed order.
 */
#include "game/data/battle/TAVWorldBossDamage.h"

void TAVWorldBossDamage::fields(FieldVisitor& visit) {
    visit("rank", rank);
    visit("playerID", playerID);
    visit("name", name);
    visit("level", level);
    visit("job", job);
    visit("sex", sex);
    visit("damage", damage);
}
