#pragma once

#include <utility>
#include <vector>

#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVConfigManager.h"
#include "engine/util/QVTimeUtil.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/tables/TAVGameDB.h"
#include "tests/support/EnterMap.h"
#include "tests/support/Shown.h"
#include "tests/support/ViewTest.h"

/// The own player on a map, and an empty scene. The scene doesn't act on what views ask of it: the test reads
/// that with `asked`.
class DungeonViews : public ViewTest {
protected:
    DungeonViews() {
        QVConfigManager::instance()->setInverseContentScale(1);
        QVResourceReader::instance()->ToBigFileMode(packedWorld() / "res");
        TAVGameDB::instance()->openDB(packedWorld() / "res/table.db");
        player->m_id = kOwnID;
        player->m_level = 12;
        player->m_energy = 37;
        player->m_energyBaseTime = QVTimeUtil::currentTimeMillis();
        arrive(kForest);
    }
    ~DungeonViews() override {
        leaveMap();
        world->setRewardDungeonID(0);
        QVResourceReader::instance()->ToPlainFileMode();
    }

    void arrive(int64_t map, const std::vector<engine::Ref<TAVTeam>>& teams = {}) const {
        enterMap(map, {10, 10}, player, teams);
        asked();
    }
    static void beInDungeon(int32_t id, int8_t level) { world->getTAVMapInfo()->dungeon = {id, level}; }

    template <class Popup>
    Popup* open(Popup* popup) const {
        scene->addChild(popup);
        engine::TestDriver::frame();
        return popup;
    }
    template <class Popup>
    bool isOpen() const {
        return !shown<Popup>(scene).empty();
    }

    /// What the views have asked of the scene since the last call: types of actions, each with its parameter.
    static std::vector<std::pair<int, int>> asked() {
        std::vector<std::pair<int, int>> actions;
        while (TAVAction* action = TAVActionManager::instance()->getFirstAction()) {
            actions.emplace_back(action->type, action->intParams[0]);
            delete action;
        }
        return actions;
    }

    static constexpr int64_t kForest = 1006;
    static constexpr int kCave = 1, kTower = 2, kRuin = 4, kMine = 5;  // dungeons
    static constexpr int kOwnID = 7;
    static inline CWorld* const world = CWorld::instance();
    const engine::Ref<TAVPlayer> player = engine::adopt(new TAVPlayer);
};
