#pragma once

#include <cstdint>
#include <vector>

#include "engine/graphics/PictureSheets.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

class QVDataBlock;

/// A picture of a map, whole or cut into tiles. It keeps its encoded bytes, and comes on the shared sheets
/// when somebody first sees it: also when they have started afresh.
class QVMapPicture : public engine::Object {
public:
    explicit QVMapPicture(QVDataBlock& file);

    /// Without a texture when the file is no picture.
    const PictureSheets::Place& getPlace();
    // In pixels: known after that call.
    int getWidth() const { return m_width; }
    int getHeight() const { return m_height; }

    /// Of tiles that are all this large. Without a texture outside the picture.
    PictureSheets::Place getTile(int column, int row, int tileWidth, int tileHeight);

private:
    engine::Ref<engine::Image> decode();

    std::vector<uint8_t> m_encoded;
    PictureSheets::Place m_place;
    PictureSheets::Tiles m_tiles;
    int m_width = 0;
    int m_height = 0;
};
