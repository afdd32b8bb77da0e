/*
 * Turns a map into the bytes of a map file with five sections: properties, pictures, tile sets,
 * layers and NPCs. The first time a ground or a thing needs a picture, pictureOf reads its size
 * and gives it a number, by which the other sections refer to it. So the tile sets and layers are
 * built first and the list of pictures after them, though it comes earlier in the file. A map with
 * too many tiles or pictures for these numbers ends in an exception.
 */
#include "tools/pack/MapFile.h"

#include <algorithm>
#include <stdexcept>

#include "tools/pack/ByteWriter.h"
#include "tools/pack/GroundTiles.h"
#include "tools/pack/Source.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

enum LayerType { BlockLayer = 1, TileLayer = 2, PixelLayer = 3, PlayerLayer = 4 };
constexpr int imageObject = 2;

struct Picture {
    std::string file;
    int width;
    int height;
};

Picture readPicture(const fs::path& folder, const std::string& name) {
    const std::string file = name + ".png";
    const std::string bytes = readFile(folder / file);
    constexpr size_t widthAt = 16, heightAt = 20;  // in the header of every PNG file
    const auto number = [&](size_t at) {
        int value = 0;
        // The highest byte comes first: 0, 0, 1, 64 gives 256 + 64 = 320. Without the cast, a byte
        // above 127 could count as negative and spoil the higher bits.
        for (size_t i = at; i < at + 4; i++) value = value << 8 | static_cast<unsigned char>(bytes[i]);
        return value;
    };
    // Must come before the calls of number, which read up to byte 23.
    if (bytes.size() < heightAt + 4 || !bytes.starts_with("\x89PNG"))
        throw std::runtime_error((folder / file).string() + ": this is no PNG file");
    return {file, number(widthAt), number(heightAt)};
}

class MapWriter {
public:
    MapWriter(const Map& map, const fs::path& pictures) : m_map(map), m_folder(pictures) {}

    std::string write() {
        // The pictures come before the layers, but only these know which ones there are.
        const ByteWriter tileSets = writeTileSets();
        // Must come after the tile sets, because tileAt looks up there where the tiles of a ground
        // begin.
        const ByteWriter layers = writeLayers();

        ByteWriter file;
        file.section(writeProperties());
        file.section(writePictures());
        file.section(tileSets);
        file.section(layers);
        file.section(writeNpcs());
        return file.bytes();
    }

private:
    ByteWriter writeProperties() const {
        ByteWriter out;
        out.integer(m_map.id);
        out.text(m_map.name);
        out.byte(tileSize);
        out.byte(tileSize);
        out.byte(m_map.columns);
        out.byte(m_map.rows);
        out.integer(0);
        out.byte(m_map.battleBackground);
        out.byte(m_map.music);
        for (int i = 0; i < 3; i++)
            out.byte(0);  // with fewer bytes behind it, the game passes over the music
        return out;
    }

    ByteWriter writePictures() const {
        ByteWriter out;
        out.byte(static_cast<int>(m_pictures.size()));
        for (const Picture& picture : m_pictures) {
            out.text(picture.file);
            out.text("");
        }
        return out;
    }

    /// A set for each ground. The tiles are numbered through all of them.
    ByteWriter writeTileSets() {
        ByteWriter out;
        out.byte(static_cast<int>(m_map.grounds.size()));
        int tiles = 0;
        for (const Map::Ground& ground : m_map.grounds) {
            // This may add to m_pictures and so move its elements, which is why the reference
            // below is taken only afterwards.
            const int id = pictureOf(ground.picture);
            const Picture& picture = m_pictures[static_cast<size_t>(id)];
            // Division rounds down, so a picture with a side under 32 pixels has 0 tiles there and
            // is refused. When the first ground has 64 x 64 pixels, its tiles are 0 to 3, and the
            // next ground starts at 4.
            const TileSet set{tiles, picture.width / tileSize, picture.height / tileSize};
            if (set.columns == 0 || set.rows == 0 ||
                (ground.isEdged && (set.columns != edgedColumns || set.rows != edgedRows)))
                throw std::runtime_error((m_folder / picture.file).string() +
                                         ": has the wrong size for a ground");
            m_tileSets.push_back(set);
            tiles += set.columns * set.rows;
            out.byte(id);
            out.byte(set.rows);
            out.byte(set.columns);
            out.byte(0);  // neither turned nor mirrored
        }
        // The tile layer has one byte for each cell, enough for the numbers 0 to 255.
        if (tiles > 256)
            throw std::runtime_error("map " + std::to_string(m_map.id) +
                                     " has more than 256 tiles of ground");
        return out;
    }

    ByteWriter writeLayers() {
        ByteWriter out;
        // The number of layers, which must match the calls below. What lies comes before the layer
        // of the players, and what hangs after it.
        out.byte(5);
        writeBlockLayer(out);
        writeTileLayer(out);
        writeThings(out, PixelLayer, Thing::Lies);
        writeThings(out, PlayerLayer, Thing::Stands);
        writeThings(out, PixelLayer, Thing::Hangs);
        return out;
    }

    void writeBlockLayer(ByteWriter& out) const {
        out.byte(BlockLayer);
        out.byte(tileSize);
        out.byte(tileSize);
        out.byte(m_map.columns);
        out.byte(m_map.rows);
        // One bit for each cell, the lowest first, with no gap between rows: cell 10 is the bit of
        // value 4 in byte 1. There is one byte more than the full ones, so 16 cells take 3.
        std::string bits(m_map.isBlocked.size() / 8 + 1, '\0');
        for (size_t cell = 0; cell < m_map.isBlocked.size(); cell++)
            if (m_map.isBlocked[cell]) bits[cell / 8] = static_cast<char>(bits[cell / 8] | 1 << cell % 8);
        out.raw(bits);
    }

    void writeTileLayer(ByteWriter& out) const {
        out.byte(TileLayer);
        out.byte(0);
        out.byte(0);
        out.byte(m_map.columns);
        out.byte(m_map.rows);
        for (int y = 0; y < m_map.rows; y++)
            for (int x = 0; x < m_map.columns; x++) out.byte(tileAt({x, y}));
    }

    int tileAt(Cell cell) const {
        const size_t ground = static_cast<size_t>(m_map.groundOf[m_map.indexOf(cell)]);
        const TileSet& set = m_tileSets[ground];
        // The picture repeats from the corner of the map, so separate patches of a ground match.
        // With first = 4 and 3 columns x 2 rows, the cell 4,3 gets 4 + 1 * 3 + 1 = 8.
        if (!m_map.grounds[ground].isEdged)
            return set.first + cell.y % set.rows * set.columns + cell.x % set.columns;

        // edgedTiles has only values without needless corners, so these must go before the search.
        // North and north-east alone are 3 and become 1, which is tile 1 of the set; together with
        // east they stay 7, which is tile 4.
        const uint8_t sides = visibleSides(sidesWithSameGround(cell));
        const auto tile = std::find(edgedTiles.begin(), edgedTiles.end(), sides);
        // 255 is in the table twice, and the search stops at the first. On every other cell, as on
        // a chessboard, 1 is added to get the second.
        const bool takesLast = sides == 255 && (cell.x + cell.y) % 2 == 1;
        return set.first + static_cast<int>(tile - edgedTiles.begin()) + (takesLast ? 1 : 0);
    }

    /// Beyond the end of the map every ground goes on.
    uint8_t sidesWithSameGround(Cell cell) const {
        // In the order of the bits in GroundSide, clockwise from north, with y growing downwards:
        // step 2 goes east and sets 1 << 2 = 4.
        constexpr Cell steps[] = {{0, -1}, {1, -1}, {1, 0}, {1, 1}, {0, 1}, {-1, 1}, {-1, 0}, {-1, -1}};
        uint8_t sides = 0;
        for (int i = 0; i < 8; i++) {
            const Cell next{cell.x + steps[i].x, cell.y + steps[i].y};
            // Outside the map, indexOf would give another cell: x = -1 is the end of the row
            // above. So contains comes first.
            if (!m_map.contains(next) ||
                m_map.groundOf[m_map.indexOf(next)] == m_map.groundOf[m_map.indexOf(cell)])
                sides = static_cast<uint8_t>(sides | 1 << i);
        }
        return sides;
    }

    // The count stands before the objects but is known only after the loop, so these are collected
    // in a writer of their own.
    void writeThings(ByteWriter& out, LayerType layer, Thing::Place place) {
        int count = 0;
        ByteWriter objects;
        for (const auto& [thing, cell] : m_map.things) {
            if (thing.place != place) continue;
            const int id = pictureOf(thing.name);
            const Picture& picture = m_pictures[static_cast<size_t>(id)];
            const int width = thing.columns * tileSize;
            const int height = thing.rows * tileSize;
            // What stands rises from its cells; everything else lies in their middle.
            const int rise = (height - picture.height) / (place == Thing::Stands ? 1 : 2);
            objects.byte(imageObject);
            // A picture larger than its cells gets a negative offset. For a standing 1 x 1 thing
            // at cell 3,5 with a picture of 48 x 80, x is 96 - 8 = 88 and y is 160 - 48 = 112, so
            // it ends at 192, the lower edge of its cell.
            objects.shortInt(cell.x * tileSize + (width - picture.width) / 2);
            objects.shortInt(cell.y * tileSize + rise);
            objects.shortInt(picture.width);
            objects.shortInt(picture.height);
            objects.byte(id);
            objects.byte(0);  // neither turned nor mirrored
            count++;
        }
        out.byte(layer);
        out.shortInt(count);
        out.raw(objects.bytes());
    }

    ByteWriter writeNpcs() const {
        ByteWriter out;
        out.byte(static_cast<int>(m_map.npcs.size()));
        for (const Map::PlacedNpc& npc : m_map.npcs) {
            out.integer(npc.id);
            out.byte(npc.cell.x);
            out.byte(npc.cell.y);
            out.byte(0);
        }
        return out;
    }

    // A ground and a thing of the same name share one picture and one number.
    int pictureOf(const std::string& name) {
        const auto isNamed = [&](const Picture& picture) { return picture.file == name + ".png"; };
        const auto found = std::find_if(m_pictures.begin(), m_pictures.end(), isNamed);
        // Must be worked out before push_back, which makes found invalid. For a new picture it is
        // the length of the list so far, and so the place that it gets.
        const int id = static_cast<int>(found - m_pictures.begin());
        if (found == m_pictures.end()) m_pictures.push_back(readPicture(m_folder, name));
        if (id > 127)
            throw std::runtime_error("map " + std::to_string(m_map.id) + " has more than 128 pictures");
        return id;
    }

    struct TileSet {
        int first;
        int columns;
        int rows;
    };

    const Map& m_map;
    const fs::path m_folder;
    std::vector<Picture> m_pictures;  // by the numbers that the file gives them
    std::vector<TileSet> m_tileSets;  // by ground
};

}  // namespace

std::string writeMap(const Map& map, const fs::path& pictures) {
    return MapWriter(map, pictures).write();
}

}  // namespace pack
