/*
 * Checks the privileges of VIP levels against the packed database. The fixture reads the whole
 * database into memory, and its helpers look up single numbers in it by table, key and column. The
 * first test compares the texts that privilegesOf makes, the second compares what the highest
 * level grants with what the dungeons have room for.
 */
#include "tools/pack/privileges/Privileges.h"

#include <gmock/gmock.h>

#include <algorithm>
#include <iterator>

#include "tests/PackedWorld.h"

using privileges::privilegesOf;
using testing::Contains;
using testing::ElementsAre;

namespace {

class Privileges : public testing::Test {
protected:
    /// Of the row where this column has this value.
    int number(const std::string& table, const char* key, int value, const std::string& column) const {
        const pack::Table& rows = m_tables.at(table);
        // All values of a table are texts, so the number is turned into one before the search.
        const auto row = std::ranges::find(rows.rows, std::to_string(value),
                                           [&](const auto& each) { return each.at(rows.column(key)); });
        return std::stoi(row->at(rows.column(column)));
    }
    int granted(int level, const std::string& column) const {
        return number("tbl_vip", "level", level, column);
    }

    const pack::Tables m_tables = pack::readDatabase(packedWorld() / "res/table.db");
};

}  // namespace

TEST_F(Privileges, AreWhatPlayersWithoutVipHaveNot) {
    const pack::Table& levels = m_tables.at("tbl_vip");
    EXPECT_THAT(privilegesOf(0, levels), ElementsAre());
    EXPECT_THAT(privilegesOf(1, levels), ElementsAre("战斗最快3倍速", "地图传送", "每天多捐献2次",
                                                     "每天多买活力1次", "每天能多买的副本：", "银币1次"));
    EXPECT_THAT(privilegesOf(12, levels), Contains("剧情3张 试炼4张 活动3张 精英2张"));
}

/// As the dungeons are, who pays for it gets all of it.
TEST_F(Privileges, AreThereInDungeons) {
    // A dungeon has room for six cards, those that it gives by itself and those of the VIP level
    // together. Level 12 grants the most.
    constexpr int kCards = 6, kHighest = 12;
    constexpr const char* kCardsByType[] = {"storyDungeonRewardCount", "trialDungeonRewardCount",
                                            "activityDungeonRewardCount", "heroDungeonRewardCount"};
    constexpr const char* kTriesByReward[] = {"expDungeonCount", "money3DungeonCount", "materialDungeonCount",
                                              "formulaDungeonCount"};
    int limited[std::size(kTriesByReward)] = {};
    // Counts the ids up from 1, so it relies on dungeons being numbered without gaps.
    for (int id = 1; id <= static_cast<int>(m_tables.at("tbl_dungeon").rows.size()); id++) {
        const auto dungeon = [&](const char* column) { return number("tbl_dungeon", "id", id, column); };
        // Types start at 1 and the array at 0: type 2 takes "trialDungeonRewardCount".
        EXPECT_LE(dungeon("dropRewardCount") + granted(kHighest, kCardsByType[dungeon("type") - 1]), kCards)
            << "dungeon " << id;
        // Adds 1 for a dungeon whose number of tries is limited, and 0 otherwise.
        limited[dungeon("rewardType") - 1] += dungeon("challengeCount") > 0;
    }
    // Holds in both directions: extra tries are granted for a kind of reward exactly when at least
    // one dungeon with that reward has a limit.
    for (size_t i = 0; i < std::size(kTriesByReward); i++)
        EXPECT_EQ(granted(kHighest, kTriesByReward[i]) > 0, limited[i] > 0) << kTriesByReward[i];
}
