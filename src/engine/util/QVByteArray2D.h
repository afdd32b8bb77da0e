#pragma once

#include <cstddef>
#include <cstdint>
#include <vector>

/// A grid of bytes, such as a layer of tiles. A cell outside the grid reads as 0 and can't be set; both write
/// a line to the log.
class QVByteArray2D {
public:
    void setSize(int width, int height);  ///< Forgets the old cells.
    void clearData();

    uint8_t getData(int x, int y) const;
    void setData(int x, int y, uint8_t value);
    int getSize() const { return static_cast<int>(m_cells.size()); }  ///< Cells in all.
    int getWidth() const { return m_width; }
    int getHeight() const { return m_height; }

private:
    bool isInside(int x, int y) const;
    size_t cell(int x, int y) const {
        return static_cast<size_t>(x) + static_cast<size_t>(y) * static_cast<size_t>(m_width);
    }

    std::vector<uint8_t> m_cells;
    int m_width = 0;
    int m_height = 0;
};
