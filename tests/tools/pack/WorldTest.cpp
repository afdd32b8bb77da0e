/*
 * Packs a whole world from a copy of the real sources and checks the outcome from outside. Some
 * tests spoil one source at a time and compare the message that the packer gives. Others change
 * the sources between two runs and then bring an installed copy up to date with the patch that was
 * made. The folders of a test lie together in one temporary folder, so the real sources stay as
 * they are. The paths to the real sources are relative, so the tests must run from the folder that
 * holds "resources".
 */
#include "tools/pack/World.h"

#include <gmock/gmock.h>

#include "engine/resource/QVResourcePatcher.h"
#include "engine/resource/QVVcDiffUtil.h"
#include "tests/support/TemporaryFolder.h"
#include "tests/tools/pack/PictureHeader.h"
#include "tools/pack/ResourceFolder.h"
#include "tools/pack/Source.h"

using namespace pack;
namespace fs = std::filesystem;
using testing::HasSubstr;
using testing::StartsWith;

namespace {

/// Packs a copy of the real sources, with the sizes of the real pictures.
class WorldTest : public testing::Test {
protected:
    void SetUp() override {
        fs::copy("resources", m_sources, fs::copy_options::recursive);
        // The packer needs the size of each picture but not its pixels, so a header made from the
        // list of drawings stands in for the real file.
        for (SourceLine& line : readSource("resources/drawings/maps.txt")) {
            // These lines name no picture. The others start with a name and a size such as 64x32,
            // and are read in that order.
            if (line.accept("folder")) continue;
            const std::string name = line.word("a name");
            const SourceLine::Pair size = line.pair("a size", 'x', 1, 9999);
            writeFile(m_pictures / "map/png" / name, pictureHeader(size.first, size.second));
        }
    }

    /// What the packer says; empty when it has packed.
    std::string pack() {
        // Turns an exception into its text, so that a test can compare success and failure alike
        // with a string.
        try {
            packWorld(m_sources, m_pictures, m_sounds, m_world);
            return "";
        } catch (const std::exception& error) {
            return error.what();
        }
    }

    // Must stay the first member: the paths below are built from it, and as it is destroyed last,
    // it takes all of them away with it.
    const TemporaryFolder m_temporary;
    const fs::path m_folder = m_temporary.path();
    fs::path m_sources = m_folder / "sources";
    fs::path m_pictures = m_folder / "pictures";
    // No test puts anything here, so the world is packed without recordings.
    fs::path m_sounds = m_folder / "sounds";
    fs::path m_world = m_folder / "world";
};

}  // namespace

TEST_F(WorldTest, NamesFileLineAndReasonOfABadSourceAndKeepsTheOldWorld) {
    // The untouched sources have to pack first. Otherwise the failures below would prove nothing,
    // and there would be no old world to keep.
    ASSERT_EQ(pack(), "");
    const auto before = digestsOf(m_world);

    const std::string map =
        "map 9 M\narea 1 A\nmusic 1\nground . grass\nground # rock blocked\nentry @ on .\n";
    const struct {
        const char* file;
        std::string text;
        const char* place;
        const char* reason;
    } cases[] = {
        {"game.cfg", "# energy\n\nMAX_ENERGY = 90\n", ":3: ", "KEY=VALUE"},
        {"sounds/effects.csv", "effect,sound\n5,100\n6;100\n", ":3: ", "a row"},
        {"tables/zz.sql", "CREATE TABLE a(id);\nINSERT INTO\n  b VALUES(1);\n", ":2: ", "no such table: b"},
        {"tables/zz.sql",
         "CREATE TABLE a(id UNIQUE);\n\nINSERT INTO a VALUES(2);\n\nINSERT INTO a VALUES(2);\n",
         ":5: ", "UNIQUE"},
        {"game/gui/zz.paneli", "<layout>\n <Layer>\n</layout>\n", ":2: ", "MISMATCHED"},
        {"npcs/zz.txt", "npc 9 N\n  look 1\n  story\n    sing loudly\n", ":4: ", "'sing' is nothing"},
        {"npcs/zz.txt", "npc 9 N\n  look 1\n  story\n    end\n      say ...\n", ":5: ", "below 'end'"},
        {"npcs/zz.txt", "npc 9 N\n  look 1\n  story\n    mission 9999\n", ":4: ", "there is no mission 9999"},
        {"npcs/zz.txt", "npc 9 N\n  look 1\n  story\n    travel to 1001 at 0,30\n",
         ":4: ", "nobody can stand"},
        {"npcs/zz.txt", "npc 9 N\n  look 1\n  story\n    shop 4\n", ":4: ", "there is no shop 4"},
        {"npcs/zz.txt", "npc 9 N\n  look 1\n  story\n    mission 1\n    fight 1\n",
         ":5: ", "gone after the fight"},
        {"shops.txt", "shop 9 S\n  sells 7 for 5 silver\n", ":2: ", "there is no item 7"},
        {"shops.txt", "shop 9 S\n  sells 4001 for 5 gold\n", ":2: ", "'of' is expected"},
        {"shops.txt", "shop 9 S\n  sells 4001 for 5 silver\n  sells 4001 for 6 silver\n",
         ":3: ", "the item already"},
        {"npcs/zz.txt", "npc 101 N\n  look 1\n", ":1: ", "npc 101 is there already"},
        {"missions/zz.txt", "mission 99 M\n  story S\n  exp lots\n", ":3: ", "not 'lots'"},
        {"missions/zz.txt", "mission 99 M\n  story S\n  starts at 103 on 1001\n",
         ":3: ", "no line 'mission 99' in the story of npc 103"},
        {"missions/zz.txt", "mission 99 M\n  story S\n  starts at 1 on 1\n  ends at 1 on 1\n",
         ":1: ", "nothing to do"},
        {"npcs/zz.txt", "npc 9 N\n  look 1\n  story\n    fight 9999\n", ":4: ", "there is no group 9999"},
        {"monsters.txt", "monster 9 M\n  level 2\n", ":1: ", "no figure"},
        {"monsters.txt", "monster 9 M\n  says 一二三四五六七八\n", ":2: ", "seven characters"},
        {"monsters.txt", "monster 9 M\n  figure 10101\n    level 2\n", ":3: ", "below this line"},
        {"groups.txt", "group 9\n  monster 999 at 3\n", ":2: ", "there is no monster 999"},
        {"groups.txt", "group 9\n  monster 1 at 3\n  monster 2 at 3\n", ":3: ", "stands there already"},
        {"groups.txt", "group 9\n  monster 1 at 3\n  next wave\n", ":1: ", "has nobody"},
        {"samples.txt", "f\n A\n  x byte 300\n", ":3: ", "a byte"},
        {"samples.txt", "f\n A\n  x record B\n", ":3: ", "no sample 'B'"},
        {"samples.txt", "f\n MapA\n  x byte 1\n A\n  x byte 1\n", ":4: ", "ends like this"},
        {"maps/zz.txt", "map 21000 M\n", ":1: ", "the way out"},
        {"maps/zz.txt", map + "|@..|\n|....|\n", ":8: ", "4 cells"},
        {"maps/zz.txt", map + "|@.x|\n", ":7: ", "'x'"},
        {"maps/zz.txt", "map 9 M\nthing T oak on T\n|T|\n", ":2: ", "there is no thing 'oak'"},
        {"maps/zz.txt", "map 9 M\nthing T maple on T\n|T|\n", ":2: ", "nothing says yet"},
        {"maps/zz.txt", map + "npc 1 101 on .\n|@#1|\n", ":8: ", "no way leads"},
        {"maps/zz.txt", map + "npc 1 101 on . nobody behind\n|@.|\n|#1|\n", ":9: ", "no way leads"},
        {"maps/zz.txt", map + "npc 1 101 on .\nnpc 2 261 on .\n|@......2.1|\n", ":9: ", "come near NPC 101"},
        {"maps/zz.txt", map + "npc 2 261 on .\n|@.2.......|\n", ":8: ", "come near the entry"},
        {"maps/zz.txt", map + "npc 1 262 on .\nnpc 2 261 on .\n|@......2.....1|\n",
         ":9: ", "come near NPC 262"},
        {"maps/zz.txt", map + "thing H cottage on .\n|@HHHH|\n", ":8: ", "5 x 2"},
    };
    for (const auto& bad : cases) {
        SCOPED_TRACE(bad.text);
        // A case either adds a file or replaces a real one. This has to be known before writing,
        // as it decides how the sources are mended afterwards.
        const bool isNew = !fs::exists(m_sources / bad.file);
        const std::string good = isNew ? "" : readFile(m_sources / bad.file);
        writeFile(m_sources / bad.file, bad.text);
        EXPECT_THAT(pack(),
                    AllOf(StartsWith((m_sources / bad.file).string() + bad.place), HasSubstr(bad.reason)));
        // A failed run must leave the files of the last good one alone, so the digests are
        // compared after each case.
        EXPECT_TRUE(digestsOf(m_world) == before) << "the old world has changed";
        if (isNew)
            fs::remove(m_sources / bad.file);
        else
            writeFile(m_sources / bad.file, good);
    }
}

TEST_F(WorldTest, LeadsNobodyWhereNobodyCanStand) {
    // The update can only hit rows that are there already, so it has to run after the script that
    // fills the table.
    writeFile(m_sources / "tables/zz.sql", "UPDATE tbl_dungeon_level SET gx = 0 WHERE mapId = 10102;");
    // The message starts with the name of the table instead of a source file, since the value is
    // wrong in the data that the scripts have produced together.
    EXPECT_EQ(pack(), "tbl_dungeon_level:6: nobody can stand there on map 10102");
}

TEST_F(WorldTest, KeepsEntrancesOutOfTheColumnsAndRowsOfOtherMaps) {
    const fs::path file = m_sources / "tables/dungeons.sql";
    const std::string good = readFile(file);
    // Map, column and row of the entrance that the cases move about. The text must occur in the
    // file as it stands here, or replace throws std::out_of_range.
    const std::string mine = "1009, 8, 23";
    // One shared coordinate is enough to be refused, even though the maps differ. 10,23 has column
    // 10 in common with 10,22, and 9,22 has row 22. In the same way 20,23 and 9,25 clash with
    // 20,25.
    const struct {
        std::string place;
        const char* reason;
    } cases[] = {
        {"1009, 10, 23", "10,22 on map 1006"},  // the entrance of the cave
        {"1009, 9, 22", "10,22 on map 1006"},
        {"1009, 20, 23", "20,25 on map 1001"},  // the entry of the village
        {"1009, 9, 25", "20,25 on map 1001"},
    };
    for (const auto& bad : cases) {
        writeFile(file, std::string(good).replace(good.find(mine), mine.size(), bad.place));
        EXPECT_THAT(pack(),
                    AllOf(StartsWith(file.string() + ":18: the entrance shares"), HasSubstr(bad.reason)));
    }
}

TEST_F(WorldTest, BringsInstalledResourcesToTheNextVersion) {
    writeFile(m_sources / "tables/a.sql", "CREATE TABLE a(id);");
    writeFile(m_pictures / "fra/1.fra", "an old figure");
    ASSERT_EQ(pack(), "");
    const fs::path installed = m_folder / "installed";
    // Keeps the first version as a player would have it, before the next run replaces the packed
    // one.
    fs::copy(m_world / "res", installed, fs::copy_options::recursive);

    // The next version has one file changed, one gone and one new, so the patch has to deal with
    // all three.
    writeFile(m_sources / "tables/a.sql", "CREATE TABLE a(id, name);");
    fs::remove(m_pictures / "fra/1.fra");  // with it goes its big file
    writeFile(m_pictures / "ani/new.ani", "a new figure");
    ASSERT_EQ(pack(), "");
    ASSERT_EQ(versionOf(m_world / "res"), 2);

    // Joining with "" adds a slash at the end of the path, which marks it as a folder.
    QVResourcePatcher(m_folder / "temporary/").patch(m_world / "patches/res_p_1_2.zip", installed / "");
    // Compared with the freshly packed resources, so a file that the patch left behind or missed
    // would show up.
    EXPECT_EQ(digestsOf(installed), digestsOf(m_world / "res"));
    EXPECT_EQ(QVResourcePatcher::verifyAllResFile(installed / ""), 0);

    // The complete package has to give the same result without any earlier version, in a folder
    // that doesn't exist yet.
    const fs::path unpacked = m_folder / "unpacked";
    QVResourcePatcher(m_folder / "temporary/").patch(m_world / "package/res_c_2.zip", unpacked / "");
    EXPECT_EQ(digestsOf(unpacked), digestsOf(m_world / "res"));

    // A run with the same sources must not count as a new version, and the patch to the current
    // one has to survive it.
    ASSERT_EQ(pack(), "");
    EXPECT_EQ(versionOf(m_world / "res"), 2) << "nothing has changed";
    EXPECT_TRUE(fs::exists(m_world / "patches/res_p_1_2.zip"));
}

TEST_F(WorldTest, MakesAPatchAndADifferenceToTryOut) {
    ASSERT_EQ(pack(), "");
    const fs::path made = m_world / "package/test";

    const fs::path patched = m_folder / "patched";
    // The folder is kept between the rounds, so the second one meets the files that the first one
    // has left. Both must end at version 458, the last number in the name of the patch.
    for (const char* time : {"in an empty folder", "over itself"}) {
        SCOPED_TRACE(time);
        QVResourcePatcher(m_folder / "temporary/")
            .patch(made / "test.res/patch/res_c_patch_446_458.zip", patched / "");
        EXPECT_EQ(versionOf(patched), 458);
        EXPECT_EQ(QVResourcePatcher::verifyAllResFile(patched / ""), 0);
    }

    const fs::path text = m_folder / "text.txt";
    // The old text and the difference together must give the new text, byte for byte. 0 stands for
    // success.
    EXPECT_EQ(QVVcDiffUtil::patch(made / "xdelta/text_old.txt", made / "xdelta/text_patch.bin", text), 0);
    EXPECT_EQ(readFile(text), readFile(made / "xdelta/text_new.txt"));
}
