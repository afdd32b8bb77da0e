/*
 * Switches the resource reader to the one big file at RES_FULLPATH, and only then loads the
 * missions, the NPC icons and the NPCs. The database is opened by a call of its own.
 */
#include "game/world/ResourceSetup.h"

#include "engine/resource/QVResourceReader.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/world/mission/TAVMissionManager.h"
#include "game/world/npc/QVNPCIconManager.h"
#include "game/world/npc/QVNPCManager.h"

void ResourceSetup::setupResReader() {
    QVResourceReader* reader = QVResourceReader::instance();
    // The mode and the prefix must be set before the two loads below, which read through this
    // reader.
    reader->ToBigFileMode(TAVConfig::RES_FULLPATH);
    reader->setFilePrefix("");
    setupMissionData();
    setupNPCData();
}

void ResourceSetup::setupMissionData() {
    TAVMissionManager::instance()->init();
}

void ResourceSetup::setupNPCData() {
    QVNPCIconManager::instance()->loadFromLocal("map/event/icon.dat");
    QVNPCManager::instance()->loadFromLocal("map/event/npc.dat");
}

void ResourceSetup::setupResource() {
    TAVGameDB::instance()->open();
}
