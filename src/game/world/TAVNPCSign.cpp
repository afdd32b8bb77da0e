#include "game/world/TAVNPCSign.h"

#include "engine/util/NotBuilt.h"

int TAVNPCSign::getMissionNPCStatus(CNPC* /*npc*/) {
    notBuilt("TAVNPCSign::getMissionNPCStatus");
    return 0;
}

int TAVNPCSign::getSignByMissionNPCStatus(int /*status*/) {
    notBuilt("TAVNPCSign::getSignByMissionNPCStatus");
    return 0;
}
