/*
 * Packs a drawing into bits, one per cell, and gives them to a new layer together with the size of
 * the grid.
 */
#pragma once

#include <string>
#include <vector>

#include "engine/map/QVBlockLayer.h"
#include "platform/engine/base/Ref.h"

/// A layer of blocked cells, from a drawing in which each '#' is one.
inline engine::Ref<QVBlockLayer> drawnBlocks(const std::vector<std::string>& rows) {
    // The first row sets the width, so there must be one, and no other may be shorter.
    const int width = static_cast<int>(rows[0].size());
    const int height = static_cast<int>(rows.size());
    std::vector<uint8_t> bits(QVBlockLayer::calcDataLength(width, height));
    for (int y = 0; y < height; ++y) {
        for (int x = 0; x < width; ++x) {
            // Cells count row by row, lowest bit first: with a width of 10, x = 3 and y = 1 is
            // cell 13, which is bit 5 of byte 1.
            if (rows[y][x] == '#') bits[(x + y * width) / 8] |= 1 << (x + y * width) % 8;
        }
    }
    const auto layer = engine::adopt(new QVBlockLayer);
    layer->setGridSize(width, height);
    layer->setData(std::move(bits));
    return layer;
}
