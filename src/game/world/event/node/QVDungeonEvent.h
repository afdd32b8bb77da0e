/*
 * Holds the ids of the normal and the harder dungeon that a story can end with.
 */
#pragma once

#include "game/world/event/QVGameEvent.h"

/// Opens the entrance of a dungeon.
class QVDungeonEvent final : public QVGameEvent {
public:
    // Hands 0 for both ids to the other constructor, because the two members have no default
    // values of their own.
    QVDungeonEvent() : QVDungeonEvent(0, 0) {}
    QVDungeonEvent(int32_t normalID, int32_t heroID)
        : QVGameEvent(Dungeon, "QVDungeonEvent"), m_normalID(normalID), m_heroID(heroID) {}
    void readData(QVDataBlock& in) override;
    bool isTerminalNode() const override { return true; }

    int32_t getNormalID() const { return m_normalID; }
    void setNormalID(int32_t id) { m_normalID = id; }
    int32_t getHeroID() const { return m_heroID; }  ///< The harder dungeon; 0 when there is none.
    void setHeroID(int32_t id) { m_heroID = id; }

private:
    int32_t m_normalID;
    int32_t m_heroID;
};
