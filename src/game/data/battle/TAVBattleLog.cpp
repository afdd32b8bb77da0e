/*
 * Lists the fields of a logged battle in byte order; one list serves both reading and printing, so
 * reordering changes both.
 */
#include "game/data/battle/TAVBattleLog.h"

void TAVBattleLog::fields(FieldVisitor& visit) {
    visit("id", id);
    visit("actor", actor);
    visit("actorName", actorName);
    visit("actorRank", actorRank);
    visit("target", target);
    visit("targetName", targetName);
    visit("targetRank", targetRank);
    visit("result", result);
    visit("time", time);
}
