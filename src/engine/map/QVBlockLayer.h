#pragma once

#include <cstdint>
#include <utility>
#include <vector>

#include "engine/map/QVLayer.h"

/// The cells of a map that nobody can walk on.
class QVBlockLayer : public QVLayer {
public:
    QVBlockLayer() : QVLayer(Block) {}

    void setTileSize(int width, int height);  ///< In world pixels.
    void setGridSize(int width, int height);
    /// A bit for each cell, row after row, the lowest bit of a byte first.
    void setData(std::vector<uint8_t> bits);
    void clearData() { m_bits.clear(); }

    /// Cells outside the grid are blocked, and cells for which the data is too short.
    bool isBlock(int x, int y) const;
    /// Searches row by row. When every cell is blocked, it returns false and leaves x and y unchanged.
    bool getFirstNonBlock(int& x, int& y) const;

    int getGridWidth() const { return m_gridWidth; }
    int getGridHeight() const { return m_gridHeight; }
    int getTileWidth() const { return m_tileWidth; }
    int getTileHeight() const { return m_tileHeight; }

    // Cells by number, and the bytes of the data.
    bool isInGrid(int x, int y) const { return x >= 0 && y >= 0 && x < m_gridWidth && y < m_gridHeight; }
    int getIndexByXY(int x, int y) const { return x + y * m_gridWidth; }
    std::pair<int, int> getXYByIndex(int index) const { return {index % m_gridWidth, index / m_gridWidth}; }
    static int calcDataLength(int width, int height) { return width * height / 8 + 1; }
    uint8_t getBlockValue(int byteIndex) const;
    uint8_t getBlockValue(int x, int y) const { return getBlockValue(getIndexByXY(x, y)); }

private:
    int m_tileWidth = 0;
    int m_tileHeight = 0;
    int m_gridWidth = 0;
    int m_gridHeight = 0;
    std::vector<uint8_t> m_bits;
};
