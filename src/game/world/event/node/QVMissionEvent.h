#pragma once

#include "game/world/event/QVGameEvent.h"

/// Offers a mission, asks after it or takes it back, as the player stands with it.
class QVMissionEvent final : public QVGameEvent {
public:
    QVMissionEvent() : QVGameEvent(Mission, "QVMissionEvent") {}
    void readData(QVDataBlock& in) override;
    bool isTerminalNode() const override { return true; }

    int32_t getMissionID() const { return m_missionID; }
    void setMissionID(int32_t id) { m_missionID = id; }
    std::string getTitle() const override;  ///< The name of the mission.

    /// Besides its own conditions, the mission must have something for the player, and for this NPC.
    void evaluate(QVChecker* checker) override;

private:
    bool isMissionOpen(QVChecker& checker) const;
    static bool isMissionComplete(int32_t id, QVChecker& checker);

    int32_t m_missionID = 0;
};
