/*
 * Writes the records into one mission.dat behind their number, has the shared TAVMissionManager
 * load it, and clears the manager at the end. As there is a single manager, the end of one such
 * object also clears the missions of another that is still alive.
 */
#pragma once

#include <string>
#include <vector>

#include "game/world/mission/TAVMissionManager.h"
#include "platform/engine/base/Files.h"
#include "tests/support/MissionRecord.h"
#include "tests/support/TemporaryFolder.h"

/// The missions of the game, for the time of a test:
///
///     const Missions missions({{.id = 5, .level = 10}, {.id = 6, .targets = {{.count = 3}}}});
class Missions {
public:
    explicit Missions(const std::vector<MissionRecord>& missions) {
        WireBytes wire;
        wire.i32(static_cast<int>(missions.size()));
        for (const MissionRecord& mission : missions) wire.add(mission.bytes());
        m_folder.write("map/event/mission.dat", wire.string());
        const std::string packageRoot = engine::Files::packageRoot();
        engine::Files::setPackageRoot(m_folder.path());
        TAVMissionManager::instance()->init();
        // The temporary root is in force only for init(), so later reads go to the former one.
        engine::Files::setPackageRoot(packageRoot);
    }
    ~Missions() {
        TAVMissionManager::instance()->clearActivePlayer();
        TAVMissionManager::instance()->clearData();
        TAVMissionManager::instance()->updateAllMissionSchedule();
    }
    Missions(const Missions&) = delete;

private:
    const TemporaryFolder m_folder;
};
