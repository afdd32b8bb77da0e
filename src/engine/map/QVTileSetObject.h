#pragma once

#include <cstdint>

#include "engine/map/QVMapPicture.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

/// One tile: a piece of a map picture that fills a cell.
class QVTileSetObject : public engine::Object {
public:
    int index = 0;  ///< The number of this tile in the cells of the tile layer.
    int imageID = 0;
    int x = 0;  ///< Its corner in the picture, in pixels.
    int y = 0;
    int8_t code = 0;                  ///< QVTrans
    engine::Ref<QVMapPicture> image;  ///< Null when the picture is missing: the tile draws nothing.
};
