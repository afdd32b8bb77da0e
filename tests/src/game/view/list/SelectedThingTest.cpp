/*
 * Plays one scene in four windows: fill the list, touch the coat, refill with fewer things and see
 * which row is lit. The table of windows says for each how to create it, how to fill it and what
 * it selects once the touched thing has gone. Rows are recognised by a text that begins with the
 * thing's name, so whatever a window lists has to show that name. The item ids serve as ids of
 * trade goods and territories too.
 */
#include <functional>
#include <optional>

#include "game/data/guild/TAVTerritory.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVShopItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/forge/ForgeImproveView.h"
#include "game/view/guild/PanelGuildBattleListView.h"
#include "game/view/shop/PanelShopBase.h"
#include "game/view/trade/PanelSell.h"
#include "platform/engine/control/Button.h"
#include "tests/support/Screen.h"
#include "tests/support/TradeGood.h"
#include "tests/support/VillageViews.h"

using engine::Ref;

namespace {

/// All that these windows list is called like something to wear.
using Things = std::vector<int32_t>;
constexpr int32_t kHat = 100021, kCoat = 100022, kSword = 100000;

std::string nameOf(int32_t thing) {
    return CGameData::instance()->getItem(thing)->name;
}

/// A record for each of them, as the server would send it anew.
template <class Record>
std::vector<Ref<Record>> recordsOf(const Things& things, const std::function<void(Record&, int32_t)>& fill) {
    std::vector<Ref<Record>> records;
    for (const int32_t thing : things) {
        // New objects for each filling, so a window that compared pointers would lose the
        // selection. Only the ids carry over.
        records.push_back(engine::adopt(new Record));
        fill(*records.back(), thing);
    }
    return records;
}

void wearOnly(const Things& things) {
    // The bag is emptied first, so a thing left out of the list is no longer worn.
    TAVBag::instance()->clear();
    for (const int32_t thing : things) {
        const TAVItem* row = CGameData::instance()->getItem(thing);
        TAVBag::instance()->setItem(
            engine::adopt(new TAVPlayerItem(row, 1, TAVBag::getEquipSlot(row->type))));
    }
}

// Holds the differences between the windows as functions on a plain node, so views of unrelated
// classes fit into one table and one loop.
struct Window {
    const char* name;
    std::function<engine::Node*()> create;
    std::function<void(engine::Node&, const Things&)> fill;
    int32_t selectedInstead;  ///< Once the selected thing has gone; 0 for nothing.
};

template <class View>
Window window(const char* name, void (*fill)(View&, const Things&), int32_t selectedInstead) {
    // Wraps the typed fill function. The cast to a reference throws if the node is of another
    // class. View has to be named in each call, as it can't be deduced from a lambda.
    return {name, [] { return View::createView(); },
            [fill](engine::Node& view, const Things& things) { fill(dynamic_cast<View&>(view), things); },
            selectedInstead};
}

const Window kWindows[] = {
    window<ForgeImproveView>(
        "forge",
        [](ForgeImproveView& view, const Things& things) {
            // The forge isn't handed a list: the bag is changed first, and then the view is told
            // to refresh.
            wearOnly(things);
            view.refreshItemList();
        },
        0),
    window<PanelShopBase>(
        "shop",
        [](PanelShopBase& view, const Things& things) {
            view.setShopItemList(recordsOf<TAVShopItem>(
                things, [](TAVShopItem& offer, int32_t thing) { offer.m_itemID = thing; }));
        },
        kSword),
    window<PanelSell>(
        "own goods",
        [](PanelSell& view, const Things& things) {
            std::vector<Ref<TAVTradeGood>> goods;
            // The thing is the id of the trade good as well as its item, so the good keeps its
            // identity from one filling to the next.
            for (const int32_t thing : things) goods.push_back(tradeGood(thing, thing, 1, 100));
            view.updateSellTable(goods);
        },
        kSword),
    window<PanelGuildBattleListView>(
        "territories",
        [](PanelGuildBattleListView& view, const Things& things) {
            view.refreshGuildBattleListView(
                recordsOf<TAVTerritory>(things, [](TAVTerritory& territory, int32_t thing) {
                    territory.id = thing;
                    // The name is what textAbout() looks for in the row.
                    territory.name = nameOf(thing);
                }));
        },
        kSword),
};

class SelectedThing : public VillageViews {
protected:
    // The bag is a singleton, so what the forge's filling put on would otherwise still be worn
    // after the test.
    ~SelectedThing() override { TAVBag::instance()->clear(); }

    /// The thing whose row is lit. Tabs are lit, too, but have a title.
    int32_t selected() const {
        engine::TestDriver::frames(2);
        // A row's button has no title, so the texts under its parent tell which thing it belongs
        // to. The result is 0 if no such button is lit.
        for (const engine::Button* button : shown<engine::Button>(scene))
            if (button->isHighlighted() && button->title().empty())
                for (const int32_t thing : {kHat, kCoat, kSword})
                    if (textAbout(thing, *button->parent())) return thing;
        return 0;
    }
    void touch(int32_t thing) const {
        // The shown text may be longer than the name, so the full text is looked up first and then
        // pressed. A failed assertion leaves only this method, and the test goes on.
        const std::optional<std::string> text = textAbout(thing, *scene);
        ASSERT_TRUE(text) << Screen::texts();
        Screen::press(*text);
    }
    static std::optional<std::string> textAbout(int32_t thing, const engine::Node& view) {
        for (const std::string& text : shownTexts(&view))
            if (text.starts_with(nameOf(thing))) return text;
        return {};
    }
};

}  // namespace

TEST_F(SelectedThing, StaysSelectedWhileOthersComeAndGo) {
    for (const Window& window : kWindows) {
        SCOPED_TRACE(window.name);
        const Ref<engine::Node> view = window.create();
        scene->addChild(view);
        window.fill(*view, {kHat, kCoat, kSword});
        touch(kCoat);
        EXPECT_EQ(selected(), kCoat);
        // The coat moves from the second place to the first, so a selection by row number would
        // now light the sword.
        window.fill(*view, {kCoat, kSword});
        EXPECT_EQ(selected(), kCoat);
        // With the coat gone, the forge selects nothing and the other windows take the sword, the
        // only thing left.
        window.fill(*view, {kSword});
        EXPECT_EQ(selected(), window.selectedInstead);
        // The next window shares the scene, and its search must not find these rows.
        view->removeFromParent();
    }
}
