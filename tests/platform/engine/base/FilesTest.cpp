/*
 * Checks how files are found and read below a package root, using a small package in a temporary
 * folder. Each test starts with that root and one search path, and the root goes back to the
 * working folder afterwards because it is shared by the whole program.
 */
#include "platform/engine/base/Files.h"

#include <gtest/gtest.h>

#include <memory>

#include "tests/support/TemporaryFolder.h"

using namespace engine;

namespace {

/// The text of the file, or "absent".
std::string read(const std::string& name, const char* mode = "rb") {
    // Starts at 99 to show that a failed read sets the size to 0. An empty file differs from an
    // absent one by its pointer, which isn't null.
    size_t size = 99;
    const std::unique_ptr<unsigned char[]> bytes(Files::read(name, mode, size));
    if (!bytes) return size == 0 ? "absent" : "no bytes, but a size";
    return {reinterpret_cast<const char*>(bytes.get()), size};
}

class FilesTest : public testing::Test {
protected:
    void SetUp() override {
        // The explicit length keeps the zero byte, at which a plain literal would end.
        m_package.write("game/gui/panelResources/x.png", std::string("a\0b", 3));
        m_package.write("game/empty.txt", "");
        Files::setPackageRoot(m_package.path());
        Files::addSearchPath("game/gui");
    }

    void TearDown() override { Files::setPackageRoot("."); }

    const TemporaryFolder m_package;
};

}  // namespace

TEST_F(FilesTest, FindsOneFileByAllItsNames) {
    const std::string path = m_package.path("game/gui/panelResources/x.png");
    for (const char* name : {"game/gui/panelResources/x.png", "panelResources/x.png", path.c_str()}) {
        EXPECT_TRUE(Files::exists(name)) << name;
        EXPECT_EQ(Files::fullPath(name), path);
        EXPECT_EQ(read(name), std::string("a\0b", 3)) << name;
    }
    EXPECT_EQ(Files::fullPath("panelResources"), m_package.path("game/gui/panelResources"))
        << "folders have paths too";
    // Only the folder of the second name matters: there is no y.png.
    EXPECT_EQ(Files::fullPathBeside("x.png", "panelResources/y.png"), path);
}

TEST_F(FilesTest, TellsAnAbsentFileFromAnEmptyOneAndRemembersNeither) {
    EXPECT_EQ(read("game/empty.txt"), "");
    for (const char* name : {"", "new.txt", "game", "/no/such/file"}) EXPECT_EQ(read(name), "absent") << name;
    EXPECT_EQ(Files::fullPath("new.txt"), "new.txt");

    // The name was looked up in vain above, so a remembered miss would show here.
    m_package.write("new.txt", "now");
    EXPECT_EQ(read("new.txt", "r"), "now");
    EXPECT_EQ(read("new.txt", "w"), "now") << "reading never changes a file";
    EXPECT_EQ(read("new.txt"), "now");
}
