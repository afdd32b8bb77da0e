#pragma once

#include <utility>

#include "engine/map/QVLayer.h"
#include "engine/util/QVByteArray2D.h"

/// Which tile lies in each cell of the ground.
class QVTileLayer : public QVLayer {
public:
    QVTileLayer() : QVLayer(Tile) {}

    const QVByteArray2D& getTileData() const { return m_tiles; }
    void setData(QVByteArray2D tiles) { m_tiles = std::move(tiles); }

private:
    QVByteArray2D m_tiles;
};
