#pragma once

#include <array>
#include <cstddef>
#include <cstdint>

namespace pack {

constexpr int tileSize = 32;  ///< In pixels: a tile is as large as a cell of the map.

// There are two kinds of pictures of the ground.
//
// A plain one, such as grass, covers the map with copies of itself, so its edges must fit together. Its sides
// are multiples of the tile size.
//
// An edged one, such as a path through grass, has 8 x 6 tiles. On each tile, the path goes on to different
// sides; where it ends, the tile shows the grass. edgedTiles says, tile by tile and row after row, on which
// sides the path goes on. On the last two tiles it goes on to all sides: the map alternates between them.

enum GroundSide : uint8_t {
    North = 1,
    NorthEast = 2,  ///< A corner matters only when the ground goes on to both sides beside it.
    East = 4,
    SouthEast = 8,
    South = 16,
    SouthWest = 32,
    West = 64,
    NorthWest = 128,
};

/// Leaves out the corners that don't matter.
constexpr uint8_t visibleSides(uint8_t sides) {
    constexpr struct {
        uint8_t corner;
        uint8_t between;
    } corners[] = {{NorthEast, North | East},
                   {SouthEast, South | East},
                   {SouthWest, South | West},
                   {NorthWest, North | West}};
    for (const auto& [corner, between] : corners)
        if ((sides & between) != between) sides &= static_cast<uint8_t>(~corner);
    return sides;
}

constexpr int edgedColumns = 8;
constexpr int edgedRows = 6;

constexpr std::array<uint8_t, edgedColumns* edgedRows> edgedTiles = [] {
    std::array<uint8_t, edgedColumns * edgedRows> tiles{};
    size_t count = 0;
    for (int sides = 0; sides < 256; sides++)
        if (visibleSides(static_cast<uint8_t>(sides)) == sides) tiles[count++] = static_cast<uint8_t>(sides);
    tiles[count] = 255;
    return tiles;
}();

}  // namespace pack
