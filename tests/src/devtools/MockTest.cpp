/*
 * Pins down the short text formats from which the mock helpers build missions, rewards, conditions
 * and players, including what they make of missing values.
 */
#include <gmock/gmock.h>

#include "devtools/mock/TAVMock.h"
#include "game/data/player/TAVAttrID.h"
#include "game/world/CPlayer.h"
#include "game/world/condition/QVConditionGroup.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionRewardSet.h"

using engine::Ref;
using testing::ElementsAre;
using testing::Pair;

TEST(Mock, ReadsKeysAndValues) {
    // The later value of a repeated key wins, so "a" becomes 3. The space before "b" is dropped,
    // and a key without "=" gets an empty value.
    EXPECT_THAT(TAVMock::getDataHash({"a=1", " b=2", "a=3", "c"}),
                ElementsAre(Pair("a", "1"), Pair("b", "2"), Pair("c", "")));

    EXPECT_EQ(TAVMock::createMission("id=7")->getName(), "mission7");
    EXPECT_EQ(TAVMock::createMission("id=7,name=Trial")->getName(), "Trial");

    // Commas separate the keys, spaces the items and colons an item from its count, so "100:2
    // 101:3" is two of item 100 and three of item 101.
    const Ref<TAVMissionRewardSet> reward = TAVMock::createMissionRewardSet("exp=50,fix=100:2 101:3");
    EXPECT_EQ(reward->getExp(), 50);
    EXPECT_EQ(reward->fixRewardAtIndex(0).itemID, 100);
    EXPECT_EQ(reward->fixRewardAtIndex(1).count, 3);
    // An index behind the last reward gives an empty entry with item 0 and no failure.
    EXPECT_EQ(reward->fixRewardAtIndex(2).itemID, 0);

    // A comma adds a condition to the same set and a semicolon begins the next set, which gives
    // sets of two and one.
    const Ref<QVConditionGroup> group = TAVMock::createConditionGroup("1 >= 10, 5 = 2; 80 = 7");
    EXPECT_EQ(group->getConditionSets()[0].size(), 2);
    EXPECT_EQ(group->getConditionSets()[1].size(), 1);

    const Ref<CPlayer> player = TAVMock::createCPlayer(1, "level=12,gx");
    EXPECT_EQ(player->get(TAVAttrID::Level), 12);
    // The key stands there without a value, which has to be read as 0.
    EXPECT_EQ(player->get(TAVAttrID::GridX), 0);
}
