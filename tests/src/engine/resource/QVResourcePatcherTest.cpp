/*
 * Builds archives in a temporary folder, applies them to a small set of installed resources and
 * checks what changed. An entry "patch" lists changes to single files, while a full package brings
 * the files themselves and perhaps ".version" and ".flist". Free functions write the binary form
 * of both lists, and the fixture packs them and runs the patcher. Digests and deltas have to be
 * made before the patch is applied, as they describe the state it starts from.
 */
#include "engine/resource/QVResourcePatcher.h"

#include <gtest/gtest.h>

#include <cstdlib>

#include "engine/resource/QVFileUtil.h"
#include "engine/resource/ResVerifyFileException.h"
#include "tests/support/TemporaryFolder.h"
#include "tests/support/ZipArchive.h"

namespace {

// The length goes in front in two bytes, the high one first: 300 characters give 1 and 44. Texts
// of up to 65535 bytes fit.
std::string shortText(const std::string& text) {
    return std::string{static_cast<char>(text.size() >> 8), static_cast<char>(text.size())} + text;
}

/// What ".flist" says of these files.
std::string checksumList(const std::vector<std::pair<std::string, std::string>>& digests) {
    // The count takes four bytes, of which only the last is filled in, so a list may name at most
    // 255 files.
    std::string list{0, 0, 0, static_cast<char>(digests.size())};
    for (const auto& [path, digest] : digests) list += shortText(path) + shortText(digest);
    return list;
}

// One record: the operation (1 adds, 2 deletes, 3 updates), the path, and the digests before and
// after. The side on which there is no file has an empty digest.
std::string change(int op, const std::string& key, const std::string& before, const std::string& after) {
    return static_cast<char>(op) + shortText(key) + shortText(before) + shortText(after);
}

/// Installed resources, and beside them a file that no patch may touch.
class QVResourcePatcherTest : public testing::Test {
protected:
    void SetUp() override {
        write("old.txt", "An old file, long enough for a difference: the quick brown fox jumps.");
        write("gone.txt", "gone");
        m_folder.write("precious", "precious");
    }

    void write(const std::string& key, const std::string& text) { m_folder.write("res/" + key, text); }
    std::string installed(const std::string& key) { return m_folder.read("res/" + key); }
    std::string digest(const std::string& key) { return QVFileUtil::getMD5((m_resources + key).c_str()); }
    // Goes through a scratch file beside the resources, so the digest is made just like that of an
    // installed file.
    std::string digestOf(const std::string& text) {
        return QVFileUtil::getMD5(m_folder.write("scratch", text).c_str());
    }

    /// What the command makes of the difference between an installed file and this text.
    std::string deltaTo(const std::string& text, const std::string& key) {
        // -e encodes, -s names the source and -f overwrites the delta of an earlier call. The tool
        // must be on the search path, and the installed file must still have its old text.
        const std::string command = "xdelta3 -ef -s " + m_resources + key + " " +
                                    m_folder.write("new", text) + " " + m_folder.path("delta");
        EXPECT_EQ(std::system(command.c_str()), 0);
        return m_folder.read("delta");
    }

    void apply(const std::vector<ZipEntry>& entries) {
        writeZip(m_archive, entries);
        applyArchive();
    }
    void applyArchive() { QVResourcePatcher(m_folder.path("temp/")).patch(m_archive, m_resources); }

    // Stands before the two paths because they are made from it.
    const TemporaryFolder m_folder;
    const std::string m_archive = m_folder.path("patch.zip");
    const std::string m_resources = m_folder.path("res/");
};

}  // namespace

TEST_F(QVResourcePatcherTest, AddsUpdatesAndDeletes) {
    const std::string updated = "A new file, long enough for a difference: the quick brown fox sleeps.";
    write("filled.txt", "filled");
    // An added file lies in the archive under its own path, an updated one as a delta with ".p"
    // behind the path. The empty key and the unknown operation 9 at the end are expected to change
    // nothing.
    apply({{"patch", change(1, "map/new.txt", "", digestOf("new")) +
                         change(2, "gone.txt", digest("gone.txt"), "") +
                         change(3, "old.txt", digest("old.txt"), digestOf(updated)) +
                         change(1, "empty.txt", "", digestOf("")) + change(1, "", "", "") +
                         change(3, "filled.txt", digest("filled.txt"), digestOf("")) + "\x09 no change"},
           {"map/new.txt", "new"},
           {"empty.txt", ""},
           {"filled.txt.p", deltaTo("", "filled.txt")},
           {"old.txt.p", deltaTo(updated, "old.txt")}});
    EXPECT_EQ(installed("map/new.txt"), "new");
    EXPECT_EQ(installed("old.txt"), updated);
    EXPECT_EQ(installed("gone.txt"), "absent");
    EXPECT_EQ(installed("empty.txt"), "");
    EXPECT_EQ(installed("filled.txt"), "");
}

TEST_F(QVResourcePatcherTest, UnpacksAFullPackage) {
    const std::string list = checksumList({{"old.txt", digestOf("newer")}, {".version", digestOf("7\n")}});
    apply({{"./.version", "7\n"}, {"map/png/1.png", "picture"}, {"old.txt", "newer"}, {"./.flist", list}});
    EXPECT_EQ(installed("map/png/1.png"), "picture");
    EXPECT_EQ(installed("old.txt"), "newer");
    EXPECT_EQ(installed(".version"), "7\n");
    EXPECT_EQ(QVResourcePatcher::verifyAllResFile(m_resources), 0);

    // "res/.version" is a file in a subfolder and not the version of the package, so the installed
    // version stays.
    apply({{"old.txt", "without a list"}, {"res/.version", "8"}});
    EXPECT_EQ(installed("old.txt"), "without a list");
    EXPECT_EQ(installed(".version"), "7\n") << "as the package has none";
    EXPECT_EQ(QVResourcePatcher::verifyAllResFile(m_resources), 0) << "the old list is gone";

    // The list names a file that the package doesn't carry, yet the package is installed.
    apply({{".version", "seven"}, {".flist", checksumList({{"forgotten.txt", "1"}})}});
    EXPECT_EQ(installed(".version"), "seven") << "whatever a package says";
}

TEST_F(QVResourcePatcherTest, GivesNoVersionToHalfAPackage) {
    write(".version", "6");
    writeZip(m_archive, {{".version", "7"}, {"damaged.txt", "some text"}, {"old.txt", "newer"}});
    std::string bytes = m_folder.read("patch.zip");
    // The archive holds this text uncompressed, so a byte can be changed in place and the entry no
    // longer fits its checksum.
    bytes[bytes.find("some text")] = 'S';
    m_folder.write("patch.zip", bytes);
    EXPECT_THROW(applyArchive(), std::exception);
    // Neither 6 nor 7: the files may be a mixture by now, so no version may vouch for them.
    EXPECT_EQ(installed(".version"), "absent");
}

TEST_F(QVResourcePatcherTest, ReportsFilesThatAreNotWhatTheyShouldBe) {
    const std::string add = change(1, "new.txt", "", digestOf("new"));
    try {
        // The addition is valid and comes first, so a patcher that checked and applied one change
        // after the other would leave new.txt behind.
        apply({{"patch", add + change(2, "gone.txt", digestOf("another"), "")}, {"new.txt", "new"}});
        FAIL() << "the file to delete is another one";
    } catch (const ResVerifyFileException& error) {
        EXPECT_EQ(error.getCode(), -1);
        EXPECT_EQ(error.getMessage(), "本地资源损坏，请重新下载完整资源包");
        EXPECT_EQ(installed("new.txt"), "absent") << "nothing changes when the check before fails";
    }
    const std::string remove = change(2, "gone.txt", digest("gone.txt"), "");
    EXPECT_THROW(apply({{"patch", remove + add}}), ResVerifyFileException)
        << "the new file isn't in the archive";
    const std::string update = change(3, "old.txt", digest("old.txt"), digestOf("new"));
    // The deletion comes first and has the right digest, yet it has to wait until the broken delta
    // is found.
    EXPECT_THROW(apply({{"patch", remove + update}, {"old.txt.p", "no delta"}}), ResVerifyFileException);
    EXPECT_EQ(installed("gone.txt"), "gone") << "nothing changes before all is prepared";
}

TEST_F(QVResourcePatcherTest, ChangesNothingOutsideTheResources) {
    const std::string precious = digestOf("precious");
    // Ways out of the folder, names for the folder itself, and a key that starts with a zero byte.
    // The digest is that of the real file, so "../precious" has to be refused for its path, not
    // for its contents.
    const std::string keys[] = {"../precious", "..",   ".",           "/",        "map/../..",
                                "/..",         "././", "a/../../res", {"\0x", 2}, "../res/../precious"};
    for (const std::string& key : keys) {
        const std::string add = change(1, "new.txt", "", digestOf("new"));
        const auto run = [&] { apply({{"patch", add + change(2, key, precious, "")}, {"new.txt", "new"}}); };
        EXPECT_THROW(run(), std::exception) << key;
        EXPECT_EQ(installed("new.txt"), "absent") << key;
        EXPECT_EQ(m_folder.read("precious"), "precious") << key;
    }
}

TEST_F(QVResourcePatcherTest, ReportsArchivesThatHoldNothing) {
    EXPECT_THROW(applyArchive(), std::exception) << "no archive at all";
    m_folder.write("patch.zip", "no archive");
    EXPECT_THROW(applyArchive(), std::exception);
    EXPECT_THROW(apply({}), std::exception);
    // The name contains "patch" but isn't the entry that lists the changes.
    EXPECT_THROW(apply({{"map/patch.txt", "a patch without a list"}}), std::exception);
}

TEST_F(QVResourcePatcherTest, VerifiesInstalledFiles) {
    EXPECT_EQ(QVResourcePatcher::verifyAllResFile(m_resources), 0) << "without a list";
    // A list can't hold its own digest, so the entry for ".flist" is passed over, whatever it
    // says.
    const std::string list =
        checksumList({{".flist", "any"}, {"old.txt", digest("old.txt")}, {"gone.txt", digest("gone.txt")}});
    write(".flist", list);
    EXPECT_EQ(QVResourcePatcher::verifyAllResFile(m_resources), 0);
    // After the count the records take 13, 43 and 44 bytes. Cuts of 1, 33 and 40 end in the last
    // digest, in its length and in the last path. 44 drops that record whole while the count still
    // says 3, and 60 ends in the digest of old.txt.
    for (const size_t cut : {1u, 33u, 40u, 44u, 60u}) {
        write(".flist", list.substr(0, list.size() - cut));
        EXPECT_EQ(QVResourcePatcher::verifyAllResFile(m_resources), -1) << "without the last " << cut;
    }
    write(".flist", list);
    write("old.txt", "changed");
    EXPECT_EQ(QVResourcePatcher::verifyAllResFile(m_resources), -1);
}
