/*
 * Looks up one NPC in the shared manager and logs its data, or a note if there is none.
 */
#include "game/world/npc/QVNPCManager.h"

#include <UnitTest++/UnitTest++.h>

#include "game/world/npc/QVNPCData.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(NPCManager) {
    TEST(Hello) {
        log("Hello NPCManager");
    }

    TEST(GetNPC) {
        const QVNPCData* npc = QVNPCManager::instance()->getNPCData(603);
        log("%s", npc ? npc->toString().c_str() : "no data for npc=603");
    }
}
