/*
 * Adds invented items to the shared item tables, and makes player items that refer to them by id.
 * define() has to run before a view looks these ids up, because oneOfEach() sets an id without
 * asking the tables for it.
 */
#include "devtools/screen/SampleItems.h"

#include "devtools/mock/TAVMock.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "platform/engine/base/Log.h"

namespace {

/// Items that windows ask for by their ids.
constexpr const char* kNamed[] = {
    "id=1005,name=试用的钥匙,info=试试看，它什么都打不开。,bagIcon=53,quality=2",
    "id=10005,name=试用的符,info=带着它试试运气。,bagIcon=40,quality=3",
    "id=10120001,name=试用的礼盒,info=打开是空的，盒子倒很结实。,bagIcon=59,quality=3",
    "id=10720102,name=试用的信,info=信上写着：一二三，能看清吗？,bagIcon=55,quality=2",
    "id=32130305,name=试用的月饼,info=蜡做的，别咬。,bagIcon=57,quality=4",
    "id=41120205,name=试用的奖章,info=奖给每一个按下按钮的人。,bagIcon=56,quality=5",
    "id=63440101,name=试用的宝石,info=玻璃做的，可是很亮。,bagIcon=48,quality=4",
    "id=68040101,name=纽扣钱袋,info=里面真的是纽扣。,bagIcon=58,quality=2",
};

constexpr int kMaterial = 20;

}  // namespace

void SampleItems::define() {
    CGameData* tables = CGameData::instance();
    for (const char* text : kNamed) tables->addItem(TAVMock::createItem(text, kMaterial));
    constexpr int kPictures = 20, kQualities = 5;
    // Picture and quality follow from the id: item 7 gets bagIcon 27 and quality 1 + 7 % 5 = 3.
    // Qualities stay within 1 to 5, so item 5 gets quality 1.
    for (int id = 1; id <= COUNT; id++)
        tables->addItem(TAVMock::createItem(
            engine::formatted("id=%d,name=样品%d,info=货架上的第%d件样品。,bagIcon=%d,quality=%d", id, id, id,
                              kPictures + id, 1 + id % kQualities),
            kMaterial));
}

// Each call makes new objects, so callers can change their items without touching another list.
std::vector<engine::Ref<TAVPlayerItem>> SampleItems::oneOfEach() {
    std::vector<engine::Ref<TAVPlayerItem>> items;
    for (int id = 1; id <= COUNT; id++) {
        items.push_back(engine::adopt(new TAVPlayerItem));
        items.back()->itemID = id;
    }
    return items;
}
