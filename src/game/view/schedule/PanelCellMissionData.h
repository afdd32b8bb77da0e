/*
 * Carries one mission id from the list to its row: fill passes it to setMissionID, and
 * getMissionID tells a listener which mission was selected.
 */
#pragma once

#include "game/view/list/ViewCellData.h"
#include "game/view/schedule/PanelCellMission.h"

/// A mission in the list of the player's.
class PanelCellMissionData : public ViewCellData<PanelCellMission> {
public:
    explicit PanelCellMissionData(int32_t missionID) : m_missionID(missionID) {}

    int32_t getMissionID() const { return m_missionID; }

    std::string toString() const override {
        return engine::formatted("PanelCellMissionData: index=%d", m_missionID);
    }

private:
    void fill(PanelCellMission* view) override { view->setMissionID(m_missionID); }

    int32_t m_missionID;
};
