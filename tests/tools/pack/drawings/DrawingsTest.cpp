/*
 * Runs the drawing of pictures on lists in a temporary folder. One test puts a faulty line into a
 * small list and expects an exception that tells the file, the line and the reason. The other
 * draws a copy of a real list twice and compares both results byte by byte.
 */
#include "tools/pack/drawings/Drawings.h"

#include <gmock/gmock.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <iterator>
#include <stdexcept>
#include <string>

#include "tests/support/TemporaryFolder.h"

using testing::AllOf;
using testing::HasSubstr;
using testing::ThrowsMessage;

namespace fs = std::filesystem;

namespace {

class Drawings : public testing::Test {
protected:
    // The folder has to be there first, because fs::copy_file doesn't create the folders of its
    // target.
    Drawings() { fs::create_directories(m_folder / "lists"); }

    void drawList(const std::string& text) {
        m_temporary.write("lists/icons.txt", text);
        drawings::drawPictures(m_folder / "lists", m_folder / "out");
    }

    // Declared before m_folder, which is initialised from it.
    const TemporaryFolder m_temporary;
    const fs::path m_folder = m_temporary.path();
};

}  // namespace

TEST_F(Drawings, TellTheLineThatCannotBeDrawn) {
    const struct {
        const char* line;
        const char* reason;
    } kCases[] = {
        {"a.png 64x64", "a name, a size and a recipe"},
        {"a.png 64 sword", "no size"},
        {"a.png 64x64 swrod", "no recipe draws a \"swrod\""},
        {"../a.png 64x64 sword", "leaves the folder"},
        {"a.png 120x56 button wood=oakk", "no colour"},
        {"a.png 120x56 button wod=oak", "knows no \"wod\""},
        {"b.png 64x64 sword", "drawn twice"},
    };
    for (const auto& fault : kCases) {
        SCOPED_TRACE(fault.line);
        const std::string text = std::string("# Icons\nb.png 64x64 sword\n") + fault.line + "\n";
        EXPECT_THAT([&] { drawList(text); }, ThrowsMessage<std::runtime_error>(
                                                 AllOf(HasSubstr("icons.txt:3: "), HasSubstr(fault.reason))));
    }
}

TEST_F(Drawings, ComeOutTheSameEachTime) {
    const fs::path first = m_folder / "first", second = m_folder / "second";
    fs::copy_file("resources/drawings/frames.txt", m_folder / "lists/frames.txt");
    drawings::drawPictures(m_folder / "lists", first);
    drawings::drawPictures(m_folder / "lists", second);
    int count = 0;
    for (const auto& entry : fs::recursive_directory_iterator(first)) {
        if (!entry.is_regular_file()) continue;
        const fs::path path = fs::relative(entry.path(), first);
        std::ifstream one(entry.path(), std::ios::binary), other(second / path, std::ios::binary);
        // With both ends given, std::equal also compares the lengths. A file that is missing from
        // the second folder reads as empty and so differs from any picture with content.
        EXPECT_TRUE(std::equal(std::istreambuf_iterator<char>(one), {}, std::istreambuf_iterator<char>(other),
                               std::istreambuf_iterator<char>()))
            << path;
        ++count;
    }
    // Without a single file the loop would have compared nothing and the test would pass.
    EXPECT_GT(count, 0);
}
