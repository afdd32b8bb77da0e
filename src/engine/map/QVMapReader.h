#pragma once

#include <string>

#include "engine/map/QVGameMap.h"

class QVDataBlock;

/// Reads the binary file of a map. When a damaged file has no data for them, cells are blocked or empty, and
/// objects are left out.
class QVMapReader {
public:
    static std::string readMapName(const std::string& path);  ///< "" when the file can't be read.

    /// The layer that gets the NPCs of the file, and later everybody who walks. Set it before reading.
    /// Without it, the map gets a plain layer.
    void setUserPlayerLayer(QVPlayerLayer* layer) { m_playerLayer = layer; }
    QVPlayerLayer* getUserPlayerLayer();

    bool read(const std::string& path);  ///< False leaves the map as it was.
    QVGameMap* getGameMap() { return &m_map; }

private:
    void readMapProperty(QVDataBlock& section);
    void readImageFileList(QVDataBlock& section);
    void readTileSetList(QVDataBlock& section);
    void readLayers(QVDataBlock& section);
    void readNPCList(QVDataBlock& section);

    engine::Ref<QVLayer> readLayer(QVDataBlock& in);
    void readMapObjectList(QVDataBlock& in, QVPixelLayer& layer);
    engine::Ref<QVGameMapObject> readMapObject(QVDataBlock& in);
    engine::Ref<QVGameMapObject> readImageMapObject(QVDataBlock& in);
    engine::Ref<QVGameMapObject> readNPCMapObject(QVDataBlock& in);

    QVGameMap m_map;
    engine::Ref<QVPlayerLayer> m_playerLayer;
};
