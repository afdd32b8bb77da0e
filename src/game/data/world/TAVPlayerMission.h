#pragma once

#include <array>
#include <cstdint>

#include "game/data/WireRecord.h"

/// A mission that the player has accepted, and how far each of its four targets is.
class TAVPlayerMission : public WireRecord {
public:
    static constexpr int TargetCount = 4;

    int32_t getMissionID() const { return m_missionID; }
    void setMissionID(int32_t id) { m_missionID = id; }

    /// Counters 0 to 3. Any other index reads as 0, and setting it does nothing.
    int32_t getTarget(int index) const { return isTarget(index) ? m_targetNow[index] : 0; }
    void setTarget(int index, int32_t value) {
        if (isTarget(index)) m_targetNow[index] = value;
    }
    // The same counters, numbered from 1
    int32_t getTargetNow1() const { return getTarget(0); }
    void setTargetNow1(int32_t value) { setTarget(0, value); }
    int32_t getTargetNow2() const { return getTarget(1); }
    void setTargetNow2(int32_t value) { setTarget(1, value); }
    int32_t getTargetNow3() const { return getTarget(2); }
    void setTargetNow3(int32_t value) { setTarget(2, value); }
    int32_t getTargetNow4() const { return getTarget(3); }
    void setTargetNow4(int32_t value) { setTarget(3, value); }

    int64_t getStartTime() const { return m_startTime; }
    void setStartTime(int64_t millis) { m_startTime = millis; }
    int8_t getStatus() const { return m_status; }
    void setStatus(int8_t status) { m_status = status; }

    void fields(FieldVisitor& visit) override;

private:
    static bool isTarget(int index) { return index >= 0 && index < TargetCount; }

    int32_t m_missionID = 0;
    std::array<int32_t, TargetCount> m_targetNow{};
    int64_t m_startTime = 0;
    int8_t m_status = 0;
};
