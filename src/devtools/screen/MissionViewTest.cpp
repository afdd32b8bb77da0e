#include "devtools/screen/MissionViewTest.h"

#include <vector>

#include "devtools/mock/TAVMock.h"
#include "game/data/world/TAVPlayerMission.h"
#include "game/view/schedule/PanelCellMission.h"
#include "game/view/schedule/PanelCellMissionTable.h"
#include "game/world/mission/TAVMissionManager.h"

namespace {

/// Lets a sample player accept the first ones that there are.
void showMissions(PanelCellMissionTable* table) {
    constexpr size_t kShown = 20;
    constexpr int32_t kHighest = 1000;
    TAVMock::setupWorld();
    TAVMissionManager* manager = TAVMissionManager::instance();
    std::vector<int32_t> missions;
    for (int32_t id = 1; id <= kHighest && missions.size() < kShown; id++) {
        if (!manager->getMission(id)) continue;
        const auto accepted = engine::adopt(new TAVPlayerMission);
        accepted->setMissionID(id);
        manager->acceptMission(accepted);
        missions.push_back(id);
    }
    table->updateMissionList(missions);
}

}  // namespace

MissionViewTest::MissionViewTest() {
    createTestMenu({
        opens<PanelCellMission>("cellMission"),
        opensList<PanelCellMissionTable>("missionList", showMissions, {0, 0, 400, 500}),
    });
}
