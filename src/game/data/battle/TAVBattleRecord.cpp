/*
 * Lists the fields of a battle record in byte order.
 */
#include "game/data/battle/TAVBattleRecord.h"

void TAVBattleRecord::fields(FieldVisitor& visit) {
    visit("active", active);
    visit("win", win);
    visit("name", name);
    visit("battleID", battleID);
}
