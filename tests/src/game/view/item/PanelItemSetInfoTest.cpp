/*
 * Shows the set view for worn items and checks its texts, colours and height. The constructor
 * wears a hat and a sword; showWorn() then fills the one shared view from a slot of the bag. Names
 * of set pieces and the lines for a number of pieces are yellow when they hold and grey when they
 * don't.
 */
#include "game/view/item/PanelItemSetInfo.h"

#include <gmock/gmock.h>

#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/VillageViews.h"

using testing::Contains;
using testing::Not;
using testing::StartsWith;

namespace {

constexpr int32_t kHat = 100021, kCoat = 100022, kSword = 100020;  // the sword belongs to no set
constexpr engine::Color3 kHolds{255, 255, 0}, kDoesNot{128, 128, 128};

class PanelItemSetInfoTest : public VillageViews {
protected:
    PanelItemSetInfoTest() {
        wear(kHat, 0);
        wear(kSword, 3);
        scene->addChild(view);
    }

    static void wear(int32_t itemID, int slot) {
        const TAVItem* row = CGameData::instance()->getItem(itemID);
        TAVBag::instance()->setItem(engine::adopt(new TAVPlayerItem(row, 1, slot)));
    }
    void showWorn(int16_t slot) {
        view->refreshItemSetInfoView(TAVBag::instance()->getPlayerItemBySlotPos(slot));
    }
    // The first shown label with this beginning decides. Without one the test is marked as failed
    // but runs on with a default colour.
    engine::Color3 colorOf(const std::string& start) const {
        for (const engine::Label* label : shown<engine::Label>(view))
            if (label->getString().starts_with(start)) return label->color();
        ADD_FAILURE() << "nothing starts with " << start;
        return {};
    }

    const engine::Ref<PanelItemSetInfo> view = PanelItemSetInfo::createView();
};

}  // namespace

TEST_F(PanelItemSetInfoTest, TellsWhatTheSetGivesForWhatIsWorn) {
    const std::string coat = CGameData::instance()->getItem(kCoat)->name;
    TAVBag::instance()->getPlayerItemBySlotPos(0)->improveLevel = 2;
    showWorn(0);
    EXPECT_THAT(shownTexts(view), Contains(StartsWith("魔防: +")));
    EXPECT_EQ(colorOf(CGameData::instance()->getItem(kHat)->name), kHolds);
    EXPECT_EQ(colorOf(coat), kDoesNot);
    EXPECT_EQ(colorOf("(2)"), kDoesNot);

    wear(kCoat, 1);
    // The view is filled again after the change. Hat and coat make two pieces, so "(2)" turns
    // yellow while "(4)" stays grey.
    showWorn(0);
    EXPECT_EQ(colorOf(coat), kHolds);
    EXPECT_EQ(colorOf("(2)"), kHolds);
    EXPECT_EQ(colorOf("(4)"), kDoesNot);
}

TEST_F(PanelItemSetInfoTest, IsNoHigherThanItsTexts) {
    showWorn(0);
    const float withSet = view->contentSize().height;
    // The same view now gets the sword, so it has to shrink again and can't keep the height it had
    // for the hat.
    showWorn(3);
    EXPECT_THAT(shownTexts(view), Not(Contains(StartsWith("("))));
    EXPECT_LT(view->contentSize().height, withSet / 2);
}
