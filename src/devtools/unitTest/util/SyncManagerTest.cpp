/*
 * Logs whether TAVSyncManager finds a move of the player due for sync as time goes by. The manager
 * is a singleton, so its state carries over from case to case.
 */
#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVMock.h"
#include "game/net/TAVSyncManager.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(SyncManager) {
    // Checks before it advances the time, so the five answers belong to 0, 0.3, 0.6, 0.9 and 1.2
    // after the start.
    void runFiveSteps() {
        TAVSyncManager* sync = TAVSyncManager::instance();
        for (int i = 0; i < 5; i++) {
            const bool isDue = sync->checkSyncMove();
            sync->update(0.3F);
            log("checkSyncMove=%d", isDue);
        }
    }

    TEST(Hello) {
        log("Hello SyncManager");
    }

    TEST(SyncManager) {
        log("SyncManager:\n%s\n", TAVSyncManager::instance()->toString().c_str());
    }

    TEST(Update) {
        runFiveSteps();
    }

    TEST(checkSyncMove) {
        constexpr int kGx = 11, kGy = 12;
        log("Hello checkSyncMove");
        TAVMock::setupWorld();
        CPlayer* player = CWorld::instance()->getMyPlayer();
        TAVSyncManager* sync = TAVSyncManager::instance();

        // Puts the model and the manager's record of it on the same cell, as a known start.
        player->setPositionByGrid(kGx, kGy);
        sync->setPlayerPos(kGx, kGy);
        log("currentPos=%f,%f", player->getGridPosition().x, player->getGridPosition().y);

        // Moves the model alone; the manager isn't told through setPlayerPos().
        player->setPositionByGrid(30, 20);
        sync->reset();
        log("Player was moved");
        runFiveSteps();

        // Back on the cell that was given to setPlayerPos() above.
        player->setPositionByGrid(kGx, kGy);
        log("Player wasn't moved");
        sync->reset();
        runFiveSteps();
    }
}
