/*
 * Feeds a TAVRankView directly with lists made by hand and checks what it then shows or sends,
 * without a server's answer. The fixture puts one view into the village scene, and the tests go
 * through its pages: challenge, ranking, exchange and fight log. A page is chosen by pressing its
 * tab where needed, filled by a refresh call, and mostly given a frame or two before the texts are
 * read. The player's name and fame are shared with the view through the fixture's player.
 */
#include "game/view/rank/TAVRankView.h"

#include <gmock/gmock.h>

#include "game/data/battle/TAVBattleLog.h"
#include "game/data/battle/TAVLadder.h"
#include "game/data/item/TAVShopItem.h"
#include "game/view/rank/PanelRankBattlePet.h"
#include "platform/engine/draw/Sprite.h"
#include "tests/support/Press.h"
#include "tests/support/RequestsBy.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/VillageViews.h"

using engine::Ref;
using engine::TestDriver;
using testing::AllOf;
using testing::Contains;
using testing::Not;

namespace {

class RankView : public VillageViews {
protected:
    // The view member is initialised before this body runs, so it already exists when it is added
    // to the scene. The name matters for the fight log, which words a fight by the side the player
    // was on.
    RankView() {
        player->m_name = "小麦";
        scene->addChild(view);
    }

    // Both ends are included: ladder(9, 13) gives five entries, named 第9 to 第13. An end below the
    // start gives an empty list.
    static std::vector<Ref<TAVLadder>> ladder(int16_t first, int16_t last) {
        std::vector<Ref<TAVLadder>> entries;
        for (int16_t rank = first; rank <= last; ++rank) {
            entries.push_back(engine::adopt(new TAVLadder));
            entries.back()->rank = rank;
            entries.back()->name = "第" + std::to_string(rank);
            // The zero leaves a gap between two pets, so the strip of pets has to cope with an
            // empty place in the middle.
            entries.back()->petList = {10001, 0, 10002};
        }
        return entries;
    }

    /// What the lit row of the list begins with.
    static std::string litRow() {
        // A lit button without a title marks the chosen row, while lit buttons with a title are
        // passed over. The row's first text is its rank, such as "9", so the parent must show at
        // least one text.
        for (const engine::Button* button :
             shown<engine::Button>(engine::Director::instance()->runningScene()))
            if (button->isHighlighted() && button->title().empty())
                return shownTexts(button->parent()).front();
        return "none";
    }

    const Ref<TAVRankView> view = TAVRankView::createView();
};

}  // namespace

TEST_F(RankView, SelectsTheFirstOpponentOfEachList) {
    // The second argument counts the challenges already used: 25 - 3 = 22 are left.
    view->refreshChallengeLadderView(ladder(9, 13), 3);
    TestDriver::frames(2);
    EXPECT_THAT(shownTexts(scene), Contains("22/25"));
    EXPECT_EQ(litRow(), "9");
    pressWhatSays("第12");
    TestDriver::frames(2);
    EXPECT_EQ(litRow(), "12");
    // Rank 12 was chosen and is in this list too, yet the choice must go back to the first entry,
    // 8.
    view->refreshChallengeLadderView(ladder(8, 12), 4);
    TestDriver::frames(2);
    EXPECT_EQ(litRow(), "8");
    view->refreshChallengeLadderView({}, 4);
    TestDriver::frames(2);
    EXPECT_EQ(litRow(), "none");
}

TEST_F(RankView, ChallengesNobodyWithoutARank) {
    constexpr int kLadder = 55;
    const auto challenge = [] { pressWhatSays("挑战"); };
    TestDriver::frames(2);
    // The entry with rank 0 comes first and is therefore the chosen one, so the first press must
    // send nothing. Choosing 第1 makes the same press send one request.
    view->refreshChallengeLadderView(ladder(0, 1), 0);
    EXPECT_EQ(requestsBy(kLadder, challenge), 0);
    pressWhatSays("第1");
    EXPECT_EQ(requestsBy(kLadder, challenge), 1);
}

TEST_F(RankView, ShowsThePetsOfTheBestUntilTheNextTouch) {
    pressWhatSays("排行榜");
    view->refreshRankListView(ladder(1, 12), 0, 1'798'400'000);
    ASSERT_TRUE(pressWhatSays("角色名:第2"));
    TestDriver::frame();
    const std::vector<PanelRankBattlePet*> strips = shown<PanelRankBattlePet>(scene);
    ASSERT_EQ(strips.size(), 1);
    EXPECT_EQ(shown<engine::Sprite>(strips.front()).size(), 3);
    // With the strip open, this touch may only close it. The ranking must still be there
    // afterwards, so the tab beneath must not have reacted.
    pressWhatSays("记录");
    TestDriver::frame();
    EXPECT_TRUE(shown<PanelRankBattlePet>(scene).empty());
    EXPECT_THAT(shownTexts(scene), Contains("角色名:第2")) << "the touch went through";
}

TEST_F(RankView, TellsAlsoThatAGoodTakesNoFame) {
    constexpr int32_t kKey = 540011;
    const auto good = engine::adopt(new TAVShopItem);
    good->m_type = TAVShopItem::Exchange;
    good->m_itemID = kKey;
    player->m_fame = 30;
    pressWhatSays("兑换");
    view->refreshLadderExchangeView({good});
    TestDriver::frame();
    EXPECT_THAT(shownTexts(scene), AllOf(Contains("声望:0(当前30)"), Not(Contains("无"))));
    // A price of 0 is still written as a price, while -1 means that there is none and shows 无
    // instead.
    good->m_fame = -1;
    // No frame runs before the check, so this call itself has to change the texts.
    view->refreshLadderExchangeItemInfo();
    EXPECT_THAT(shownTexts(scene), AllOf(Contains("无"), Not(Contains(testing::HasSubstr("声望:")))));
}

TEST_F(RankView, TellsHowFightsHaveEnded) {
    const auto battle = [](const char* actor, const char* target, int8_t result) {
        const auto battle = engine::adopt(new TAVBattleLog);
        battle->id = 1;
        battle->actorName = actor;
        battle->actorRank = 4;
        battle->targetName = target;
        battle->targetRank = 5;
        battle->result = result;
        return battle;
    };
    // Result 1 is a failed challenge, 2 a successful one, and 3 leaves the outcome empty. With 2
    // the player ends on the rank of the own side: 4 as the challenger, 5 as the one challenged.
    view->refreshLadderBattleLogView({battle("小麦", "橡果", 1), battle("橡果", "小麦", 1),
                                      battle("小麦", "橡果", 2), battle("橡果", "小麦", 2),
                                      battle("小麦", "橡果", 3)});
    TestDriver::frames(2);
    std::vector<std::string> outcomes;
    // Each log text starts with a part in brackets, which is cut off up to the first ']'. Without
    // a ']' the position would wrap round to 0 and the whole text would stay.
    for (const std::string& text : shownTexts(scene))
        if (text.starts_with("[")) outcomes.push_back(text.substr(text.find(']') + 1));
    EXPECT_THAT(outcomes,
                testing::UnorderedElementsAre("你挑战橡果失败", "橡果挑战你失败", "你战胜了橡果,排名升为4",
                                              "橡果战胜了你,排名降为5", ""));
}
