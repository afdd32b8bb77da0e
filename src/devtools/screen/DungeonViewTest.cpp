/*
 * Shows dungeon windows with sample data from the mock world and the game tables. Simple windows
 * are opened straight from the menu, with a helper that fills them where needed. Entries that need
 * several views, or state in CWorld, go through the private methods. The helpers that take
 * arguments return closures, so one function can prepare several views with different values.
 */
#include "devtools/screen/DungeonViewTest.h"

#include "devtools/mock/TAVMock.h"
#include "game/data/tables/CGameData.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/data/tables/TableRows.h"
#include "game/data/world/TAVDungeon.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/view/dungeon/DungeonEnterView.h"
#include "game/view/dungeon/PanelCellDungeonList.h"
#include "game/view/dungeon/PanelCellDungeonProgressMenu.h"
#include "game/view/dungeon/PanelDungeonBase.h"
#include "game/view/dungeon/PanelDungeonLotteryButton.h"
#include "game/view/dungeon/PanelDungeonProgressMenu.h"
#include "game/view/dungeon/TAVDungeonLotteryPopupView.h"
#include "game/view/dungeon/TAVDungeonProgressPopupView.h"
#include "game/view/schedule/ScheduleView.h"
#include "game/world/CWorld.h"

namespace {

constexpr int kDungeon = 1;

// The closure copies the level and the place, because it runs after this function has returned and
// the reference to the place may be gone by then. The row for the level is looked up only when the
// closure runs.
auto showLevel(int level, const engine::Point& place) {
    return [level, place](PanelDungeonProgressMenu* row) {
        row->setPosition(place);
        row->setData(TAVGameDB::instance()->getDungeonLevel(kDungeon, level));
    };
}

auto showCardFaceDown(bool isSelected, const engine::Point& place) {
    return [isSelected, place](PanelDungeonLotteryButton* card) {
        card->setPosition(place);
        card->setSelected(isSelected);
        card->refreshView();
    };
}

// An opened card needs its item and count as well as the flag. Like the face-down cards, it is
// refreshed last, after its state is set.
void showCardFaceUp(PanelDungeonLotteryButton* card) {
    constexpr int kItem = 100001, kCount = 15;
    card->setPosition(200, 600);
    card->setOpened(true);
    card->setItem(kItem, kCount);
    card->refreshView();
}

// Picks cards 1, 3 and 5 before handing over the rewards. The reward list is flat, an item id
// followed by its count, so its six numbers describe three rewards.
void showReward(TAVDungeonLotteryPopupView* popup) {
    for (const int card : {1, 3, 5}) popup->setSelectIndex(card);
    popup->setLotteryReward({100001, 1, 100002, 2, 100003, 3});
}

void showDungeons(PanelCellDungeonListTable* table) {
    constexpr int kLevel = 20, kAnyRebornMap = 0;
    TableRows<TAVDungeon> dungeons;
    CGameData::instance()->getDisplayDungeonList(&dungeons, kLevel, kAnyRebornMap);
    table->updateDungeonList(dungeons);
}

}  // namespace

DungeonViewTest::DungeonViewTest() {
    TAVMock::setupWorld();
    createTestMenu({
        {"dungeonProgressMenu", [this] { openLevels(); }},
        {"dungeonLotteryButton", [this] { openCards(); }},
        {"dungeonProgressView", [this] { addChildToDisplay(TAVDungeonProgressPopupView::create(kDungeon)); }},
        opens<TAVDungeonLotteryPopupView>("dungeonLotteryView", &TAVDungeonLotteryPopupView::refreshView),
        opens<TAVDungeonLotteryPopupView>("dungeonLotteryViewOpened", showReward),
        opensList<PanelCellDungeonListTable>("cellDungeonList", showDungeons),
        opens<PanelDungeonBase>("dungeonBaseView"),
        opens<ScheduleView>("scheduleView"),
        {"dungeonEnterPopupView", [this] { openEntrance(); }},
    });
}

// Puts a map with dungeon 1 and reached level 2 into the shared CWorld before the rows are made,
// so that they can find it there. The two rows then show levels 1 and 2, 100 units apart.
void DungeonViewTest::openLevels() {
    constexpr int8_t kReached = 2;
    const engine::Ref<TAVMapInfo> map = engine::adopt(new TAVMapInfo);
    map->dungeon = {kDungeon, kReached};
    CWorld::instance()->setTAVMapInfo(map);
    open<PanelDungeonProgressMenu>(showLevel(1, {0, 200}));
    open<PanelDungeonProgressMenu>(showLevel(2, {0, 300}));
}

void DungeonViewTest::openCards() {
    constexpr bool kSelected = true;
    open<PanelDungeonLotteryButton>(showCardFaceDown(!kSelected, {200, 200}));
    open<PanelDungeonLotteryButton>(showCardFaceDown(kSelected, {200, 400}));
    open<PanelDungeonLotteryButton>(showCardFaceUp);
}

void DungeonViewTest::openEntrance() {
    open<DungeonEnterView>();
    open<PanelCellDungeonProgressMenu>();
}
