#include "tools/pack/World.h"

#include <gmock/gmock.h>
#include <sqlite3.h>
#include <unistd.h>

#include "tools/pack/ResourceFolder.h"
#include "tools/pack/Source.h"

using namespace pack;
namespace fs = std::filesystem;
using testing::HasSubstr;
using testing::StartsWith;

class WorldTest : public testing::Test {
protected:
    void SetUp() override {
        writeFile(m_sources / "game.cfg", "MAX_ENERGY=90\n");
        writeFile(m_sources / "sounds/effects.csv", "effect,sound\n5,100\n");
        writeFile(m_sources / "sounds/attacks.csv", "attack,sound\n");
        writeFile(m_sources / "tables/a.sql", "CREATE TABLE a(id INTEGER PRIMARY KEY);\n");
        writeFile(m_sources / "tables/b.sql", "-- after a.sql\nINSERT INTO a VALUES(1);\n");
    }
    void TearDown() override { fs::remove_all(m_folder); }

    /// What the packer says; empty when it has packed.
    std::string pack() {
        try {
            packWorld(m_sources, m_pictures, m_world);
            return "";
        } catch (const std::exception& error) {
            return error.what();
        }
    }

    fs::path m_folder = fs::path(testing::TempDir()) / ("pack-" + std::to_string(getpid()));
    fs::path m_sources = m_folder / "sources";
    fs::path m_pictures = m_folder / "pictures";
    fs::path m_world = m_folder / "world";
};

TEST_F(WorldTest, NamesFileLineAndReasonOfABadSourceAndKeepsTheOldWorld) {
    ASSERT_EQ(pack(), "");
    const auto before = digestsOf(m_world);

    const struct {
        const char* file;
        const char* text;
        const char* place;
        const char* reason;
    } cases[] = {
        {"game.cfg", "# energy\n\nMAX_ENERGY = 90\n", ":3: ", "KEY=VALUE"},
        {"sounds/effects.csv", "effect,sound\n5,100\n6;100\n", ":3: ", "a row"},
        {"tables/b.sql", "INSERT INTO a VALUES(2);\nINSERT INTO\n  b VALUES(1);\n",
         ":2: ", "no such table: b"},
        {"tables/b.sql", "\n\nINSERT INTO a VALUES(2);\n\nINSERT INTO a VALUES(2);\n", ":5: ", "UNIQUE"},
    };
    for (const auto& bad : cases) {
        const std::string good = readFile(m_sources / bad.file);
        writeFile(m_sources / bad.file, bad.text);
        EXPECT_THAT(pack(),
                    AllOf(StartsWith((m_sources / bad.file).string() + bad.place), HasSubstr(bad.reason)));
        EXPECT_EQ(digestsOf(m_world), before);
        writeFile(m_sources / bad.file, good);
    }
}
