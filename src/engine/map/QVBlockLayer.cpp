/*
 * Tells from packed bits whether a cell is blocked. A cell without a bit counts as blocked, so a
 * layer without data blocks everything.
 */
#include "engine/map/QVBlockLayer.h"

#include "platform/engine/base/Log.h"

void QVBlockLayer::setTileSize(int width, int height) {
    m_tileWidth = width;
    m_tileHeight = height;
}

void QVBlockLayer::setGridSize(int width, int height) {
    m_gridWidth = width;
    m_gridHeight = height;
}

void QVBlockLayer::setData(std::vector<uint8_t> bits) {
    m_bits = std::move(bits);
}

bool QVBlockLayer::isBlock(int x, int y) const {
    if (!isInGrid(x, y)) return true;
    const auto cell = static_cast<size_t>(getIndexByXY(x, y));
    // Cell (3, 2) of a grid 10 wide is number 23: byte 2, bit 7. The size is checked first, so
    // short data isn't read past its end.
    return cell / 8 >= m_bits.size() || (m_bits[cell / 8] >> cell % 8 & 1) != 0;
}

bool QVBlockLayer::getFirstNonBlock(int& x, int& y) const {
    for (int row = 0; row < m_gridHeight; ++row) {
        for (int column = 0; column < m_gridWidth; ++column) {
            if (isBlock(column, row)) continue;
            x = column;
            y = row;
            return true;
        }
    }
    return false;
}

uint8_t QVBlockLayer::getBlockValue(int byteIndex) const {
    if (byteIndex < 0 || static_cast<size_t>(byteIndex) >= m_bits.size()) {
        engine::log("[Error]QVBlockLayer::getBlockValue, index out of bound:%i", byteIndex);
        // Eight free cells give 0 too, so only the log tells a bad index apart.
        return 0;
    }
    return m_bits[static_cast<size_t>(byteIndex)];
}
