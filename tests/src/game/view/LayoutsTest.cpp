/*
 * Runs every registered layout check against the packed world and gathers the messages in one
 * list, so that a failure shows all faults at once.
 */
#include <gmock/gmock.h>

#include "engine/gui/LayoutBindings.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/PackedWorld.h"

TEST(Layouts, HaveAllThatTheirViewsBind) {
    engine::TestDriver::start();
    engine::Files::setPackageRoot(packedWorld() / "package");
    std::vector<std::string> faults;
    for (const LayoutCheck::Check& check : LayoutCheck::all()) {
        const std::vector<std::string> found = check();
        faults.insert(faults.end(), found.begin(), found.end());
    }
    // The root is global, so later tests would otherwise read the packed world.
    engine::Files::setPackageRoot(".");
    // The view of LayoutViewTest, which writes its layout itself.
    EXPECT_THAT(faults, testing::ElementsAre("ask.paneli can't be read"));
}
