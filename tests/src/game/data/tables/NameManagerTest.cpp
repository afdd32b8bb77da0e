/*
 * Loads small name files from a temporary package and checks how NameManager joins a given name
 * with a surname.
 */
#include "game/data/tables/NameManager.h"

#include <gtest/gtest.h>

#include "platform/engine/base/Files.h"
#include "tests/support/TemporaryFolder.h"

TEST(NameManager, JoinsAGivenNameAndASurname) {
    const TemporaryFolder package;
    const std::string oldRoot = engine::Files::packageRoot();
    engine::Files::setPackageRoot(package.path());

    // The first line of malename is not used as a name and blank lines are skipped, so the first
    // case can only give Tom. A list without names adds nothing.
    struct {
        const char* surnames;
        const char* maleNames;
        const char* name;
    } const cases[] = {
        {"Hill\n", "first line\n\nTom\n", "TomHill"},
        {"Hill", "first line", "Hill"},
        {"", "first line\nTom", "Tom"},
    };
    for (const auto& c : cases) {
        package.write("game/name/surname", c.surnames);
        package.write("game/name/malename", c.maleNames);
        NameManager::instance()->load();
        EXPECT_EQ(NameManager::instance()->getRandomName(true), c.name);
    }
    EXPECT_EQ(NameManager::instance()->getRandomFemaleName(), "") << "the file is missing";

    engine::Files::setPackageRoot(oldRoot);
}
