#pragma once

#include "game/world/event/QVGameEvent.h"

/// Offers a mission, asks about it or completes it. This depends on how far the player is with the mission.
class QVMissionEvent final : public QVGameEvent {
public:
    QVMissionEvent() : QVGameEvent(Mission, "QVMissionEvent") {}
    void readData(QVDataBlock& in) override;
    bool isTerminalNode() const override { return true; }

    int32_t getMissionID() const { return m_missionID; }
    void setMissionID(int32_t id) { m_missionID = id; }
    std::string getTitle() const override;  ///< The name of the mission.

    /// Also checks the mission: its conditions, whether this NPC has to do with it, and whether the player
    /// has already done it.
    void evaluate(QVChecker* checker) override;

private:
    bool isMissionOpen(QVChecker& checker) const;
    static bool isMissionComplete(int32_t id, QVChecker& checker);

    int32_t m_missionID = 0;
};
