/*
 * Reads the packed world back through the game's own classes, to show that what the packer writes
 * is what the game can load. The fixture switches the shared resource reader to the big files of
 * the packed world. One test then looks up the picture of every ground cell on three maps, the
 * other takes places from the packed database and checks them against the maps.
 */
#include "tests/PackedWorld.h"

#include <gtest/gtest.h>
#include <sqlite3.h>

#include "engine/map/QVBlockLayer.h"
#include "engine/map/QVMapImageCache.h"
#include "engine/map/QVMapReader.h"
#include "engine/map/QVTileSetObject.h"
#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVConfigManager.h"
#include "platform/engine/testing/TestDriver.h"

namespace {

/// The game's own readers meet the files that the packer has written.
class PackedWorldTest : public testing::Test {
protected:
    PackedWorldTest() {
        engine::TestDriver::start();
        QVConfigManager::instance()->setInverseContentScale(1);
        QVResourceReader::instance()->ToBigFileMode(packedWorld() / "res");
    }
    // The cache and the reader are shared by the whole process, so they are put back for the tests
    // that follow.
    ~PackedWorldTest() override {
        QVMapImageCache::instance()->clearImageHash();
        QVResourceReader::instance()->ToPlainFileMode();
    }
};

}  // namespace

TEST_F(PackedWorldTest, HasGroundEverywhere) {
    for (const int id : {1001, 1006, 1009}) {
        SCOPED_TRACE(id);
        QVMapReader reader;
        ASSERT_TRUE(reader.read("map/map/" + std::to_string(id) + ".m"));
        const QVGameMap& map = *reader.getGameMap();
        for (int y = 0; y < map.gridRows; y++)
            for (int x = 0; x < map.gridColumns; x++) {
                const QVTileSetObject* tile = map.getTileSetObject(map.getTileData()->getData(y, x));
                ASSERT_TRUE(tile && tile->image) << x << ", " << y;
                // The tile holds its place in pixels, while getTile wants column and row: with
                // tiles 32 wide, x = 64 is column 2.
                const int column = tile->x / map.tileWidth, row = tile->y / map.tileHeight;
                ASSERT_TRUE(tile->image->getTile(column, row, map.tileWidth, map.tileHeight).texture())
                    << x << ", " << y;
            }
    }
}

TEST_F(PackedWorldTest, LetsThoseWhoFallInADungeonWakeUpOnFreeGround) {
    sqlite3* database = nullptr;
    ASSERT_EQ(sqlite3_open((packedWorld() / "res/table.db").c_str(), &database), SQLITE_OK);
    // SQLite takes a plain function pointer, so this lambda can't capture anything. It returns a
    // value, which rules out the ASSERT macros, and anything but 0 would end the query early.
    const auto checkRow = [](void*, int, char** row, char**) {
        QVMapReader reader;
        EXPECT_TRUE(reader.read(std::string("map/map/") + row[1] + ".m")) << "dungeon " << row[0];
        EXPECT_FALSE(reader.getGameMap()->getBlockLayer()->isBlock(std::stoi(row[2]), std::stoi(row[3])))
            << "dungeon " << row[0];
        return 0;
    };
    const char* sql = "SELECT id, rebornMap, rebornGx, rebornGy FROM tbl_dungeon";
    EXPECT_EQ(sqlite3_exec(database, sql, checkRow, nullptr, nullptr), SQLITE_OK);
    sqlite3_close(database);
}
