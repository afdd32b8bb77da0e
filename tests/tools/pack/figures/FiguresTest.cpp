/*
 * Checks the figures from both ends. The fixture points the engine's own resource reader at the
 * packed world, and its tests ask for whatever the sources and the database refer to. The last
 * test needs no engine: it writes small sources with one mistake each into a temporary folder and
 * checks where drawFigures finds fault. The fixture works on singletons of the engine, so what it
 * sets up must be undone after each test.
 */
#include "tools/pack/figures/Figures.h"

#include <gmock/gmock.h>
#include <sqlite3.h>

#include "engine/resource/QVResourceManager.h"
#include "engine/resource/QVResourceReader.h"
#include "engine/sprite/QVFragmentFileManager.h"
#include "engine/sprite/QVSpriteData.h"
#include "engine/util/QVConfigManager.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/PackedWorld.h"
#include "tests/support/TemporaryFolder.h"
#include "tools/pack/Source.h"

using testing::AllOf;
using testing::HasSubstr;
using testing::ThrowsMessage;

namespace {

/// The game's own reader meets the figures of the packed world.
class PackedFiguresTest : public testing::Test {
protected:
    // From here on the reader takes resources from the big files in "res" and not from plain
    // files.
    PackedFiguresTest() {
        engine::TestDriver::start();
        QVConfigManager::instance()->setInverseContentScale(1);
        QVResourceReader::instance()->ToBigFileMode(packedWorld() / "res");
    }
    // The singletons outlive the test. What was loaded from the packed world is released, and the
    // reader goes back to plain files, so that the next test doesn't find the state of this one.
    ~PackedFiguresTest() override {
        QVResourceManager::instance()->getFragmentFileManager()->releaseAllObject();
        QVResourceReader::instance()->cleanup();
        QVResourceReader::instance()->ToPlainFileMode();
    }
};

}  // namespace

TEST_F(PackedFiguresTest, FindAllTheirPicturesAndFrames) {
    // Only the first word of a line is needed here: a figure "x" is expected in "ani/x.ani".
    for (pack::SourceLine& line : pack::readSource("resources/figures/figures.txt")) {
        const std::string name = line.word("a name");
        SCOPED_TRACE(name);
        QVSpriteData figure;
        // An assertion that ends the test, because the loops below can't walk through a figure
        // that didn't load.
        ASSERT_TRUE(figure.initWithFile("ani/" + name + ".ani"));
        // A frame only refers to its pictures, by the slot of a file and an id in it. Each such
        // pair has to lead to a picture.
        for (int i = 0; i < figure.getFrameCount(); ++i)
            for (const QVFrameFragment& part : figure.getFrame(i)->getFragments())
                ASSERT_TRUE(figure.getFragment(part.fileSlot, part.fragmentId))
                    << "frame " << i << ": " << figure.getFragmentID(part.fileSlot) << ", "
                    << part.fragmentId;
        // Without this, a figure with no animations would pass, as the next loop would have
        // nothing to look at.
        ASSERT_GT(figure.getAnimationCount(), 0);
        for (int i = 0; i < figure.getAnimationCount(); ++i) {
            const QVAnimation* animation = figure.getAnimationByIndex(i);
            for (int at = 0; at < animation->getFrameCount(); ++at)
                ASSERT_TRUE(figure.getFrame(animation->getFrameInfo(at)->frameIndex));
        }
    }
}

TEST_F(PackedFiguresTest, ShowWhateverTheTablesAndLooksAskFor) {
    sqlite3* database = nullptr;
    ASSERT_EQ(sqlite3_open((packedWorld() / "res/table.db").c_str(), &database), SQLITE_OK);
    // SQLite calls this once for each row, with the path in the only column. Returning 0 lets the
    // query go on, so one run reports all paths that can't be read; any other value would abort
    // it.
    const auto findFile = [](void*, int, char** row, char**) {
        size_t length = 0;
        EXPECT_TRUE(QVResourceReader::instance()->read(row[0], length)) << row[0];
        return 0;
    };
    // Builds the paths in the same shape as the packed names. An item of type 58 with the icon
    // 20007 asks for "ani/npc_7.ani", and a pet with the icon 10012 for "ani/mon_12.ani". Types
    // below 15 are looked up in "fra/", once for the man and once for the woman, and type 15 is a
    // mount with a file for each. UNION drops duplicates, so a path that many rows share is read
    // once.
    const char* sql = R"(
        WITH worn(type, man, woman) AS (SELECT type, maleIcon, femaleIcon FROM tbl_item WHERE maleIcon > 0),
             number(sprite) AS (SELECT actorSkillReadySprID FROM tbl_skill UNION SELECT atkEffSprID FROM tbl_skill
                                UNION SELECT targetColSprID FROM tbl_skill)
        SELECT 'fra/' || man || '.fra' FROM worn WHERE type < 15
        UNION SELECT 'fra/' || woman || '.fra' FROM worn WHERE type < 15
        UNION SELECT 'ani/mount_' || man || '_man.ani' FROM worn WHERE type = 15
        UNION SELECT 'ani/mount_' || woman || '_woman.ani' FROM worn WHERE type = 15
        UNION SELECT 'ani/npc_' || (man - 20000) || '.ani' FROM worn WHERE type = 58
        UNION SELECT 'ani/mon_' || (icon - 10000) || '.ani' FROM tbl_pet_model
        UNION SELECT 'ani/sk_' || sprite || '.ani' FROM number WHERE sprite > 0)";
    EXPECT_EQ(sqlite3_exec(database, sql, findFile, nullptr, nullptr), SQLITE_OK) << sqlite3_errmsg(database);
    sqlite3_close(database);

    for (pack::SourceLine& line : pack::readSource("resources/looks.txt"))
        while (!line.atEnd()) {
            const std::string word = line.word("a word");
            const size_t sign = word.find('=');
            // Only words with a "=" name a file: "x=12" asks for "fra/12.fra". Others are passed
            // over.
            if (sign == std::string::npos) continue;
            size_t length = 0;
            EXPECT_TRUE(QVResourceReader::instance()->read("fra/" + word.substr(sign + 1) + ".fra", length))
                << line.place() << ": " << word;
        }
}

TEST(Figures, TellTheLineThatCannotBeUsed) {
    // The first three fields become the files of a case, and the last two are what the message
    // must contain. A case may have its fault in one file and be reported in another: "hair=7" is
    // a mistake of figures.txt, because the wardrobe has only a piece 1.
    const struct {
        const char* wardrobe;
        const char* figures;
        const char* text;
        const char* place;
        const char* reason;
    } kCases[] = {
        {"1 hair hair=short\n2 wig\n", "", "", "wardrobe.txt:2: ", "no kind \"wig\""},
        {"1 hair hiar=short\n", "", "", "wardrobe.txt:1: ", "no \"hiar\""},
        {"1 hair\n1 skin\n", "", "", "wardrobe.txt:2: ", "taken"},
        {"1 hair\n", "a nobody\n", "", "figures.txt:1: ", "nobody.txt"},
        {"1 hair\n", "a one hair=7\n", "motion 0 m\n  frames 1\n", "figures.txt:1: ", "no piece 7"},
        {"1 hair\n", "a one hair=1\n", "joint h at 0,0\ndraw hair top on h\nmotion 0 m\n  frames 1\n",
         "figures.txt:1: ", "no part 'top'"},
        {"1 hair\n", "a one\n", "joint h at 0,0\nmotion 0 m\n  frames 1\n  knee turn 5\n",
         "one.txt:4: ", "'knee'"},
    };
    for (const auto& fault : kCases) {
        SCOPED_TRACE(fault.reason);
        // A new folder for each case, so that no file of the case before is left in it.
        const TemporaryFolder folder;
        folder.write("wardrobe.txt", fault.wardrobe);
        folder.write("figures.txt", fault.figures);
        // The name matches the "one" in the figures of the cases. "nobody" has no such file, which
        // is the fault that its case is about.
        folder.write("figures/one.txt", fault.text);
        EXPECT_THAT([&] { figures::drawFigures(folder.path(), folder.path("out")); },
                    ThrowsMessage<std::exception>(AllOf(HasSubstr(fault.place), HasSubstr(fault.reason))));
    }
}
