/*
 * Checks how the static settings of TAVGameCfg are read from a game.cfg and what its price and
 * limit functions return. Both tests go through initFrom, which writes the text into a temporary
 * folder, makes that folder the package root and hands back the result of init. The settings are
 * static and so shared by both tests in one process; a test has to load what its checks rest on
 * first.
 */
#include "game/data/config/TAVGameCfg.h"

#include <gtest/gtest.h>

#include "platform/engine/base/Files.h"
#include "tests/support/TemporaryFolder.h"

namespace {

/// An application whose package holds this game.cfg.
bool initFrom(const std::string& text) {
    const TemporaryFolder package;
    package.write("game.cfg", text);
    engine::Files::setPackageRoot(package.path());
    return TAVGameCfg::init();
}

}  // namespace

TEST(TAVGameCfg, TakesTheKeysOfGameCfgAndKeepsTheRest) {
    // An empty game.cfg counts as a failed load.
    EXPECT_FALSE(initFrom(""));
    EXPECT_TRUE(
        initFrom("# rules\n"
                 "MAX_ENERGY=70\n"
                 "MAX_ENERGY=90\n"
                 "#MAX_PLAYER_LEVEL=1\n"
                 "MAX_PLAYER_LEVEL =1\n"
                 "MAX_PLAYER_LEVEL=\n"
                 "GUILD_SHOP_TAX=1\n"
                 "MAX_BUFF_SIZE=abc\n"
                 "PRAYER_ITEM_LIST=1,,2,\n"
                 "MAX_BATTLE_ROUND=41"));
    EXPECT_EQ(TAVGameCfg::MAX_ENERGY, 90);
    // 70 stands because none of the three lines for it counts: one is commented out, one has a
    // space before the equals sign, one has no value.
    EXPECT_EQ(TAVGameCfg::MAX_PLAYER_LEVEL, 70);
    EXPECT_EQ(TAVGameCfg::MAX_BUFF_SIZE, 0);
    EXPECT_EQ(TAVGameCfg::PRAYER_ITEM_LIST, (std::vector<int32_t>{1, 2}));
    EXPECT_EQ(TAVGameCfg::MAX_BATTLE_ROUND, 41);
    EXPECT_EQ(TAVGameCfg::MAX_MONEY3, 1000000000);
}

TEST(TAVGameCfg, PricesAndLimitsTurnAtTheirEdges) {
    ASSERT_TRUE(initFrom("DONATE_EXCHANGE_MONEY3=129375,160313,191250"));
    EXPECT_EQ(TAVGameCfg::getLp(39), 64);
    EXPECT_EQ(TAVGameCfg::getLp(40), 66);
    EXPECT_EQ(TAVGameCfg::getDonateCost(0, 4), 20);
    EXPECT_EQ(TAVGameCfg::getDonateCost(20, 2), 200);
    EXPECT_EQ(TAVGameCfg::getDonateCost(5, -1), 0);
    // 25 gives the third entry, as 25 / 10 = 2 counted from 0; 100 lies past the list and -10
    // before it, so both give 0.
    EXPECT_EQ(TAVGameCfg::getDonateExchangeMoney3(25), 191250);
    EXPECT_EQ(TAVGameCfg::getDonateExchangeMoney3(100), 0);
    EXPECT_EQ(TAVGameCfg::getDonateExchangeMoney3(-10), 0);
    EXPECT_EQ(TAVGameCfg::getBuyEnergyCost(1), 0);
    EXPECT_EQ(TAVGameCfg::getBuyEnergyCost(11), 250);
    EXPECT_EQ(TAVGameCfg::getBuyBagCost(48), 60);
    EXPECT_EQ(TAVGameCfg::getBuyBagCost(100), 104);
    EXPECT_EQ(TAVGameCfg::getBuyBagCost(200), 250);
    EXPECT_EQ(TAVGameCfg::getBuyChlTimesCost(0), 0);
    EXPECT_EQ(TAVGameCfg::getBuyChlTimesCost(1), 50);
    EXPECT_EQ(TAVGameCfg::getGPoints(3, 4, 25), 13);
    EXPECT_EQ(TAVGameCfg::getQualityBaseValue(1, 0), 70);
    EXPECT_EQ(TAVGameCfg::getQualityBaseValue(2, 1), 40);
    EXPECT_EQ(TAVGameCfg::getQualityBaseValue(5, 3), 76);
    EXPECT_EQ(TAVGameCfg::getQualityBaseValue(5, 4), 70);
    EXPECT_EQ(TAVGameCfg::getQualityBaseValue(-3, 0), 70);
}
