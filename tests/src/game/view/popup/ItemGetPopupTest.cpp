/*
 * Checks where the popup puts the icons of what was received, and that its button takes it off the
 * stage. One popup is made for each test and filled through updateViewWithData, either with a list
 * of items or with a single one and its experience. Places are measured from the middle of the
 * content layer, so the expected numbers are symmetrical around zero.
 */
#include "game/view/popup/ItemGetPopup.h"

#include <gmock/gmock.h>

#include "game/view/item/PanelItemIconNew.h"
#include "game/view/popup/PanelItemGetPop.h"
#include "platform/engine/control/Button.h"
#include "tests/support/GameTables.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/ViewTest.h"

using engine::Ref;
using engine::TestDriver;
using testing::ElementsAre;
using testing::ElementsAreArray;

namespace {

constexpr int kApple = 4001;

class ItemGetPopupTest : public ViewTest {
protected:
    ItemGetPopupTest() {
        popup = ItemGetPopup::createView();
        scene->addChild(popup);
    }

    /// The middle of each icon, from the middle of the popup, and its lower edge.
    std::vector<std::pair<int, int>> iconPlaces() const {
        std::vector<std::pair<int, int>> places;
        const float middle = popup->getContentLayer()->contentSize().width / 2;
        for (const PanelItemIconNew* icon : shown<PanelItemIconNew>(popup)) {
            // The x of an icon is its left edge, so half its width leads to its middle. The pair
            // holds whole numbers, and fractions are cut off.
            places.emplace_back(icon->x() + icon->contentSize().width / 2 - middle, icon->y());
        }
        return places;
    }

    // The tables are loaded before the constructor's body creates the popup.
    const GameTables tables;
    Ref<ItemGetPopup> popup;
};

}  // namespace

TEST_F(ItemGetPopupTest, LaysItemsOutInOneRowOrTwo) {
    using Places = std::vector<std::pair<int, int>>;
    // Icons stand 64 apart. Up to four share one row at 110; with six or eight, five fill the
    // lower row at 70 and the rest are centred at 140, so 8 gives three above, at -64, 0 and 64.
    const Places lowerRow = {{-128, 70}, {-64, 70}, {0, 70}, {64, 70}, {128, 70}};
    const auto withUpperRow = [&lowerRow](const Places& upperRow) {
        Places all = lowerRow;
        all.insert(all.end(), upperRow.begin(), upperRow.end());
        return all;
    };
    const std::pair<int, Places> cases[] = {
        {0, {}},
        {1, {{0, 110}}},
        {4, {{-96, 110}, {-32, 110}, {32, 110}, {96, 110}}},
        {6, withUpperRow({{0, 140}})},
        {8, withUpperRow({{-64, 140}, {0, 140}, {64, 140}})},
    };
    // The same popup is filled each time, so an icon left over from the count before would show up
    // here.
    for (const auto& [count, places] : cases) {
        popup->updateViewWithData(std::vector<std::vector<int>>(count, {kApple, 3}));
        EXPECT_THAT(iconPlaces(), ElementsAreArray(places)) << count;
    }
}

TEST_F(ItemGetPopupTest, GoesAsAWholeWhenItIsRead) {
    popup->updateViewWithData(kApple, 3, 1280, 3600);
    EXPECT_THAT(shownTexts(popup->getContentLayer()), ElementsAre("3", "烤苹果", "经验", "1280", "确定"));

    TestDriver::frames(20);
    for (engine::Button* button : shown<engine::Button>(popup)) {
        if (button->title() == "确定") TestDriver::tap(button);
    }
    // The popup itself has to leave its parent. Hiding the content alone would not be enough.
    EXPECT_EQ(popup->parent(), nullptr);
}
