/*
 * Holds the place to which a story sends the player at its end.
 */
#pragma once

#include "game/world/event/QVGameEvent.h"

/// Takes the player to another place.
class QVJumpMapEvent final : public QVGameEvent {
public:
    QVJumpMapEvent() : QVGameEvent(JumpMap, "QVJumpMapEvent") {}
    void readData(QVDataBlock& in) override;
    // The story stops with the jump, so `addEvent` accepts no children here.
    bool isTerminalNode() const override { return true; }

    int32_t getMapID() const { return m_mapID; }
    void setMapID(int32_t id) { m_mapID = id; }
    int32_t getGX() const { return m_gx; }
    void setGX(int32_t gx) { m_gx = gx; }
    int32_t getGY() const { return m_gy; }
    void setGY(int32_t gy) { m_gy = gy; }
    int32_t getJumpType() const { return m_jumpType; }
    void setJumpType(int32_t type) { m_jumpType = type; }

private:
    // All four fields stay 0 until `readData` or the setters fill them in.
    int32_t m_mapID = 0;
    int32_t m_gx = 0;
    int32_t m_gy = 0;
    int32_t m_jumpType = 0;
};
