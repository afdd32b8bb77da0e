/*
 * Opens the item popup with two items, presses one by its name and checks that the listener gets
 * that very object and that the popup is gone.
 */
#include "game/view/item/PlayerItemPopup.h"

#include <gmock/gmock.h>

#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/data/tables/CGameData.h"
#include "tests/support/GameTables.h"
#include "tests/support/Screen.h"
#include "tests/support/ViewTest.h"

namespace {

class Chooser : public engine::Object, public PlayerItemClickListener {
public:
    void onPlayerItemClick(TAVPlayerItem* item) override { chosen = item; }
    // A Ref, so the item is still held when it is compared after the popup has closed.
    engine::Ref<TAVPlayerItem> chosen;
};

using PlayerItemPopupTest = ViewTest;

}  // namespace

TEST_F(PlayerItemPopupTest, TellsWhatWasChosenAndCloses) {
    const GameTables tables;
    const auto chooser = engine::adopt(new Chooser);
    const auto apple = engine::adopt(new TAVPlayerItem(CGameData::instance()->getItem(4001), 3, 20));
    const auto sword = engine::adopt(new TAVPlayerItem(CGameData::instance()->getItem(100000), 1, 21));
    PlayerItemPopup::open("装备", {apple, sword}, chooser.get());
    engine::TestDriver::frame();
    EXPECT_TRUE(Screen::shows("装备"));
    // Pressing the second item shows that the choice follows the press and isn't just the first
    // entry.
    Screen::press(sword->getItem()->name);
    EXPECT_EQ(chooser->chosen, sword);
    EXPECT_FALSE(Screen::foremost<PlayerItemPopup>());
}
