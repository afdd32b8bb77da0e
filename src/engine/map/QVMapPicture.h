#pragma once

#include <cstdint>
#include <vector>

#include "engine/graphics/PictureSheets.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

class QVDataBlock;

/// A picture of a map, whole or cut into tiles. It keeps its encoded bytes. When it is first drawn, it is
/// decoded and added to PictureSheets, and again each time the sheets have been emptied.
class QVMapPicture : public engine::Object {
public:
    explicit QVMapPicture(QVDataBlock& file);

    /// When the file is no picture, the place has no texture.
    const PictureSheets::Place& getPlace();
    // In pixels. Only known after `getPlace`.
    int getWidth() const { return m_width; }
    int getHeight() const { return m_height; }

    /// One tile, when the picture is cut into tiles of this size. Outside the picture, the place has no
    /// texture.
    PictureSheets::Place getTile(int column, int row, int tileWidth, int tileHeight);

private:
    engine::Ref<engine::Image> decode();

    std::vector<uint8_t> m_encoded;
    PictureSheets::Place m_place;
    PictureSheets::Tiles m_tiles;
    int m_width = 0;
    int m_height = 0;
};
