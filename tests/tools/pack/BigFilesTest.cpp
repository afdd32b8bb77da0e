/*
 * Checks how resources are joined into big files with an index beside them, by writing a few into
 * a temporary folder and comparing the bytes.
 */
#include "tools/pack/BigFiles.h"

#include <gtest/gtest.h>

#include "tests/support/TemporaryFolder.h"
#include "tools/pack/Source.h"

using namespace pack;
namespace fs = std::filesystem;

namespace {

class BigFilesTest : public testing::Test {
protected:
    const TemporaryFolder m_temporary;
    const fs::path m_folder = m_temporary.path();
};

}  // namespace

TEST_F(BigFilesTest, SpreadsNumberedResourcesOverTheirGroups) {
    writeBigFiles({{"map/map/1001.m", "village"}, {"map/map/1002.m", "wood"}, {"map/map/2001.m", "cave"}},
                  m_folder);
    EXPECT_EQ(readFile(m_folder / "map/map/map1"), "villagewood");
    EXPECT_EQ(readFile(m_folder / "map/map/map2"), "cave");
    // Eight bytes in front, then twelve for each of the three resources, make 44.
    EXPECT_EQ(readFile(m_folder / "map/map/map.idx").size(), 8u + 3 * 12);
}

TEST_F(BigFilesTest, WritesAnIndexOfHashesOffsetsAndSizes) {
    writeBigFiles({{"a", "first"}, {"\xC3\xA9", "2nd"}}, m_folder);
    EXPECT_EQ(readFile(m_folder / "data"), "first2nd");
    // The second hash is -61 * 31 - 87 = -1978, or FFFFF846 in four bytes. Its offset 5 is the
    // size of "first".
    const unsigned char expected[] = {
        0,    0,    0,    0,    0, 0, 0, 2,              // one data file, two resources
        0,    0,    0,    97,   0, 0, 0, 0, 0, 0, 0, 5,  // "a"
        0xFF, 0xFF, 0xF8, 0x46, 0, 0, 0, 5, 0, 0, 0, 3,  // bytes above 127 count as negative
    };
    EXPECT_EQ(readFile(m_folder / "data.idx"), std::string(std::begin(expected), std::end(expected)));
}

TEST_F(BigFilesTest, RefusesPathsThatTheIndexCannotTellApart) {
    // Both paths hash to 2112: 65 * 31 + 97 and 66 * 31 + 66.
    EXPECT_THROW(writeBigFiles({{"Aa", ""}, {"BB", ""}}, m_folder), std::runtime_error);
}
