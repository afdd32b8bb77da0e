/*
 * Checks the texts of the page with the player's values and buffs, without servers. Each test
 * changes the fields of the player, and textsNow then refreshes the view and collects what it
 * shows, because a changed field reaches the screen only through refreshView. The view lives
 * through a whole test, so the tests also see what a refresh leaves standing from the one before.
 */
#include "game/view/player/PanelPlayerStatNew.h"

#include <gmock/gmock.h>

#include "game/data/battle/TAVBuffModel.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVWorldBuff.h"
#include "game/view/player/PanelBufferIconScroll.h"
#include "platform/engine/control/ScrollView.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/VillageViews.h"

using testing::Contains;
using testing::ElementsAre;
using testing::IsSupersetOf;
using testing::Not;

namespace {

class PanelPlayerStatNewTest : public VillageViews {
protected:
    // The view is ready here, though it is declared further down: members are initialised before
    // the body of the constructor runs.
    PanelPlayerStatNewTest() { scene->addChild(view); }
    std::vector<std::string> textsNow() const {
        view->refreshView();
        return shownTexts(view);
    }

    const engine::Ref<PanelPlayerStatNew> view = PanelPlayerStatNew::createView();
};

// The time is what is left, in milliseconds. A buff without an end has -1.
engine::Ref<TAVWorldBuff> buffThatLasts(int32_t id, int64_t time) {
    auto buff = engine::adopt(new TAVWorldBuff);
    buff->m_id = id;
    buff->m_expireTime = time;
    return buff;
}

}  // namespace

TEST_F(PanelPlayerStatNewTest, ShowsWhatThePlayerIsGoodAt) {
    player->m_atkType = 2;
    player->m_baseAtkMelee = 71;
    player->m_baseAtkMagic = 82;
    // Energy may lie above the maximum. The same number then stands on both sides of the stroke,
    // so it never reads as more than full.
    player->m_energy = TAVGameCfg::MAX_ENERGY + 20;
    const std::string energy = std::to_string(player->m_energy);
    EXPECT_THAT(textsNow(), IsSupersetOf({std::string("0/1"), energy + "/" + energy, std::string("无"),
                                          std::string("魔攻:"), std::string("82")}));

    player->m_atkType = 3;  // nobody knows what that is: all stays as it was
    player->m_exp = 30;
    player->m_expMax = 120;
    player->m_ladderRank = 7;
    EXPECT_THAT(textsNow(), IsSupersetOf({"30/120", "7", "魔攻:", "82"}));

    player->m_atkType = 1;
    EXPECT_THAT(textsNow(), IsSupersetOf({"物攻：", "71"}));
}

TEST_F(PanelPlayerStatNewTest, ShowsBuffsAsLongAsTheyLast) {
    constexpr int64_t kMinute = 60'000, kDay = 24 * 60 * kMinute;
    constexpr int32_t kCandle = 150011, kUnknown = 999;
    const std::string none = "点上香薰蜡烛，就会有增益。";
    EXPECT_THAT(textsNow(), Contains(none));
    player->addWorldBuff(buffThatLasts(1, -1));
    // A day, 61 minutes and a second read as one day, one hour and one minute: the seconds are
    // dropped.
    player->addWorldBuff(buffThatLasts(kCandle, kDay + 61 * kMinute + 1000));
    // No buff model has this id. The buff still gets its line, with an empty name and +0%.
    player->addWorldBuff(buffThatLasts(kUnknown, kMinute));
    EXPECT_THAT(textsNow(), Not(Contains(none)));

    const auto strips = shown<PanelBufferIconScroll>(view);
    ASSERT_EQ(strips.size(), 1u);
    EXPECT_THAT(shownTexts(strips.front()),
                ElementsAre(CGameData::instance()->getBuffModel(kCandle)->name + "+5%", "1天1小时1分钟",
                            "+0%", "1分钟"));
    EXPECT_EQ(shown<engine::ScrollView>(strips.front()).front()->contentSize().width, 310)
        << "the one without an end has its room";
}
