#include "devtools/screen/MissionViewTest.h"

#include <numeric>
#include <vector>

#include "game/view/schedule/PanelCellMission.h"
#include "game/view/schedule/PanelCellMissionTable.h"

namespace {

void showMissions(PanelCellMissionTable* table) {
    constexpr int32_t kFirst = 80;
    std::vector<int32_t> missions(20);
    std::iota(missions.begin(), missions.end(), kFirst);
    table->updateMissionList(missions);
}

}  // namespace

MissionViewTest::MissionViewTest() {
    createTestMenu({
        opens<PanelCellMission>("cellMission"),
        opensList<PanelCellMissionTable>("missionList", showMissions, {0, 0, 400, 500}),
    });
}
