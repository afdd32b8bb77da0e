#include "platform/engine/base/Files.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>
#include <memory>

using namespace engine;
namespace fs = std::filesystem;

namespace {

void write(const fs::path& path, const std::string& text) {
    fs::create_directories(path.parent_path());
    std::ofstream(path, std::ios::binary) << text;
}

/// The text of the file, or "absent".
std::string read(const std::string& name, const char* mode = "rb") {
    size_t size = 99;
    const std::unique_ptr<unsigned char[]> bytes(Files::read(name, mode, size));
    if (!bytes) return size == 0 ? "absent" : "no bytes, but a size";
    return {reinterpret_cast<const char*>(bytes.get()), size};
}

}  // namespace

class FilesTest : public testing::Test {
protected:
    void SetUp() override {
        write(m_root / "game/gui/panelResources/x.png", std::string("a\0b", 3));
        write(m_root / "game/empty.txt", "");
        Files::setPackageRoot(m_root);
        Files::addSearchPath("game/gui");
    }

    void TearDown() override {
        fs::remove_all(m_root);
        Files::setPackageRoot(".");
    }

    fs::path m_root = fs::path(testing::TempDir()) / ("files-" + std::to_string(getpid()));
};

TEST_F(FilesTest, FindsOneFileByAllItsNames) {
    const std::string path = m_root / "game/gui/panelResources/x.png";
    for (const char* name : {"game/gui/panelResources/x.png", "panelResources/x.png", path.c_str()}) {
        EXPECT_TRUE(Files::exists(name)) << name;
        EXPECT_EQ(Files::fullPath(name), path);
        EXPECT_EQ(read(name), std::string("a\0b", 3)) << name;
    }
    EXPECT_EQ(Files::fullPath("panelResources"), m_root / "game/gui/panelResources")
        << "folders have paths too";
    EXPECT_EQ(Files::fullPathBeside("x.png", "panelResources/y.png"), path);
}

TEST_F(FilesTest, TellsAnAbsentFileFromAnEmptyOneAndRemembersNeither) {
    EXPECT_EQ(read("game/empty.txt"), "");
    for (const char* name : {"", "new.txt", "game", "/no/such/file"}) EXPECT_EQ(read(name), "absent") << name;
    EXPECT_EQ(Files::fullPath("new.txt"), "new.txt");

    write(m_root / "new.txt", "now");
    EXPECT_EQ(read("new.txt", "r"), "now");
    EXPECT_EQ(read("new.txt", "w"), "now") << "reading never changes a file";
    EXPECT_EQ(read("new.txt"), "now");
}
