#pragma once

#include <cstdint>

#include "engine/graphics/PictureSheets.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Texture.h"

/// One tile: a piece of a map picture that fills a cell.
class QVTileSetObject : public engine::Object {
public:
    int index = 0;  ///< What the cells of the tile layer name it by.
    int imageID = 0;
    int x = 0;  ///< The piece's corner in the picture, in pixels.
    int y = 0;
    int8_t code = 0;                     ///< QVTrans
    engine::Ref<engine::Texture> image;  ///< Null when the picture is missing: the tile draws nothing.
    int imageX = 0;                      ///< Where the piece lies in the texture.
    int imageY = 0;
    float scaleX = 1;
    float scaleY = 1;

    void updateScale(int tileWidth, int tileHeight);
    void updateImage(const PictureSheets::Place& piece);
};
