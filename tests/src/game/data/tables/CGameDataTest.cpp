#include "game/data/tables/CGameData.h"

#include <gtest/gtest.h>

#include "game/data/battle/TAVBuffModel.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVItemImprove.h"
#include "game/data/item/TAVItemSet.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVVip.h"
#include "game/data/world/TAVDungeon.h"
#include "game/data/world/TAVLoginReward.h"
#include "tests/support/CountedStatements.h"
#include "tests/support/GameTables.h"

namespace {

constexpr int kUnknown = 77777777;

CGameData* data() {
    return CGameData::instance();
}

// Keeps order and duplicates, so a comparison with a plain list checks both.
template <class Row>
std::vector<int> idsOf(const TableRows<Row>& rows) {
    std::vector<int> ids;
    for (const Row* row : rows) ids.push_back(row->id);
    return ids;
}

}  // namespace

TEST(CGameData, AnswersForRowsThatNoTableHas) {
    const GameTables tables;
    TAVItem* item = data()->getItem(kUnknown);
    EXPECT_EQ(item->name, "item77777777");
    EXPECT_EQ(item->itemID, kUnknown);
    EXPECT_EQ(data()->getItem(kUnknown), item);
    EXPECT_EQ(data()->getPetModel(kUnknown)->name, "");
    EXPECT_EQ(data()->getItemImprove(kUnknown)->maxImproveLevel, 0);
    EXPECT_EQ(data()->getBuffModel(0)->power, 0);
    EXPECT_EQ(data()->getSkill(kUnknown, 1), nullptr);
    EXPECT_EQ(data()->getVip(100), nullptr);
    EXPECT_EQ(data()->getDungeon(kUnknown), nullptr);
    EXPECT_EQ(data()->getMapName(kUnknown), "null");
}

TEST(CGameData, KeepsSkillsByIdAndLevel) {
    constexpr int kSkill = 9021;  // of this test alone
    const GameTables tables("INSERT INTO tbl_skill(id, level) VALUES (9021, 1);");
    // getSkillByKey looks only among skills already fetched; getSkill is what brings a row in.
    EXPECT_EQ(data()->getSkillByKey(TAVSkill::getKey(kSkill, 1)), nullptr) << "nobody has asked for it yet";
    TAVSkill* skill = data()->getSkill(kSkill, 0);
    ASSERT_NE(skill, nullptr);
    EXPECT_EQ(skill->level, 1);
    EXPECT_EQ(data()->getSkill(kSkill, 1), skill);
    EXPECT_EQ(data()->getSkillByKey(TAVSkill::getKey(kSkill, 1)), skill);

    EXPECT_EQ(data()->getSkill(kUnknown, 1), nullptr);
    const engine::Ref<TAVSkill> invented = engine::adopt(new TAVSkill);
    invented->id = kUnknown;
    invented->level = 1;
    // saveSkill must replace the remembered miss, or the next getSkill would go on answering null.
    data()->saveSkill(invented);
    EXPECT_EQ(data()->getSkill(kUnknown, 1), invented.get())
        << "known to be missing, until someone brings it";
}

/// What a page with the player's figures reads, again and again.
TEST(CGameData, AsksTheDatabaseOnce) {
    CountedStatements::watch();
    const GameTables tables;
    const auto readPage = [] {
        for (int item = 100000; item < 100014; ++item)
            data()->getItemImprove(data()->getItem(item)->improveID);
        for (const int skill : {4, 14, 1604, kUnknown}) {
            if (const TAVSkill* row = data()->getSkill(skill, 1)) row->getPassivePowerValue(10);
        }
        for (const int set : {0, 1, 2}) {
            TableRows<TAVItem> members;
            data()->getItemListByItemSet(members, set);
            TableRows<TAVItemSet> bonuses;
            data()->getItemSetListByItemSet(bonuses, set);
        }
        data()->getVip(0);
        data()->getVip(100);
    };
    readPage();
    const int first = CountedStatements::count();
    // Guards the comparison below: if the counter saw no statements, two equal counts would prove
    // nothing.
    EXPECT_GT(first, 0);
    // The second reading may add no statement, not even for the unknown skill or VIP 100, so
    // misses have to be remembered as well.
    readPage();
    EXPECT_EQ(CountedStatements::count(), first);

    TableRows<TAVItem> members;
    data()->getItemListByItemSet(members, 1);
    EXPECT_EQ(members.size(), 6u);
}

TEST(CGameData, ListsWhatThePlayerMayChooseFrom) {
    const GameTables tables;
    // At level 9 dungeons 1 and 3 are offered; at 70 it is 1 to 5, which map 1006 narrows to 1 and
    // 2; at 71 there are none.
    struct {
        int level;
        int map;
        std::vector<int> dungeons;
    } const cases[] = {
        {1, 0, {1}}, {9, 0, {1, 3}}, {70, 0, {1, 2, 3, 4, 5}}, {70, 1006, {1, 2}}, {71, 0, {}},
    };
    for (const auto& c : cases) {
        TableRows<TAVDungeon> dungeons;
        data()->getDisplayDungeonList(&dungeons, c.level, c.map);
        EXPECT_EQ(idsOf(dungeons), c.dungeons) << c.level << " at map " << c.map;
    }

    TableRows<TAVLoginReward> rewards;
    data()->getLoginRewardList(rewards, 2);
    ASSERT_EQ(rewards.size(), 29u);
    for (size_t i = 0; i < rewards.size(); ++i) EXPECT_EQ(rewards[i]->day, i + 1) << "by number, not by text";

    TableRows<TAVPetModel> pets;
    data()->getComposePetModelList(pets, 2, kUnknown);
    EXPECT_TRUE(pets.empty()) << "both pools are needed";
    data()->getComposePetModelList(pets, 2, 2);
    EXPECT_EQ(idsOf(pets), (std::vector<int>{3, 5, 6, 7, 10110011})) << "each once";
}

TEST(CGameData, SumsWhatBothBuffsOfASkillGive) {
    const GameTables tables(
        "INSERT INTO tbl_buff_model(id, power, powerValue) VALUES (8001, 23, 50), (8002, 23, 25), (8003, 24, "
        "1);"
        "INSERT INTO tbl_skill(id, level, buff1, buff2) VALUES (8001, 1, 8001, 8002), (8002, 1, 0, 8003);");
    // Both buffs have power 23, so 50 + 25 = 75; no buff of this skill has power 24.
    EXPECT_EQ(data()->getSkill(8001, 1)->getPassivePowerValue(23), 75);
    EXPECT_EQ(data()->getSkill(8001, 1)->getPassivePowerValue(24), 0);
    EXPECT_FALSE(data()->getSkill(8001, 1)->isResurrectSkil());
    // Here the first buff is 0 and power 24 sits in the second, so both places must be searched.
    EXPECT_TRUE(data()->getSkill(8002, 1)->isResurrectSkil());
}

/// The game opens it before it asks a server for anything.
TEST(CGameData, AsksAnewOnceTheDatabaseIsThere) {
    const TAVItem* early = data()->getItem(100081);
    EXPECT_EQ(data()->getItem(100081), early);
    EXPECT_EQ(data()->getSkill(1213, 5), nullptr);
    TableRows<TAVItem> members;
    data()->getItemListByItemSet(members, 5);
    EXPECT_TRUE(members.empty());

    const GameTables tables;
    EXPECT_EQ(data()->getItem(100081)->name, "余烬帽子");
    EXPECT_EQ(early->name, "item100081") << "another thread may read it just now";
    EXPECT_NE(data()->getSkill(1213, 5), nullptr);
    data()->getItemListByItemSet(members, 5);
    EXPECT_EQ(members.size(), 6u);
}
