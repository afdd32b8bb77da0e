/*
 * Keeps what a map is made of and looks it up: layers by type, tiles by their place in a vector,
 * pictures by ID. The lookups give null when they find nothing, so callers must check.
 */
#include "engine/map/QVGameMap.h"

#include "platform/engine/base/Log.h"

using engine::Ref;

namespace {

/// The first layer of the type. Each type has one class.
template <class Layer>
Layer* find(const std::vector<Ref<QVLayer>>& layers, QVLayer::Type type) {
    for (const Ref<QVLayer>& layer : layers) {
        // Nothing checks this cast at run time: a layer with the wrong type would be taken for
        // another class.
        if (layer->getType() == type) return static_cast<Layer*>(layer.get());
    }
    return nullptr;
}

}  // namespace

void QVGameMap::setGridSize(int rows, int columns) {
    gridRows = rows;
    gridColumns = columns;
    // Uses the tile size of this moment: 20 rows and 30 columns of tiles 64 by 32 give 1920 by
    // 640. After a later change of the tile size, this needs another call.
    pixelWidth = columns * tileWidth;
    pixelHeight = rows * tileHeight;
}

const QVByteArray2D* QVGameMap::getTileData() const {
    const auto* layer = find<QVTileLayer>(m_layers, QVLayer::Tile);
    return layer ? &layer->getTileData() : nullptr;
}

QVBlockLayer* QVGameMap::getBlockLayer() const {
    return find<QVBlockLayer>(m_layers, QVLayer::Block);
}

QVPlayerLayer* QVGameMap::getPlayerLayer() const {
    return find<QVPlayerLayer>(m_layers, QVLayer::Player);
}

QVTileSetObject* QVGameMap::getTileSetObject(int index) const {
    return index >= 0 && index < getTileHashCount() ? m_tiles[static_cast<size_t>(index)].get() : nullptr;
}

void QVGameMap::setTileSet(const std::vector<Ref<QVTileSetObject>>& tiles) {
    m_tiles = tiles;
}

QVImageMapObject* QVGameMap::getImageObject(int id) const {
    const auto found = m_images.find(id);
    return found == m_images.end() ? nullptr : found->second.get();
}

const char* QVGameMap::getImageName(int id) const {
    const QVImageMapObject* image = getImageObject(id);
    return image ? image->getImageName().c_str() : nullptr;
}

void QVGameMap::setMapImageObject(const std::vector<Ref<QVImageMapObject>>& images) {
    m_images.clear();
    // When two pictures share an ID, the later one replaces the earlier.
    for (const Ref<QVImageMapObject>& image : images) m_images[image->getImageID()] = image;
}

void QVGameMap::printImageHash() const {
    engine::log("QVGameMap::printImageHash");
    for (const auto& [id, image] : m_images) {
        engine::log("key:%d, imageID:%i, imageName:%s", id, image->getImageID(),
                    image->getImageName().c_str());
    }
}
