/*
 * Checks the map from a layout's file name to its path, first filled from a given folder and then
 * from the package root.
 */
#include "game/view/PanelFileHelper.h"

#include <gmock/gmock.h>

#include "platform/engine/base/Files.h"
#include "platform/engine/phone/JavaSide.h"
#include "tests/support/TemporaryFolder.h"

using testing::ElementsAre;
using testing::Pair;

TEST(PanelFileHelper, KnowsWhereLayoutsLie) {
    // Two folders hold a row.paneli, but the map has one entry for each file name, here the one
    // from old. The png isn't listed.
    const TemporaryFolder package;
    package.write("game/gui/ask.paneli", "");
    package.write("game/gui/cells/row.paneli", "");
    package.write("game/gui/old/row.paneli", "");
    package.write("game/gui/panelResources/frame/board.png", "");

    PanelFileHelper::loadPanelFilePath(package.path("game/gui"));
    // A folder that doesn't exist adds nothing and leaves the earlier entries alone.
    PanelFileHelper::loadPanelFilePath(package.path("nowhere"));
    EXPECT_THAT(PanelFileHelper::panelFileMap(), ElementsAre(Pair("ask.paneli", "game/gui/ask.paneli"),
                                                             Pair("row.paneli", "game/gui/old/row.paneli")));
    PanelFileHelper::cleanPanelFileMap();
    EXPECT_TRUE(PanelFileHelper::panelFileMap().empty());

    ASSERT_TRUE(engine::JavaSide::start());
    engine::Files::setPackageRoot(package.path());
    PanelFileHelper::initPanelFilePathMap();
    engine::Files::setPackageRoot(".");
    // Lookups leave out the extension, and an unknown name gives an empty string.
    EXPECT_EQ(PanelFileHelper::getPanelFilePath("row"), "game/gui/old/row.paneli");
    EXPECT_EQ(PanelFileHelper::getPanelFilePath("nobody"), "");
}
