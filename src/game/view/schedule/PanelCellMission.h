/*
 * Declares the row, the data object and the list for the player's missions. The list gets plain
 * ids, each data object keeps one, and fill gives it to setMissionID, which looks up the mission
 * at that moment.
 */
#pragma once

#include <algorithm>
#include <cstdint>

#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of the player's missions. It shows where the player goes next, and to whom.
class PanelCellMission : public LayoutView<PanelCellMission> {
public:
    static constexpr const char* LAYOUT = "cellMission";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellMission> s_bindings;

    void setMissionID(int32_t id);

private:
    engine::Weak<engine::Label> m_info;
    engine::Weak<engine::Sprite> m_icon;
    engine::Weak<engine::Label> m_name;
};

class PanelCellMissionData : public ViewCellData<PanelCellMission> {
public:
    explicit PanelCellMissionData(int32_t missionID) : m_missionID(missionID) {}

    int32_t getMissionID() const { return m_missionID; }

    std::string toString() const override {
        // The number after "index=" is the mission's id, not the position of the row.
        return engine::formatted("PanelCellMissionData: index=%d", m_missionID);
    }

private:
    void fill(PanelCellMission* view) override { view->setMissionID(m_missionID); }

    int32_t m_missionID;
};

class PanelCellMissionTable : public ListLayer<PanelCellMissionData> {
public:
    void updateMissionList(std::vector<int32_t> missions) {
        constexpr size_t kMostRows = 25;
        // The minimum makes sure that resize only shortens: 40 ids become 25, while 3 stay 3 and
        // are not padded with zeros. The caller's list is untouched, since missions is a copy.
        missions.resize(std::min(missions.size(), kMostRows));
        showRecords(missions, NullRecord::IsARow);
    }
};
