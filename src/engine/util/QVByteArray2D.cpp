/*
 * Stores the grid row by row in one array; reads and writes pass the same bounds check first.
 */
#include "engine/util/QVByteArray2D.h"

#include "platform/engine/base/Log.h"

void QVByteArray2D::setSize(int width, int height) {
    // A negative side counts as 0, which leaves no cells.
    m_width = width > 0 ? width : 0;
    m_height = height > 0 ? height : 0;
    m_cells.assign(static_cast<size_t>(m_width) * static_cast<size_t>(m_height), 0);
}

void QVByteArray2D::clearData() {
    setSize(0, 0);
}

uint8_t QVByteArray2D::getData(int x, int y) const {
    return isInside(x, y) ? m_cells[cell(x, y)] : 0;
}

void QVByteArray2D::setData(int x, int y, uint8_t value) {
    if (isInside(x, y)) m_cells[cell(x, y)] = value;
}

bool QVByteArray2D::isInside(int x, int y) const {
    // Each coordinate needs its own test: at width 10, (12, 0) would otherwise land on cell 12,
    // which is (2, 1).
    if (x >= 0 && y >= 0 && x < m_width && y < m_height) return true;
    engine::assertLog("Index out of bound, src/engine/util/ByteArray2D, x:%d, y:%d", x, y);
    return false;
}
