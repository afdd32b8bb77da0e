/*
 * Shows a single mission cell, and a list filled with a range of mission ids.
 */
#include "devtools/screen/MissionViewTest.h"

#include <vector>

#include "game/view/schedule/PanelCellMission.h"

namespace {

void showMissions(PanelCellMissionTable* table) {
    constexpr int32_t kFirst = 80, kLast = 99;
    std::vector<int32_t> missions;
    // The last id is included, so 80 to 99 gives 20 rows.
    for (int32_t id = kFirst; id <= kLast; id++) missions.push_back(id);
    table->updateMissionList(missions);
}

}  // namespace

MissionViewTest::MissionViewTest() {
    createTestMenu({
        opens<PanelCellMission>("cellMission"),
        opensList<PanelCellMissionTable>("missionList", showMissions, {0, 0, 400, 500}),
    });
}
