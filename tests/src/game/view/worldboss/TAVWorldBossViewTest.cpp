/*
 * Fills the ranking of the world boss with made-up entries and checks how the damage is written.
 * The first three ranks get large digits, later ones plain text, and the player's own damage is
 * passed in separately.
 */
#include "game/view/worldboss/TAVWorldBossView.h"

#include <gmock/gmock.h>

#include "game/data/battle/TAVWorldBossDamage.h"
#include "platform/engine/text/DigitLabel.h"
#include "tests/support/Press.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/VillageViews.h"

using testing::AllOf;
using testing::Contains;
using testing::Not;

namespace {

using WorldBossView = VillageViews;

}  // namespace

TEST_F(WorldBossView, WritesTheDamageOfTheFirstThreeInLargeDigits) {
    const engine::Ref<TAVWorldBossView> view = TAVWorldBossView::createView();
    scene->addChild(view);
    std::vector<engine::Ref<TAVWorldBossDamage>> entries;
    // Ranks 3 and 4 lie on either side of the limit. Their damage, 3000 and 4000, tells which of
    // them was drawn as digits and which as text.
    for (const int16_t rank : {3, 4}) {
        entries.push_back(engine::adopt(new TAVWorldBossDamage));
        entries.back()->rank = rank;
        entries.back()->damage = 1000 * rank;
    }
    view->refreshDamageRankListView(entries, 4000);
    engine::TestDriver::frames(2);
    EXPECT_THAT(shownTexts(scene),
                AllOf(Contains("我的伤害:4000"), Contains("累计伤害:4000"), Not(Contains("累计伤害:3000"))));
    const std::vector<engine::DigitLabel*> large = shown<engine::DigitLabel>(scene);
    ASSERT_EQ(large.size(), 1);
    EXPECT_EQ(large.front()->getString(), "3000");
    EXPECT_EQ(large.front()->position(), engine::Point(275, 0));

    ASSERT_TRUE(pressWhatSays("查看奖励"));
    EXPECT_THAT(shownTexts(scene), Contains("伤害排行奖励"));
}
