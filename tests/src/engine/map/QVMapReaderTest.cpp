/*
 * Reads maps put together byte by byte, from a whole file to cut and altered ones, and checks what
 * comes out. MapFile holds a valid default for each section; a test replaces what it needs, and
 * bytes() strings the sections together in the file's order. The fixture's read() writes them over
 * map.m in a temporary package root, which also holds ground.png, and hands the name to the
 * reader. One reader can serve several reads, so a test fetches getGameMap() again after each.
 */
#include "engine/map/QVMapReader.h"

#include <gtest/gtest.h>

#include "engine/map/QVMapImageCache.h"
#include "engine/map/QVNPCMapObject.h"
#include "engine/util/QVConfigManager.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/support/TemporaryFolder.h"
#include "tests/support/WireBytes.h"

namespace {

/// A map of 10 x 7 cells with one picture of 64 x 32, which stands once on the map as well. Each section can
/// be put in another's place.
struct MapFile {
    // The first two bytes are the battle background and the music.
    WireBytes tail = WireBytes().i8(3).i8(5).zeros(3);
    WireBytes properties() const {
        return WireBytes().i32(1001).text("Oak").i8(32).i8(32).i8(10).i8(7).i32(0).add(tail);
    }
    WireBytes images = WireBytes().i8(1).text("ground.png").text("");
    // One set of 2 x 3 tiles and one of 1 x 2, each closed by its code, make 6 + 2 = 8 tiles.
    WireBytes tileSets = WireBytes().i8(2).i8(0).i8(2).i8(3).i8(0).i8(0).i8(1).i8(2).i8(2);
    // One bit for each cell, the lowest first, so 0b10 blocks (1, 0). The 70 cells take 9 bytes.
    WireBytes blocks = WireBytes().i8(1).i8(32).i8(32).i8(10).i8(7).i8(0b10).zeros(8);
    WireBytes tiles = WireBytes().i8(2).i16(0).i8(3).i8(2).i8(0).i8(1).i8(2).i8(255).i8(7).i8(4);
    WireBytes pictures = WireBytes().i8(3).i16(2).add(picture(0)).add(picture(200));
    WireBytes players = WireBytes().i8(4).i16(0);
    WireBytes npcs = WireBytes().i8(1).i32(3001).i8(4).i8(5).i8(0);

    // Lies at (100, 50) and is 128 x 64. Its reference point is the middle of the lower edge: (100
    // + 64, 50 + 64).
    static WireBytes picture(int image) {
        return WireBytes().i8(2).i16(100).i16(50).i16(128).i16(64).i8(image).i8(2);
    }

    std::string bytes() const {
        // The fourth object opens with 4, the number of its layers.
        return WireBytes()
            .object(properties())
            .object(images)
            .object(tileSets)
            .object(WireBytes().i8(4).add(blocks).add(tiles).add(pictures).add(players))
            .object(npcs)
            .string();
    }
};

class QVMapReaderTest : public testing::Test {
protected:
    QVMapReaderTest() {
        engine::TestDriver::start();
        QVConfigManager::instance()->setInverseContentScale(1);
        engine::Files::setPackageRoot(folder.path());
        std::filesystem::create_directories(folder.path("map/png"));
        engine::adopt(new engine::Image(64, 32))->savePng(folder.path("map/png/ground.png"));
    }
    ~QVMapReaderTest() override {
        // The cached images came from this fixture's folder, and the next test writes its own
        // ground.png under the same name.
        QVMapImageCache::instance()->clearImageHash();
        engine::Files::setPackageRoot(".");
    }

    bool read(const std::string& bytes) {
        folder.write("map.m", bytes);
        return reader.read("map.m");
    }

    TemporaryFolder folder;
    QVMapReader reader;
};

}  // namespace

TEST_F(QVMapReaderTest, ReadsAllSections) {
    ASSERT_TRUE(read(MapFile().bytes()));
    const QVGameMap& map = *reader.getGameMap();
    EXPECT_EQ(QVMapReader::readMapName("map.m"), "Oak");
    EXPECT_EQ(map.name, "Oak");
    EXPECT_EQ(map.pixelWidth, 320);
    EXPECT_EQ(map.pixelHeight, 224);
    EXPECT_EQ(map.battleBackground, 3);
    EXPECT_EQ(map.musicID, 5);

    EXPECT_EQ(map.getTileHashCount(), 8);
    // With 3 tiles to a row, 4 = 1 * 3 + 1 lies one tile to the right and one down.
    EXPECT_EQ(map.getTileSetObject(4)->x, 32);
    EXPECT_EQ(map.getTileSetObject(4)->y, 32);
    EXPECT_EQ(map.getTileSetObject(7)->code, 2);
    EXPECT_EQ(map.getTileSetObject(255), nullptr);
    // Column 0 of row 1 is the fourth cell of a layer 3 wide. Its 255 names none of the 8 tiles
    // but stays in the data.
    EXPECT_EQ(map.getTileData()->getData(0, 1), 255);

    QVBlockLayer& blocks = *map.getBlockLayer();
    EXPECT_EQ(QVBlockLayer::calcDataLength(10, 7), 9);
    EXPECT_FALSE(blocks.isBlock(0, 0));
    EXPECT_TRUE(blocks.isBlock(1, 0));
    EXPECT_TRUE(blocks.isBlock(-1, 0) && blocks.isBlock(10, 0) && blocks.isBlock(0, 7));

    const auto& players = map.getPlayerLayer()->getObjectList();
    ASSERT_EQ(players.size(), 1u) << "the NPCs stand with the players";
    const auto& npc = static_cast<const QVNPCMapObject&>(*players[0]);
    EXPECT_EQ(npc.getNPCID(), 3001);
    EXPECT_EQ(npc.getReferencePoint(), engine::Point(4 * 32 + 16, 5 * 32));
}

TEST_F(QVMapReaderTest, LeavesOutWhatHasNoPicture) {
    MapFile file;
    file.images = WireBytes().i8(1).text("absent.png").text("");
    // A missing image doesn't fail the map: its tiles exist without an image, and the picture that
    // uses it keeps its place.
    ASSERT_TRUE(read(file.bytes()));
    const QVGameMap& map = *reader.getGameMap();
    EXPECT_EQ(map.getTileSetObject(0)->image, nullptr);
    const auto* pictures = dynamic_cast<QVPixelLayer*>(map.getLayerList()[2].get());
    ASSERT_EQ(pictures->getObjectList().size(), 1u) << "the one that names an unknown picture is left out";
    EXPECT_EQ(dynamic_cast<QVMapRenderable&>(*pictures->getObjectList()[0]).getReferencePoint(),
              engine::Point(164, 114));
}

TEST_F(QVMapReaderTest, TakesThreeFormsOfTheLastProperties) {
    MapFile file;
    // Without these bytes both values are 1; eight bytes are read as two 32-bit numbers.
    file.tail = WireBytes();
    read(file.bytes());
    EXPECT_EQ(reader.getGameMap()->battleBackground, 1);
    EXPECT_EQ(reader.getGameMap()->musicID, 1);
    file.tail = WireBytes().i32(6).i32(9);
    read(file.bytes());
    EXPECT_EQ(reader.getGameMap()->battleBackground, 6);
    EXPECT_EQ(reader.getGameMap()->musicID, 9);
}

TEST_F(QVMapReaderTest, SurvivesDamagedFiles) {
    const std::string whole = MapFile().bytes();
    // At every seventh position the file is cut off once and has its byte replaced once. The
    // results aren't compared: read() only has to come back from lengths and counts that don't
    // match the data.
    for (size_t length = 0; length < whole.size(); length += 7) {
        read(whole.substr(0, length));
        std::string wrong = whole;
        wrong[length] = static_cast<char>(0x7F);
        read(wrong);
    }
    MapFile file;
    file.tileSets = WireBytes().i8(255);
    // The sets announce 255 * 127 * 127 = 4112895 tiles.
    for (int set = 0; set < 255; ++set) file.tileSets.i8(0).i8(127).i8(127).i8(0);
    read(file.bytes());
    EXPECT_EQ(reader.getGameMap()->getTileHashCount(), 256) << "as many as a cell can name";

    file = {};
    // One byte for 70 cells covers just (0, 0) to (7, 0). With the next line the section still
    // announces 4 layers but holds one.
    file.blocks = WireBytes().i8(1).i8(32).i8(32).i8(10).i8(7).i8(0);
    file.tiles = file.pictures = file.players = WireBytes();
    read(file.bytes());
    EXPECT_FALSE(reader.getGameMap()->getBlockLayer()->isBlock(7, 0));
    EXPECT_TRUE(reader.getGameMap()->getBlockLayer()->isBlock(8, 0)) << "what isn't there can't be walked on";
    // A read that fails for want of the file leaves the earlier map in place.
    EXPECT_FALSE(reader.read("absent.m"));
    EXPECT_EQ(reader.getGameMap()->name, "Oak");
}
