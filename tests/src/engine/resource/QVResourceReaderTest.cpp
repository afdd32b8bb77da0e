/*
 * Writes small packed files with their indexes and reads them back, first through QVBigFileReader
 * and then through QVResourceReader. An index leads from the hash of a path to an offset and a
 * size, and the number in the path picks the data file. QVResourceReader searches a folder for
 * such indexes, reads plain files too, and turns to the other kind when the active one has
 * nothing. The helpers make text of each result, so that a missing resource and an empty one can
 * be told apart.
 */
#include "engine/resource/QVResourceReader.h"

#include <gtest/gtest.h>

#include "engine/util/QVStringUtil.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/testing/LogCapture.h"
#include "tests/support/TemporaryFolder.h"
#include "tests/support/WireBytes.h"

namespace {

struct Record {
    const char* path;
    int32_t offset;
    int32_t size;
};

// Group size and count come first, then three numbers for each record. The path goes in as its
// hash only. A negative `claimed` stands for the true count, and any other value lets the header
// lie.
std::string indexOf(int32_t groupSize, const std::vector<Record>& records, int32_t claimed = -1) {
    WireBytes bytes;
    bytes.i32(groupSize).i32(claimed < 0 ? static_cast<int32_t>(records.size()) : claimed);
    for (const Record& record : records)
        bytes.i32(QVStringUtil::getJavaHashCode(record.path)).i32(record.offset).i32(record.size);
    return bytes.string();
}

std::string textOf(const unsigned char* bytes, size_t length) {
    // Null with a length gets a text of its own, as it would lead a caller to read through null.
    if (!bytes) return length == 0 ? "absent" : "no bytes, but a length";
    return {bytes, bytes + length};
}

template <class Reader>
std::string read(Reader& reader, const std::string& name) {
    // No resource here is so long, so a reader that doesn't set the length is noticed.
    size_t length = 99;
    const unsigned char* bytes = reader.read(name, length);
    return textOf(bytes, length);
}

}  // namespace

TEST(QVBigFileReader, FindsTheGroupByTheNumberInThePath) {
    const TemporaryFolder folder;
    // 1234 / 100 = 12 leads to "png12", where the 3 bytes from offset 1 are "abc".
    folder.write("png.idx", indexOf(100, {{"map/1234.png", 1, 3}, {"map/none.png", 0, 2}}));
    folder.write("png12", "-abc-");
    folder.write("png0", "xy");
    QVBigFileReader reader(folder.path("png"), folder.path("png.idx"));
    EXPECT_EQ(read(reader, "map/1234.png"), "abc");
    EXPECT_EQ(read(reader, "map/none.png"), "xy") << "no number counts as -1, and -1 / 100 is 0";
    // The reader has to find its way back after it has read from another group.
    EXPECT_EQ(read(reader, "map/1234.png"), "abc");
    // The slash in front gives another hash, so no record fits.
    EXPECT_EQ(read(reader, "/map/1234.png"), "absent");
    EXPECT_EQ(reader.getBigDataFilename("9999"), folder.path("png99"));
    EXPECT_EQ(reader.info(), "bigFileName=" + folder.path("png") + "\nIndexFileName=" +
                                 folder.path("png.idx") + "\ngroupSize=100\nloadError=yes\n");

    folder.write("one.idx", indexOf(1, {}));
    // With groups of 1, -1 / 1 stays -1 and ends up in the file name.
    EXPECT_EQ(QVBigFileReader(folder.path("one"), folder.path("one.idx")).getBigDataFilename("x"),
              folder.path("one-1"));
}

TEST(QVBigFileReader, TrustsNoIndex) {
    const TemporaryFolder folder;
    constexpr int32_t kClaimed = INT32_MAX;
    folder.write("big", "0123456789");
    // Group size 0 means one data file without a number. The header claims far more than the eight
    // records that follow, so the reader has to stop where the index ends.
    folder.write("big.idx", indexOf(0,
                                    {{"good", 2, 3},
                                     {"good", 0, 1},
                                     {"empty", 10, 0},
                                     {"cut", 8, 4},
                                     {"huge", 0, INT32_MAX},
                                     {"negative", 0, -1},
                                     {"before", -1, 3},
                                     {"behind", 11, 3}},
                                    kClaimed));
    QVBigFileReader reader(folder.path("big"), folder.path("big.idx"));
    // Of two records for one path the first counts. "empty" starts right at the end of the 10
    // bytes, which is allowed, while "behind" starts at 11 and is not. "cut" wants 4 bytes from 8
    // and gets "89" and two zeros.
    const std::pair<const char*, std::string> cases[] = {
        {"good", "234"},      {"empty", ""},          {"cut", std::string("89\0\0", 4)},
        {"huge", "absent"},   {"negative", "absent"}, {"before", "absent"},
        {"behind", "absent"},
    };
    for (const auto& [path, text] : cases) EXPECT_EQ(read(reader, path), text) << path;

    const engine::LogCapture log;
    QVBigFileReader empty(folder.path("none"), folder.path("none.idx"));
    EXPECT_EQ(read(empty, "good"), "absent");
    EXPECT_TRUE(log.has("Failed to init BigFileReader for file: " + folder.path("none")));
}

namespace {

class QVResourceReaderTest : public testing::Test {
protected:
    void SetUp() override {
        // Lies two folders down, to show that the search goes below the first level.
        folder.write("res/deep/er/a.idx", indexOf(0, {{"packed", 0, 3}, {"bad.png", 0, 3}}));
        folder.write("res/deep/er/a", "abc");
        folder.write("res/b.idx", indexOf(0, {{"other", 1, 1}}));
        folder.write("res/b", "123");
        // The extension is in capitals, so this index isn't picked up and "shouted" stays unknown.
        folder.write("res/c.IDX", indexOf(0, {{"shouted", 0, 1}}));
        folder.write("res/c", "1");
        plain = folder.write("plain", "text");
    }

    const TemporaryFolder folder;
    std::string plain;
    QVResourceReader reader;
};

}  // namespace

TEST_F(QVResourceReaderTest, AsksTheOtherReaderWhenTheActiveOneHasNothing) {
    EXPECT_EQ(read(reader, "packed"), "absent");
    reader.ToBigFileMode(folder.path("res/"));
    for (const bool bigFilesFirst : {true, false}) {
        // The way back to plain files keeps the packed ones as second choice, so the same four
        // answers hold.
        if (!bigFilesFirst) reader.ToPlainFileMode();
        EXPECT_EQ(read(reader, "packed"), "abc");
        EXPECT_EQ(read(reader, "other"), "2");
        EXPECT_EQ(read(reader, plain), "text");
        EXPECT_EQ(read(reader, "shouted"), "absent");
    }
    // The prefix goes before the name, so "plain" now finds what took a full path above.
    reader.setFilePrefix(folder.path());
    EXPECT_EQ(read(reader, "plain"), "text");

    reader.ToBigFileMode(folder.path("absent"));
    EXPECT_EQ(read(reader, "packed"), "absent") << "a new folder takes the place of the old one";
}

TEST_F(QVResourceReaderTest, BytesStayUntilCleanup) {
    reader.ToBigFileMode(folder.path("res"));
    size_t packedLength = 0, plainLength = 0;
    const unsigned char* packed = reader.read("packed", packedLength);
    const unsigned char* text = reader.read(plain, plainLength);
    // A read in between must neither move nor free the bytes that were handed out before.
    read(reader, "other");
    EXPECT_EQ(textOf(packed, packedLength) + textOf(text, plainLength), "abctext");
    reader.cleanup();  // the leak check of the sanitizer sees whether it frees all
}

TEST_F(QVResourceReaderTest, MakesPicturesOfPicturesOnly) {
    engine::Image(3, 2).savePng(folder.path("good.png"));
    reader.ToBigFileMode(folder.path("res"));
    // No index lists this path, so the picture comes from the plain file although packed files are
    // asked first.
    const engine::Image* image = reader.readImage(folder.path("good.png"));
    ASSERT_TRUE(image);
    EXPECT_EQ(image->width(), 3);
    EXPECT_EQ(reader.readTexture(folder.path("good.png"))->pixelHeight(), 2);
    EXPECT_FALSE(reader.readTexture("bad.png")) << "there, but no picture";
    EXPECT_FALSE(reader.readTexture("absent.png"));
}
