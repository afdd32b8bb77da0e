/*
 * Sets up a player, a map and the packed resources for each test, and drives the frames by hand. A
 * test can shape the map with openDungeon(), enter it with arrive() and let time pass with
 * frames(). The player and the map are new in each test, but the world is the one shared instance,
 * so the destructor leaves the map before it switches the resources back.
 */
#pragma once

#include <gtest/gtest.h>

#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVConfigManager.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/data/world/TAVPlayerDungeon.h"
#include "game/world/CNPC.h"
#include "game/world/CWorld.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/PackedWorld.h"
#include "tests/support/EnterMap.h"
#include "tests/support/NPCDefinition.h"

/// The own player among the people of a packed map, without a scene or a server.
class OnTheMap : public testing::Test {
protected:
    static constexpr int32_t kVillage = 1001;
    static constexpr int32_t kForest = 1006;
    static constexpr int32_t kTown = 1009;
    // The 64-bit type is needed, as 1 << 56 would overflow an int. Bit 56 is set, and the low bits
    // still hold 1001.
    static constexpr int64_t kDungeonMap = int64_t{1} << 56 | kVillage;

    OnTheMap() {
        engine::TestDriver::start();
        QVConfigManager::instance()->setInverseContentScale(1);
        QVResourceReader::instance()->ToBigFileMode(packedWorld() / "res");
        player->m_id = 7;
    }
    ~OnTheMap() override {
        leaveMap();
        QVResourceReader::instance()->ToPlainFileMode();
    }

    void arrive(int64_t mapID, const engine::Point& cell = {1, 1}) {
        world->refreshWorld(mapID, player, cell, map, {}, {});
    }

    /// Turns the map into this level of a dungeon. Returns how far the player is in the dungeon.
    TAVPlayerDungeon& openDungeon(int8_t level) {
        constexpr int32_t kDungeon = 3;
        map->dungeon = {.id = kDungeon, .level = level};
        const engine::Ref<TAVPlayerDungeon> progress = engine::adopt(new TAVPlayerDungeon);
        progress->m_dungeonId = kDungeon;
        player->addPlayerDungeon(progress);
        return *progress;
    }

    // The driver's frame comes first, then the world's update with the same time step; 60 frames
    // of the default length make one second.
    static void frames(int count, float seconds = 1.f / 60) {
        for (; count > 0; --count) {
            engine::TestDriver::frame(seconds);
            world->update(seconds);
        }
    }

    static CNPC* npc(int32_t id) {
        const std::vector<CNPC*> npcs = world->getNPCList(id);
        return npcs.empty() ? nullptr : npcs.front();
    }

    static inline CWorld* const world = CWorld::instance();
    const engine::Ref<TAVPlayer> player = engine::adopt(new TAVPlayer);
    const engine::Ref<TAVMapInfo> map = engine::adopt(new TAVMapInfo);
};
