#pragma once

#include "engine/map/QVGameMapObject.h"
#include "platform/engine/base/Geometry.h"

/// The place of an NPC. The player layer of the world makes an NPC from it.
class QVNPCMapObject : public QVGameMapObject {
public:
    QVNPCMapObject(int npcID, int gridX, int gridY)
        : QVGameMapObject(NPC), m_npcID(npcID), m_gridX(gridX), m_gridY(gridY) {}

    /// Computes where its cell lies in the world.
    void setupPosition(int tileWidth, int tileHeight) {
        const auto left = static_cast<float>(m_gridX * tileWidth);
        const auto top = static_cast<float>(m_gridY * tileHeight);
        m_cell = {left, top, static_cast<float>(tileWidth), static_cast<float>(tileHeight)};
        m_referencePoint = {static_cast<float>(m_gridX * tileWidth + tileWidth / 2), top};
    }

    int getNPCID() const { return m_npcID; }
    int getGridX() const { return m_gridX; }
    int getGridY() const { return m_gridY; }
    const engine::Rect& getCell() const { return m_cell; }
    engine::Point getReferencePoint() const { return m_referencePoint; }

private:
    void setupLogic() override {}

    int m_npcID;
    int m_gridX;
    int m_gridY;
    engine::Rect m_cell;
    engine::Point m_referencePoint;
};
