/*
 * Fits a tile's picture to the cell size and points the tile at its place on a sheet.
 */
#include "engine/map/QVTileSetObject.h"

#include "engine/map/QVMapImageCache.h"

void QVTileSetObject::updateScale(int tileWidth, int tileHeight) {
    const engine::Texture* texture = QVMapImageCache::instance()->getImage(imageID);
    if (!texture) return;
    // The cast keeps the fraction: 32 over 64 gives 0.5.
    scaleX = static_cast<float>(tileWidth) / texture->size().width;
    scaleY = static_cast<float>(tileHeight) / texture->size().height;
}

void QVTileSetObject::updateImage(const PictureSheets::Place& piece) {
    image = piece.texture;
    imageX = piece.x;
    imageY = piece.y;
}
