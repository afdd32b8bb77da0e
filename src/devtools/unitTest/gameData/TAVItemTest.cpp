/*
 * Prints what TAVBag answers about item lists, filters, types and counts. There are no checks, so
 * a wrong answer shows only in the log and somebody has to read it. Two cases ask the shared
 * TAVBag instance, while the other two hand mock items straight to static functions.
 */
#include "game/data/item/TAVBag.h"

#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVMock.h"
#include "platform/engine/base/Log.h"

using engine::formatted;
using engine::log;

// The first case fills the bag that the other cases use.
SUITE(TAVItem) {
    /// Items have no key "pos", so all of them get the default slot.
    TAVBag::ItemList createSampleItems() {
        constexpr std::pair<int, int> kItems[] = {{200004, 0}, {4001, 31}, {50030, 33}, {50598, 34}};
        TAVBag::ItemList items;
        // Each pair becomes a text for the mock, such as "id=4001,pos=31" for the second one.
        for (const auto& [id, pos] : kItems)
            items.push_back(TAVMock::createPlayerItem(formatted("id=%d,pos=%d", id, pos)));
        return items;
    }

    TEST(Hello) {
        log("Hello TAVItem");
        TAVMock::setupWorld();
    }

    TEST(getItemList) {
        log("Hello getItemList");
        TAVBag::ItemList items;
        TAVBag::instance()->getItemList(0, items);
        log("count=%ld", static_cast<long>(items.size()));
        for (TAVPlayerItem* item : items) log("%s", item->toString().c_str());
    }

    TEST(matchFilter) {
        log("Hello matchFilter");
        for (TAVPlayerItem* item : createSampleItems())
            log("%s\ttype0=%d type1=%d ", item->toString().c_str(), TAVBag::matchFilter(item, 0),
                TAVBag::matchFilter(item, 1));
    }

    TEST(getPlayerItemType) {
        log("getPlayerItemType");
        for (TAVPlayerItem* item : createSampleItems())
            log("%s type=%d", item->toString().c_str(), TAVBag::getPlayerItemType(item));
    }

    TEST(getItemCount) {
        log("getItemCount");
        // The map is sorted by key, so the lines come out in rising order of item id.
        std::map<int32_t, int> counts;
        TAVBag::instance()->getItemCount(0, counts);
        for (const auto& [id, count] : counts) log("ItemID=%d count=%d", id, count);
    }
}
