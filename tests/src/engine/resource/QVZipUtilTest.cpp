/*
 * Makes archives, damages some of them and checks what QVZipUtil returns and leaves on the disk.
 * The ways to unpack differ in what they tell: unzipToFolder gives 0 even when it has left out an
 * entry, while unzipInAssets gives a negative number and unpack gives false for a damaged archive.
 * Sound entries are still unpacked beside a damaged one.
 */
#include "engine/resource/QVZipUtil.h"

#include <gtest/gtest.h>

#include "platform/engine/base/Files.h"
#include "tests/support/TemporaryFolder.h"
#include "tests/support/ZipArchive.h"
#include "tools/pack/Archive.h"

namespace {

class QVZipUtilTest : public testing::Test {
protected:
    void SetUp() override { engine::Files::setWritableFolder(folder.path("work/")); }
    // The setting outlives the test, so it must not go on pointing into a temporary folder.
    void TearDown() override { engine::Files::setWritableFolder("."); }

    const TemporaryFolder folder;
};

}  // namespace

TEST_F(QVZipUtilTest, UnpacksIntoTheFolderAndNowhereElse) {
    const std::string big(100'000, 'x');
    // Three names lead out of the target and are left out without an error. "a/..b" only looks
    // like one of them, as no part of it is exactly "..". A slash at the end makes a folder.
    const std::string zip = writeZip(folder.path("a.zip"), {{"../out", "1"},
                                                            {folder.path("absolute"), "2"},
                                                            {"in/../../out", "3"},
                                                            {"folder/", ""},
                                                            {"a/b/big", big},
                                                            {"a/..b", "4"},
                                                            {"empty", ""}});
    folder.write("to/empty", "old");
    EXPECT_EQ(QVZipUtil::unzipToFolder(zip, folder.path("to")), 0);
    EXPECT_EQ(folder.read("to/a/b/big"), big);
    EXPECT_EQ(folder.read("to/a/..b"), "4");
    EXPECT_EQ(folder.read("to/empty"), "") << "replaced";
    EXPECT_TRUE(std::filesystem::is_directory(folder.path("to/folder")));
    EXPECT_EQ(folder.read("out"), "absent");
    EXPECT_EQ(folder.read("absolute"), "absent");
    // The absolute path isn't moved below the target either.
    EXPECT_EQ(folder.read("to" + folder.path("absolute")), "absent");
}

TEST_F(QVZipUtilTest, LeavesNoDamagedFile) {
    const std::string zip = writeZip(folder.path("a.zip"), {{"damaged", "some text"}, {"sound", "1"}});
    std::string bytes = folder.read("a.zip");
    // The entry no longer fits its checksum, while the list of entries stays whole.
    bytes[bytes.find("some text")] = 'S';
    folder.write("a.zip", bytes);
    EXPECT_EQ(QVZipUtil::unzipToFolder(zip, folder.path("to/")), 0);
    EXPECT_EQ(folder.read("to/damaged"), "absent");
    EXPECT_EQ(folder.read("to/sound"), "1");
    EXPECT_LT(QVZipUtil::unzipInAssets(zip, folder.path("to/")), 0) << "this one tells";
}

TEST_F(QVZipUtilTest, TellsWhenAnEntryEndsTooSoon) {
    pack::Archive archive(folder.path("a.zip"));
    archive.add("short", "12345");
    archive.close();
    std::string bytes = folder.read("a.zip");
    // Where the uncompressed size stands in the local header and in the central directory. Both go
    // from 5 to 6, so they agree with each other and only the data is a byte short.
    constexpr size_t kSizeInHeader = 22, kSizeInList = 24;
    for (const size_t at :
         {bytes.find("PK\x03\x04") + kSizeInHeader, bytes.find("PK\x01\x02") + kSizeInList}) {
        // Makes sure that the offset hits the lowest byte of the size before it is overwritten.
        ASSERT_EQ(bytes[at], 5);
        bytes[at] = 6;
    }
    EXPECT_FALSE(QVZipUtil::unpack(folder.write("a.zip", bytes), folder.path("to/")));
    EXPECT_EQ(folder.read("to/short"), "absent");
}

TEST_F(QVZipUtilTest, TellsWhenTheListOfEntriesBreaksOff) {
    const std::string zip = writeZip(folder.path("a.zip"), {{"first", "1"}, {"second", "2"}});
    std::string bytes = folder.read("a.zip");
    // The last of these signatures belongs to "second", so "first" can still be found and is
    // unpacked before the failure shows.
    bytes[bytes.rfind("PK\x01\x02")] = 'x';
    folder.write("a.zip", bytes);
    EXPECT_LT(QVZipUtil::unzipInAssets(zip, folder.path("to/")), 0);
    EXPECT_EQ(folder.read("to/first"), "1");
}

TEST_F(QVZipUtilTest, UnpacksWhatThePackageCarries) {
    const std::string zip = writeZip(folder.path("res.zip"), {{".version", "3"}});
    // unzipInAssets copies the archive to tmp.zip in the writable folder, hands that copy to this
    // function and removes it afterwards.
    const auto unpack = [&](const std::string& copy, const std::string& to) {
        EXPECT_EQ(copy, folder.path("work/tmp.zip"));
        return QVZipUtil::unpack(copy, to);
    };
    EXPECT_EQ(QVZipUtil::unzipInAssets(zip, folder.path("work/res/"), folder.path("work/"), unpack), 0);
    EXPECT_EQ(folder.read("work/res/.version"), "3");
    EXPECT_EQ(folder.read("work/tmp.zip"), "absent");
    EXPECT_LT(QVZipUtil::unzipInAssets(folder.path("absent.zip"), folder.path("work/res/")), 0);
    EXPECT_LT(QVZipUtil::unzipInAssets(folder.write("no.zip", "text"), folder.path("work/res/")), 0);
}

TEST_F(QVZipUtilTest, ListsAndFindsEntries) {
    const std::string zip = writeZip(folder.path("a.zip"), {{"b/patch.png", "1"}, {"a", "2"}});
    std::vector<std::string> names = {"before"};
    // New names go behind those already there, and the result counts the new ones only.
    EXPECT_EQ(QVZipUtil::listZipFile(zip, names), 2);
    EXPECT_EQ(names, (std::vector<std::string>{"before", "b/patch.png", "a"}));
    // Without the last flag "patch" finds "b/patch.png". With it the whole name has to be equal.
    EXPECT_TRUE(QVZipUtil::hasFile(zip, "patch", false));
    EXPECT_FALSE(QVZipUtil::hasFile(zip, "patch", true));
    EXPECT_TRUE(QVZipUtil::hasFile(zip, "a", true));
    EXPECT_EQ(QVZipUtil::listZipFile(folder.path("absent.zip"), names), 0);
}
