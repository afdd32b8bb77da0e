/*
 * Checks that a random male name is a surname followed by a given name, using name files with at
 * most one usable entry each so that chance has no say. The package root is global, so the test
 * points it at its own folder and restores the old one at the end.
 */
#include "game/data/NameManager.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>

#include "platform/engine/base/Files.h"

namespace fs = std::filesystem;

TEST(NameManager, JoinsAGivenNameAndASurname) {
    const fs::path folder = fs::temp_directory_path() / ("names" + std::to_string(getpid()));
    const std::string oldRoot = engine::Files::packageRoot();
    fs::create_directories(folder / "game/name");
    engine::Files::setPackageRoot(folder);

    struct {
        const char* surnames;
        // The first line never becomes a name and blank lines don't count, so "first
        // line\n\nTom\n" leaves just Tom.
        const char* maleNames;
        const char* name;
    } const cases[] = {
        {"Hill\n", "first line\n\nTom\n", "TomHill"},
        {"Hill", "first line", "Hill"},
        {"", "first line\nTom", "Tom"},
    };
    for (const auto& c : cases) {
        // The temporary stream closes at the end of the statement, so load() finds the text fully
        // written.
        std::ofstream(folder / "game/name/surname") << c.surnames;
        std::ofstream(folder / "game/name/malename") << c.maleNames;
        NameManager::instance()->load();
        EXPECT_EQ(NameManager::instance()->getRandomName(true), c.name);
    }
    EXPECT_EQ(NameManager::instance()->getRandomFemaleName(), "") << "the file is missing";

    engine::Files::setPackageRoot(oldRoot);
    fs::remove_all(folder);
}
