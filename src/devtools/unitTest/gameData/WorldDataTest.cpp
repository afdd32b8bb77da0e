/*
 * Sets up the mock world and its map and logs the job and sex of the own player, without checking
 * them.
 */
#include "game/world/CWorld.h"

#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVMock.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(WorldData) {
    TEST(Hello) {
        log("Hello CWorld Data Logic");
    }

    TEST(getJobSex) {
        TAVMock::setupWorld();
        CWorld::instance()->initMap();
        // A -1 in the log means that the call set nothing.
        int job = -1, sex = -1;
        CWorld::instance()->getMyPlayerJobSex(job, sex);
        log("myJob=%d mySex=%d", job, sex);
    }
}
