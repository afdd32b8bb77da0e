/*
 * Checks when pages of records are asked for and how the answers are gathered in a list. browse()
 * starts anew and asks for the first page, listMoved() asks for the next one when the list comes
 * to its end, and the fixture's answer() plays the server by passing goods with chosen ids to
 * show(). Requests are written to asked, so a test can compare their whole sequence. Records are
 * told apart by m_id.
 */
#include "game/view/list/PagedRecords.h"

#include <gmock/gmock.h>

#include "game/view/trade/PanelCellTradeGoodTable.h"
#include "platform/engine/control/TableView.h"
#include "tests/support/GameTables.h"
#include "tests/support/Screen.h"
#include "tests/support/TradeGood.h"
#include "tests/support/ViewTest.h"

using testing::ElementsAre;

namespace {

/// Goods in a list, and which pages of them were asked for.
class PagedRecordsTest : public ViewTest {
protected:
    static constexpr bool kAtTheEnd = true;

    using Page = std::vector<engine::Ref<TAVTradeGood>>;

    // Both ends are included. A last id below the first gives an empty page, as page(1, 0) does
    // for the end of the goods.
    static Page page(int32_t first, int32_t last) {  ///< With these ids.
        constexpr int32_t kApple = 4001;
        Page goods;
        for (int32_t id = first; id <= last; ++id) goods.push_back(tradeGood(id, kApple, 1, 100));
        return goods;
    }
    void answer(int32_t first, int32_t last) { goods.show(page(first, last), *list, TradeType::Browsed); }
    std::vector<int32_t> listed() const {
        std::vector<int32_t> ids;
        // The first index without data ends the loop.
        for (int i = 0; const PanelCellTradeGoodData* row = list->getDataByIndex(i); ++i)
            ids.push_back(row->getTradeGood()->m_id);
        return ids;
    }

    const GameTables tables;
    std::vector<int32_t> asked;
    // The callback writes to asked, which is declared earlier and so exists before it and outlives
    // it.
    PagedRecords<TAVTradeGood> goods{&TAVTradeGood::m_id, [this](int32_t page) { asked.push_back(page); }};
    PanelCellTradeGoodTable* list = addListTo<PanelCellTradeGoodTable>(*scene, {0, 0, 440, 140});
};

}  // namespace

TEST_F(PagedRecordsTest, AsksOnceEachTimeTheListComesToItsEnd) {
    goods.browse();
    // Page 1 is already on its way from browse(), so reaching the end adds no request.
    goods.listMoved(kAtTheEnd);
    EXPECT_THAT(asked, ElementsAre(1));
    answer(1, 8);
    goods.listMoved(!kAtTheEnd);
    goods.listMoved(kAtTheEnd);
    // Staying at the end asks for nothing; the list has to leave it and come back.
    goods.listMoved(kAtTheEnd);
    EXPECT_THAT(asked, ElementsAre(1, 2));
    goods.listMoved(!kAtTheEnd);
    goods.listMoved(kAtTheEnd);
    EXPECT_THAT(asked, ElementsAre(1, 2, 2)) << "the answer may be lost";

    answer(9, 9);
    // Page 2 was asked for twice, so two answers come. The repeat must neither end the browsing
    // nor advance the page number again: the next request is for 3.
    answer(9, 9);
    goods.listMoved(!kAtTheEnd);
    goods.listMoved(kAtTheEnd);
    EXPECT_THAT(asked, ElementsAre(1, 2, 2, 3)) << "both have come";
    answer(1, 0);
    EXPECT_TRUE(goods.isOver());
    goods.listMoved(!kAtTheEnd);
    goods.listMoved(kAtTheEnd);
    EXPECT_EQ(asked.size(), 4u) << "there are no more";
    goods.browse();
    EXPECT_EQ(asked.back(), 1);

    answer(1, 8);
    answer(5, 8);
    EXPECT_TRUE(goods.isOver()) << "a page with nothing new, as others have gone";
}

TEST_F(PagedRecordsTest, AsksForWhatIsBehindTheLastRecord) {
    constexpr int32_t kNothing = 0;
    // Here the callback gets the last record instead of a page number, and null at the beginning.
    // After ids 1 to 8 it gets 8, after 9 to 12 it gets 12.
    const auto ask = [&](const TAVTradeGood* last) { asked.push_back(last ? last->m_id : kNothing); };
    PagedRecords<TAVTradeGood> all{&TAVTradeGood::m_id, ask};
    all.browse();
    all.add(page(1, 8));
    all.browseNext();
    all.add(page(9, 12));
    all.browseNext();
    all.browse();
    EXPECT_THAT(asked, ElementsAre(kNothing, 8, 12, kNothing));
}

TEST_F(PagedRecordsTest, AddsBelowWhatThePlayerSeesAndFillsTheListAnew) {
    auto* table = Screen::foremost<engine::TableView>();
    // The least offset changes as the content grows, so the distance from it is compared, not the
    // offset itself.
    const auto wayFromTheTop = [table] { return table->contentOffset().y - table->minOffset().y; };
    answer(1, 8);
    EXPECT_EQ(wayFromTheTop(), 0);
    table->setContentOffset({0, 30});  // pulled beyond the end
    const float way = wayFromTheTop();
    // Ids 7 and 8 are there already, so only 9 to 12 are added.
    answer(7, 12);
    EXPECT_THAT(listed(), ElementsAre(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12));
    EXPECT_EQ(wayFromTheTop(), way);

    goods.browse();
    EXPECT_EQ(listed().size(), 12u) << "until the answer is there";
    answer(3, 5);
    EXPECT_THAT(listed(), ElementsAre(3, 4, 5));
    EXPECT_EQ(wayFromTheTop(), 0);
}
