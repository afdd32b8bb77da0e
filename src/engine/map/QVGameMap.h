#pragma once

#include <cstdint>
#include <map>
#include <string>
#include <vector>

#include "engine/map/QVBlockLayer.h"
#include "engine/map/QVImageMapObject.h"
#include "engine/map/QVPixelLayer.h"
#include "engine/map/QVTileLayer.h"
#include "engine/map/QVTileSetObject.h"

/// A map as its file describes it.
class QVGameMap {
public:
    void setGridSize(int rows, int columns);  ///< Set the size of the tiles first.

    /// Null when the map has no such layer.
    const QVByteArray2D* getTileData() const;
    QVBlockLayer* getBlockLayer() const;
    QVPlayerLayer* getPlayerLayer() const;
    /// From back to front.
    const std::vector<engine::Ref<QVLayer>>& getLayerList() const { return m_layers; }
    void setLayerList(std::vector<engine::Ref<QVLayer>> layers) { m_layers = std::move(layers); }

    QVTileSetObject* getTileSetObject(int index) const;  ///< Null when there is no such tile.
    bool isTileHashEmpty() const { return m_tiles.empty(); }
    int getTileHashCount() const { return static_cast<int>(m_tiles.size()); }
    void setTileSet(const std::vector<engine::Ref<QVTileSetObject>>& tiles);  ///< Replaces the old tiles.

    QVImageMapObject* getImageObject(int id) const;
    const char* getImageName(int id) const;  ///< Null without such a picture.
    void setMapImageObject(const std::vector<engine::Ref<QVImageMapObject>>& images);
    void printImageHash() const;

    const QVPixelLayer::ObjectList& getNPCObjectList() const { return m_npcs; }
    void setNPCObjectList(QVPixelLayer::ObjectList npcs) { m_npcs = std::move(npcs); }

    uint8_t getMusicID() const { return musicID; }

    int mapID = 0;
    std::string name;
    int tileWidth = 0;  ///< World pixels, like the next ones.
    int tileHeight = 0;
    int gridRows = 0;
    int gridColumns = 0;
    int pixelWidth = 0;
    int pixelHeight = 0;
    uint8_t battleBackground = 1;
    uint8_t musicID = 1;

private:
    std::map<int, engine::Ref<QVImageMapObject>> m_images;
    std::vector<engine::Ref<QVTileSetObject>> m_tiles;  // by index
    std::vector<engine::Ref<QVLayer>> m_layers;
    QVPixelLayer::ObjectList m_npcs;
};
