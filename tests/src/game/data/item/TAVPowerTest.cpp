/*
 * Checks the text templates for item powers, whose placeholders withNumbers fills with the value
 * and, where there is one, the improvement.
 */
#include "game/data/item/TAVPower.h"

#include <gtest/gtest.h>

#include "game/data/item/TAVPowerType.h"
#include "platform/engine/base/Log.h"

using engine::withNumbers;

TEST(TAVPower, FillsItsTextsWithThePercentSign) {
    EXPECT_EQ(withNumbers(TAVPower::getPowerInfoText(TAVPowerType::AtkMelee), {5, 3}),
              "物攻: +5(强化： + 3)");
    // The percent sign has to survive the filling, after both numbers.
    EXPECT_EQ(withNumbers(TAVPower::getPowerInfoText(TAVPowerType::SpeedPercent), {5, 3}),
              "速度: +5%(强化： + 3%)");
    EXPECT_EQ(withNumbers(TAVPower::getPowerInfoNoImproveText(TAVPowerType::HpMaxPercent), {5}), "生命: +5%");
    EXPECT_EQ(TAVPower::getShopItemPowerInfoText(TAVPowerType::Resilience), "韧性: +%d");
}

TEST(TAVPower, HasNoTextForOtherKinds) {
    // Kinds without a text give an empty string from these four functions, so callers needn't test
    // the kind first.
    for (const int type : {-1, 0, 18, 21, 28}) {
        EXPECT_EQ(TAVPower::getPowerLable(type), "");
        EXPECT_EQ(TAVPower::getPowerValue(type), "");
        EXPECT_EQ(TAVPower::getPowerInfoText(type), "");
        EXPECT_EQ(TAVPower::getPowerInfoNoImproveText(type), "");
    }
}
