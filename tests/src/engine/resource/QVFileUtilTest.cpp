/*
 * Checks reading, writing, copying, deleting and path splitting. The file tests build their own
 * temporary folder, call the static helpers and read the folder back, where the text "absent"
 * stands for a file that isn't there. Failures matter as much as successes: a call that is refused
 * or breaks off must leave the files as they were.
 */
#include "engine/resource/QVFileUtil.h"

#include <gtest/gtest.h>
#include <sys/resource.h>

#include <csignal>
#include <memory>

#include "platform/engine/testing/LogCapture.h"
#include "tests/support/TemporaryFolder.h"

namespace {

const unsigned char* bytesOf(const std::string& text) {
    return reinterpret_cast<const unsigned char*>(text.data());
}

/// No file gets longer than this while it lives, as on a full disk.
class FullDisk {
public:
    // The limit and the signal's action belong to the whole process, so files of other threads are
    // bound too while this lives.
    explicit FullDisk(rlim_t longest) {
        getrlimit(RLIMIT_FSIZE, &m_before);
        // Only the soft limit drops. The hard one stays, as a process without privileges couldn't
        // raise it again.
        const rlimit limit{longest, m_before.rlim_max};
        setrlimit(RLIMIT_FSIZE, &limit);
        // By default SIGXFSZ ends the process. Ignored, it lets the write fail with an error that
        // the code under test can handle.
        m_handler = std::signal(SIGXFSZ, SIG_IGN);
    }
    ~FullDisk() {
        // The limit goes first, so the old action isn't back while a long write could still set
        // off the signal.
        setrlimit(RLIMIT_FSIZE, &m_before);
        std::signal(SIGXFSZ, m_handler);
    }

private:
    rlimit m_before{};
    void (*m_handler)(int);
};

}  // namespace

TEST(QVFileUtil, ReadsWholeFilesAndNothingElse) {
    const TemporaryFolder folder;
    // The length is given because the string would otherwise end at the zero byte.
    const std::string bytes("a\0b\n", 4);
    const std::string file = folder.write("file", bytes);
    EXPECT_EQ(QVFileUtil::getContentFromSD(file), bytes);
    EXPECT_EQ(QVFileUtil::getContentFromRes(file), bytes);
    EXPECT_EQ(QVFileUtil::getMD5(folder.write("empty", "").c_str()), "d41d8cd98f00b204e9800998ecf8427e");
    EXPECT_EQ(QVFileUtil::getMD5(folder.write("long", std::string(20'000, 'x')).c_str()),
              "e5d2c6fe7777b38038eb8315e1f5c734");

    EXPECT_TRUE(QVFileUtil::isFileExistInSD(folder.path())) << "a folder is there too";
    for (const std::string& noFile : {folder.path(), folder.path("absent"), std::string()}) {
        const engine::LogCapture log;
        // Starts at a wrong value, to show that a failed read sets it to 0.
        size_t length = 9;
        const std::unique_ptr<unsigned char[]> data(QVFileUtil::getFileDataFromSD(noFile, "rb", length));
        EXPECT_FALSE(data) << noFile;
        EXPECT_EQ(length, 0u);
        EXPECT_TRUE(log.has("Get data from file(" + noFile + ") failed!"));
        EXPECT_EQ(QVFileUtil::getMD5(noFile.c_str()), "");
        EXPECT_EQ(QVFileUtil::fileSizeInWritePath(noFile), 0);
    }
}

TEST(QVFileUtil, KeepsTheOldFileWhenTheNewOneCantBeWrittenWhole) {
    const TemporaryFolder folder;
    const std::string profile = folder.write("profile", "old");
    {
        // Lives in a block of its own, so that the later calls succeed or fail without the limit.
        const FullDisk disk(1000);
        const std::string tooLong(5000, 'x');
        EXPECT_EQ(QVFileUtil::writeDataToFile(profile, bytesOf(tooLong), 5000), -1);
    }
    EXPECT_EQ(folder.read("profile"), "old");
    EXPECT_EQ(QVFileUtil::writeDataToFile(profile, bytesOf("x"), 0), -1);
    EXPECT_EQ(QVFileUtil::writeStringToFile(profile, nullptr), -1);
    EXPECT_EQ(QVFileUtil::writeStringToFile(folder.path(), "a folder has no text"), -1);
    EXPECT_EQ(folder.read("profile"), "old");

    EXPECT_EQ(QVFileUtil::writeStringToFile(profile, "new"), 0);
    EXPECT_EQ(folder.read("profile"), "new");
    // The failed calls above count as well: whatever they wrote on the way, the profile alone
    // remains.
    EXPECT_EQ(std::distance(std::filesystem::directory_iterator(folder.path()), {}), 1)
        << "nothing is left over";
}

TEST(QVFileUtil, CopiesFilesAndMakesTheirFolders) {
    const TemporaryFolder folder;
    const std::string from = folder.write("from/a", "1");
    folder.write("from/deep/b", "2");
    EXPECT_EQ(QVFileUtil::copyFile(from, folder.path("x/y/a")), 0);
    EXPECT_EQ(QVFileUtil::copySDFile(from, folder.path("x/z/a")), 0);
    EXPECT_EQ(folder.read("x/y/a") + folder.read("x/z/a"), "11");

    // Source and target are one file, which would lose its text if it were opened for writing
    // before the refusal.
    EXPECT_EQ(QVFileUtil::copyFile(from, from), -1);
    EXPECT_EQ(QVFileUtil::copySDFile(nullptr, from.c_str()), -1);
    EXPECT_EQ(QVFileUtil::copyFile(folder.path("absent"), from), -1);
    EXPECT_EQ(folder.read("from/a"), "1") << "a copy that fails takes nothing away";

    // A name that isn't there doesn't fail the call, whereas a missing source folder does.
    EXPECT_TRUE(QVFileUtil::copyFiles(folder.path("from"), {"absent", "deep/b"}, folder.path("some")));
    EXPECT_EQ(folder.read("some/deep/b"), "2");
    EXPECT_FALSE(QVFileUtil::copyFiles(folder.path("absent"), {"a"}, folder.path("some")));

    EXPECT_TRUE(QVFileUtil::copyDirectory(folder.path("from/"), folder.path("all/")));
    EXPECT_EQ(folder.read("all/a"), "1");
    EXPECT_EQ(folder.read("all/deep/b"), "absent") << "one level only";
    EXPECT_FALSE(QVFileUtil::copyDirectory(folder.path("absent/"), folder.path("all/")));
}

TEST(QVFileUtil, DeletesWhatItIsToldButNeverEverything) {
    const TemporaryFolder folder;
    folder.write("a/b/c", "1");
    // These are empty or lead to the root, as "/./" does once its dot is dropped.
    for (const char* path : {"", "/", "//", "/./"}) EXPECT_FALSE(QVFileUtil::deleteFile(path)) << path;
    EXPECT_FALSE(QVFileUtil::deleteFile(nullptr));
    // What is already gone counts as deleted, so a caller needn't ask first.
    EXPECT_TRUE(QVFileUtil::deleteFile(folder.path("absent")));
    EXPECT_TRUE(QVFileUtil::deleteFile(folder.path("a/")));
    EXPECT_FALSE(QVFileUtil::isFileExistInSD(folder.path("a")));

    EXPECT_TRUE(QVFileUtil::makeDir(folder.path("d/e/")));
    folder.write("file", "1");
    // A file stands where the parent folder would have to be.
    EXPECT_FALSE(QVFileUtil::makeDir(folder.path("file/sub")));
}

TEST(QVFileUtil, TakesPathsApart) {
    // The parent keeps its slash, and only the last dot parts the extension: "/a/10075.png.bak"
    // gives "/a/", "10075.png" and "bak". A dot at the end is dropped and leaves no extension, and
    // a path that ends in a slash has no name.
    struct {
        const char* path;
        const char* parent;
        const char* name;
        const char* extension;
        const char* withoutExtension;
    } const cases[] = {
        {"test/map/10075.png", "test/map/", "10075", "png", "test/map/10075"},
        {"/a/10075.png.bak", "/a/", "10075.png", "bak", "/a/10075.png"},
        {"bare", "", "bare", "", "bare"},
        {"a/dot.", "a/", "dot", "", "a/dot"},
        {"path/aa/", "path/", "", "", "path/aa/"},
    };
    for (const auto& c : cases) {
        EXPECT_EQ(QVFileUtil::getParent(c.path), c.parent) << c.path;
        EXPECT_EQ(QVFileUtil::getFileNameFromPathWithoutExtension(c.path), c.name) << c.path;
        EXPECT_EQ(QVFileUtil::getFileExtension(c.path), c.extension) << c.path;
        EXPECT_EQ(QVFileUtil::getPathWithoutExtension(c.path), c.withoutExtension) << c.path;
    }
    EXPECT_FALSE(QVFileUtil::isFileNameMatchExtension("a.PNG", "png"));
}
