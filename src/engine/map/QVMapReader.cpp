/*
 * Reads a map file into a QVGameMap, section by section: properties, pictures, tile sets, layers,
 * NPCs. A section carries its own length, so a reader that leaves bytes over doesn't disturb the
 * next one. Later sections need earlier ones: tile sets and NPCs use the tile size from the
 * properties, and image objects are copied from the picture list. The player layer is shared by
 * the layers and the NPC section.
 */
#include "engine/map/QVMapReader.h"

#include <algorithm>

#include "engine/map/QVMapImageCache.h"
#include "engine/map/QVNPCMapObject.h"
#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVConfigManager.h"
#include "engine/util/QVDataBlock.h"
#include "platform/engine/base/Log.h"

using engine::adopt;
using engine::Ref;

namespace {

/// The next part of the file: a length and as many bytes, or fewer when the file ends before.
QVDataBlock nextSection(QVDataBlock& file) {
    // The claimed length isn't relied on: with 120 bytes left, 500 becomes 120, and a negative
    // length becomes 0.
    const int32_t claimed = file.readInt();
    const int32_t length = std::clamp(claimed, 0, file.available());
    const uint8_t* bytes = file.cursor();
    file.shiftData(length);
    return {bytes, static_cast<uint32_t>(length)};
}

/// The battle's background and the music lie at the end of the properties. Some files have them as two bytes
/// with padding behind, others as two numbers of four bytes. Older files don't have them.
void readOptionalProperties(QVDataBlock& in, QVGameMap& map) {
    const uint8_t* rest = in.cursor();
    const auto isByteInNumber = [&](int at) {
        return rest[at] == 0 && rest[at + 1] == 0 && rest[at + 2] == 0;
    };
    // The length is tested first, so the eight bytes peeked at are there. The bytes 0 0 0 5 0 0 0
    // 9 give background 5 and music 9, as the highest byte of a number comes first.
    if (in.available() == 8 && isByteInNumber(0) && isByteInNumber(4)) {
        map.battleBackground = rest[3];
        map.musicID = rest[7];
        return;
    }
    constexpr int32_t kPadded = 4;
    // The rest is measured again for the music: with five bytes left both are read, with four just
    // the background, and with fewer both are 1.
    map.battleBackground = in.available() >= kPadded ? in.readByte() : 1;
    map.musicID = in.available() >= kPadded ? in.readByte() : 1;
}

Ref<QVLayer> readBlockLayer(QVDataBlock& in) {
    auto layer = adopt(new QVBlockLayer);
    const float scale = QVConfigManager::instance()->getInverseContentScale();
    const int tileWidth = static_cast<int>(in.readByte() * scale);
    const int tileHeight = static_cast<int>(in.readByte() * scale);
    layer->setTileSize(tileWidth, tileHeight);
    const int width = in.readByte();
    const int height = in.readByte();
    layer->setGridSize(width, height);
    layer->setData(in.readByteArray(std::min(QVBlockLayer::calcDataLength(width, height), in.available())));
    return layer;
}

Ref<QVLayer> readTileLayer(QVDataBlock& in) {
    in.readShort();  // two bytes that nothing needs
    const int columns = in.readByte();
    const int rows = in.readByte();
    QVByteArray2D tiles;
    tiles.setSize(columns, rows);
    for (int y = 0; y < rows; ++y) {
        for (int x = 0; x < columns; ++x) tiles.setData(x, y, in.readByte());
    }
    auto layer = adopt(new QVTileLayer);
    layer->setData(std::move(tiles));
    return layer;
}

constexpr size_t kMostTiles = 256;  // a cell names its tile by one byte

/// The tiles of a picture, row by row. A tile outside the picture is empty, but still has a number.
void createTileSet(std::vector<Ref<QVTileSetObject>>& tiles, int imageID, int rows, int columns, int8_t code,
                   const QVGameMap& map) {
    // Rows and columns come from signed bytes; zero or a negative number adds no tiles. The limit
    // is checked for each tile, so a full set may stop within a row, at index 255.
    for (int row = 0; row < rows; ++row) {
        for (int column = 0; column < columns && tiles.size() < kMostTiles; ++column) {
            auto tile = adopt(new QVTileSetObject);
            // Numbers run on across pictures: after a first one of 2 rows and 3 columns, the next
            // begins at 6.
            tile->index = static_cast<int>(tiles.size());
            tile->imageID = imageID;
            tile->x = column * map.tileWidth;
            tile->y = row * map.tileHeight;
            tile->code = code;
            // Null when the file was missing. The tile is still added, so later ones keep their
            // numbers.
            tile->image = QVMapImageCache::instance()->getImage(imageID);
            tiles.push_back(std::move(tile));
        }
    }
}

}  // namespace

std::string QVMapReader::readMapName(const std::string& path) {
    const auto file = QVResourceReader::instance()->readBlock(path);
    if (!file) return "";
    QVDataBlock properties = nextSection(*file);
    properties.readInt();  // the map's id
    return properties.readUTF8wL();
}

QVPlayerLayer* QVMapReader::getUserPlayerLayer() {
    if (!m_playerLayer) m_playerLayer = adopt(new QVPlayerLayer);
    return m_playerLayer;
}

bool QVMapReader::read(const std::string& path) {
    const auto file = QVResourceReader::instance()->readBlock(path);
    if (!file) {
        engine::log("[Error]QVMapReader::read, Failed to read map:%s", path.c_str());
        return false;
    }
    // Waits until the file is there, so a failed read leaves the pictures of the current map in
    // place. It must come before `readImageFileList`, because `addImage` would keep a leftover
    // picture under the same number.
    QVMapImageCache::instance()->clearImageHash();

    QVDataBlock properties = nextSection(*file);
    readMapProperty(properties);
    QVDataBlock images = nextSection(*file);
    readImageFileList(images);
    QVDataBlock tileSets = nextSection(*file);
    readTileSetList(tileSets);
    QVDataBlock layers = nextSection(*file);
    readLayers(layers);
    QVDataBlock npcs = nextSection(*file);
    readNPCList(npcs);
    return true;
}

void QVMapReader::readMapProperty(QVDataBlock& in) {
    m_map.mapID = in.readInt();
    m_map.name = in.readUTF8wL();
    m_map.tileWidth = in.readByte();
    m_map.tileHeight = in.readByte();
    const int columns = in.readByte();
    const int rows = in.readByte();
    // The file gives columns first, `setGridSize` takes rows first.
    m_map.setGridSize(rows, columns);
    in.readInt();  // nothing needs it
    readOptionalProperties(in, m_map);
}

void QVMapReader::readImageFileList(QVDataBlock& in) {
    std::vector<Ref<QVImageMapObject>> images;
    const int count = in.readByte();
    for (int id = 0; id < count && in.canReadNext(); ++id) {
        const std::string fileName = in.readUTF8wL();
        const std::string comment = in.readUTF8wL();
        images.push_back(adopt(new QVImageMapObject(id, fileName, comment)));
        // The id is the position in the list, and tile sets and image objects refer to it. A
        // missing file is still counted, so the numbers behind it don't shift.
        QVMapImageCache::instance()->addImage(id, fileName);
    }
    m_map.setMapImageObject(images);
}

void QVMapReader::readTileSetList(QVDataBlock& in) {
    std::vector<Ref<QVTileSetObject>> tiles;
    for (int left = in.readByte(); left > 0 && in.canReadNext() && tiles.size() < kMostTiles; --left) {
        const int imageID = in.readByte();
        // These are read in statements of their own, because C++ doesn't fix the order in which
        // arguments are evaluated.
        const int rows = in.readSignedByte();
        const int columns = in.readSignedByte();
        createTileSet(tiles, imageID, rows, columns, in.readSignedByte(), m_map);
    }
    m_map.setTileSet(tiles);
}

void QVMapReader::readLayers(QVDataBlock& in) {
    std::vector<Ref<QVLayer>> layers;
    for (int left = in.readByte(); left > 0; --left) {
        if (Ref<QVLayer> layer = readLayer(in)) layers.push_back(std::move(layer));
    }
    m_map.setLayerList(std::move(layers));
}

void QVMapReader::readNPCList(QVDataBlock& in) {
    QVPixelLayer::ObjectList npcs;
    for (int left = in.readByte(); left > 0 && in.canReadNext(); --left) npcs.push_back(readNPCMapObject(in));
    // The list is moved away in the next statement, so the player layer gets it first. Without a
    // player layer, set beforehand or found among the layers, the NPCs go to the map alone.
    if (m_playerLayer) m_playerLayer->addObjectList(npcs);
    m_map.setNPCObjectList(std::move(npcs));
}

Ref<QVLayer> QVMapReader::readLayer(QVDataBlock& in) {
    switch (in.readByte()) {
        case QVLayer::Block:
            return readBlockLayer(in);
        case QVLayer::Tile:
            return readTileLayer(in);
        case QVLayer::Pixel: {
            auto layer = adopt(new QVPixelLayer);
            readMapObjectList(in, *layer);
            return layer;
        }
        case QVLayer::Player:
            // The shared layer is filled, not a new one, so that the NPCs read later land in the
            // same layer.
            readMapObjectList(in, *getUserPlayerLayer());
            return m_playerLayer;
        default:
            return nullptr;
    }
}

void QVMapReader::readMapObjectList(QVDataBlock& in, QVPixelLayer& layer) {
    QVPixelLayer::ObjectList objects;
    for (int left = in.readShort(); left > 0 && in.canReadNext(); --left) {
        if (Ref<QVGameMapObject> object = readMapObject(in)) objects.push_back(std::move(object));
    }
    layer.addObjectList(objects);
}

Ref<QVGameMapObject> QVMapReader::readMapObject(QVDataBlock& in) {
    Ref<QVGameMapObject> object;
    switch (in.readByte()) {
        case QVGameMapObject::Image:
            object = readImageMapObject(in);
            break;
        case QVGameMapObject::NPC:
            object = readNPCMapObject(in);
            break;
        default:
            break;
    }
    if (object) object->setup(&m_map);
    return object;
}

Ref<QVGameMapObject> QVMapReader::readImageMapObject(QVDataBlock& in) {
    const int x = in.readShort();
    const int y = in.readShort();
    const int width = in.readShort();
    const int height = in.readShort();
    const QVImageMapObject* original = m_map.getImageObject(in.readByte());
    const int8_t code = in.readSignedByte();
    // Checked after the whole record is read, so that dropping this object leaves the next one
    // starting at the right byte.
    if (!original) {
        engine::log("GameMapReader::readImageMapObject: srcObject is null");
        return nullptr;
    }
    auto object = adopt(new QVImageMapObject);
    // The copy overwrites the bounding box, so it precedes `setXY` and `setSize`; it also brings
    // the image number that `calculateScale` looks up.
    object->copyFrom(*original);
    object->setCode(code);
    object->setXY(x, y);
    object->setSize(width, height);
    object->calculateScale();
    return object;
}

Ref<QVGameMapObject> QVMapReader::readNPCMapObject(QVDataBlock& in) {
    const int npcID = in.readInt();
    const int gridX = in.readByte();
    const int gridY = in.readByte();
    in.readByte();  // nothing needs it
    auto npc = adopt(new QVNPCMapObject(npcID, gridX, gridY));
    // The file names a cell, not pixels: cell 3, 2 with tiles of 16 by 16 has its corner at 48, 32
    // and its reference point at 56, 32.
    npc->setupPosition(m_map.tileWidth, m_map.tileHeight);
    return npc;
}
