/*
 * Keeps its two values and joins them at each `toMessage`, so the setters still change what is
 * sent.
 */
#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Accepts, completes or gives up a mission.
class TAVMsgMission : public TAVFieldMsg<TAVMsgMission, 30> {
public:
    enum Op : int16_t { Accept = 1, Complete = 2, Delete = 3 };

    // Both values are required: without a default constructor, `make` can't build this class.
    TAVMsgMission(int16_t op, int32_t missionID) : m_op(op), m_missionID(missionID) {}

    int16_t getOp() const { return m_op; }
    void setOp(int16_t op) { m_op = op; }
    int32_t getMissionID() const { return m_missionID; }
    void setMissionID(int32_t id) { m_missionID = id; }

    std::string toString() const override;
    std::string toMessage() const override { return join(m_op, m_missionID); }

private:
    int16_t m_op;
    int32_t m_missionID;
};
