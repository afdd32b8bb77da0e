/*
 * Checks how texts from the database become fields of the row classes and whether the tables agree
 * with each other. Rows are filled either from a map of texts with setWithMap or, for whole
 * tables, by setWithData inside a query callback that compares the row's toString with what the
 * database gave. The last test leaves the classes aside and lets SQL search for ids that point to
 * nothing. Both table-wide tests collect what is wrong as text, so one run names it all.
 */
#include "game/data/tables/TableRow.h"

#include <gtest/gtest.h>

#include "game/data/battle/TAVBuffModel.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/guild/TAVGuildBuildingModel.h"
#include "game/data/item/DonateReward.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVItemDecompose.h"
#include "game/data/item/TAVItemFormula.h"
#include "game/data/item/TAVItemImprove.h"
#include "game/data/item/TAVItemSet.h"
#include "game/data/pet/TAVPetGenePool.h"
#include "game/data/pet/TAVPetImprove.h"
#include "game/data/pet/TAVPetLevelInfo.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVMountModel.h"
#include "game/data/player/TAVVip.h"
#include "game/data/world/TAVDungeon.h"
#include "game/data/world/TAVLoginReward.h"
#include "game/data/world/TAVOnlineReward.h"
#include "tests/support/GameTables.h"

using Texts = std::map<std::string, std::string>;

TEST(TableRow, CutsNumbersToTheirFields) {
    Texts skill{{"reqLevel", "200"}, {"reqItemCount", "70000"}, {"level", "3"}, {"id", "2"}};
    TAVSkill row;
    TAVSkill::setWithMap(&row, skill);
    EXPECT_EQ(row.reqLevel, -56) << "passes through a signed byte, though the field is wider";
    EXPECT_EQ(row.reqItemCount, 70000 - 65536);
    // The key is id * 256 + level: 2 * 256 + 3 = 515.
    EXPECT_EQ(row.getKey(), 515);
    EXPECT_EQ(row.powerInfo, "");
    EXPECT_EQ(skill.count("powerInfo"), 1u) << "a column that was missing is an empty entry now";

    Texts flags{{"autoBinding", "256"}};
    TAVPetModel pet;
    TAVPetModel::setWithMap(&pet, flags);
    EXPECT_FALSE(pet.autoBinding) << "nothing is set in its low byte";
    // TAVVip looks at the whole number instead: 256 and -1 are both true, and the absent
    // sweepDungeon is false.
    Texts wideFlags{{"jumpMap", "256"}, {"gemMake", "-1"}};
    TAVVip vip;
    TAVVip::setWithMap(&vip, wideFlags);
    EXPECT_TRUE(vip.jumpMap);
    EXPECT_TRUE(vip.gemMake);
    EXPECT_FALSE(vip.sweepDungeon);

    // A null row has to be ignored, not written to.
    TAVVip::setWithMap(nullptr, wideFlags);
    TAVDungeon::setWithMap(nullptr, wideFlags);
}

namespace {

// Called by query once for each row, with the text of its columns; context is the string in which
// misfits are collected. A fresh Row is filled each time, so nothing of the previous row can hide
// a column that was not read.
template <class Row>
int findMisfits(void* context, int columns, char** values, char** names) {
    const engine::Ref<Row> row = engine::adopt(new Row);
    Row::setWithData(row, columns, names, values);
    // The added space closes the last field. With a space on both sides, a search for " level=1 "
    // finds neither level=12 nor reqLevel=1.
    const std::string fields = row->toString() + " ";
    for (int i = 0; i < columns; ++i) {
        const std::string field = std::string(" ") + names[i] + "=";
        // A null may show up as an empty text or as 0, depending on the type of the field.
        const bool fits = values[i] ? fields.find(field + values[i] + " ") != std::string::npos
                                    : fields.find(field + " ") != std::string::npos ||
                                          fields.find(field + "0 ") != std::string::npos;
        if (!fits)
            static_cast<std::string*>(context)->append(field + (values[i] ? values[i] : "null") + "\n");
    }
    // Any other value would end the query before its remaining rows were seen.
    return 0;
}

template <class Row>
void expectRowsToFit(const char* table) {
    std::string misfits;
    // SELECT * makes a column that Row lacks count as a misfit, so the class and the table have to
    // change together.
    TAVGameDB::instance()->query(std::string("SELECT * FROM ") + table, findMisfits<Row>, &misfits);
    EXPECT_EQ(misfits, "") << table;
}

}  // namespace

TEST(TableRow, HoldsEveryColumnOfTheGame) {
    const GameTables tables;
    expectRowsToFit<TAVItem>("tbl_item");
    expectRowsToFit<TAVItemImprove>("tbl_item_improve");
    expectRowsToFit<TAVItemDecompose>("tbl_item_decompose");
    expectRowsToFit<TAVItemFormula>("tbl_item_formula");
    expectRowsToFit<TAVItemSet>("tbl_item_set");
    expectRowsToFit<TAVSkill>("tbl_skill");
    expectRowsToFit<TAVBuffModel>("tbl_buff_model");
    expectRowsToFit<TAVVip>("tbl_vip");
    expectRowsToFit<DonateReward>("tbl_donate_reward");
    expectRowsToFit<TAVLoginReward>("tbl_login_reward");
    expectRowsToFit<TAVOnlineReward>("tbl_online_reward");
    expectRowsToFit<TAVPetLevelInfo>("tbl_pet_level_info");
    expectRowsToFit<TAVGuildBuildingModel>("tbl_gbuilding_model");
    expectRowsToFit<TAVPetModel>("tbl_pet_model");
    expectRowsToFit<TAVPetGenePool>("tbl_pet_gene_pool");
    expectRowsToFit<TAVPetImprove>("tbl_pet_improve");
    expectRowsToFit<TAVMountModel>("tbl_mount_model");
    expectRowsToFit<TAVDungeon>("tbl_dungeon");
    expectRowsToFit<TAVDungeonLevel>("tbl_dungeon_level");
}

/// Every row that another row names must exist.
TEST(TableRow, NamesNothingThatIsMissing) {
    const GameTables tables;
    // The table text may carry a WHERE clause, because it is pasted behind FROM; what value1
    // refers to depends on the item's type. The named text is a table and a column joined by a
    // dot.
    struct {
        const char* table;
        const char* columns;  ///< Several may name the same thing; 0 names nothing.
        const char* named;
    } const references[] = {
        {"tbl_item_formula", "itemId reqItemId1 reqItemId2 reqItemId3 reqItemId4", "tbl_item.id"},
        {"tbl_item_content", "containerID itemID", "tbl_item.id"},
        {"tbl_item_decompose", "itemID1 itemID2 itemID3", "tbl_item.id"},
        {"tbl_item", "itemSet", "tbl_item_set.setID"},
        {"tbl_item", "decomposeID", "tbl_item_decompose.id"},
        {"tbl_item", "improveID", "tbl_item_improve.id"},
        {"tbl_item WHERE type = 30", "value1", "tbl_item_formula.id"},
        {"tbl_item WHERE type = 35", "value1", "tbl_buff_model.id"},
        {"tbl_item WHERE type = 36", "value1", "tbl_pet_model.id"},
        {"tbl_item WHERE type = 54", "value2", "tbl_item.id"},
        {"tbl_item WHERE type = 15", "maleIcon femaleIcon", "tbl_mount_model.id"},
        {"tbl_skill", "buff1 buff2", "tbl_buff_model.id"},
        {"tbl_skill", "reqItemID", "tbl_item.id"},
        {"tbl_pet_model", "activeSkill1 activeSkill2 passiveSkill1 passiveSkill2", "tbl_skill.id"},
        {"tbl_pet_improve", "improvePet newPet1 newPet2", "tbl_pet_model.id"},
        {"tbl_pet_improve", "reqPetGroup1 reqPetGroup2 reqPetGroup3 reqPetGroup4", "tbl_pet_model.groupId"},
        {"tbl_pet_gene_pool", "pet1 pet2 pet3 pet4 pet5 pet6", "tbl_pet_model.id"},
        {"tbl_pet_level_info", "itemID", "tbl_item.id"},
        {"tbl_donate_reward", "rewardItemID1 rewardItemID2 rewardItemID3", "tbl_item.id"},
        {"tbl_login_reward", "itemID", "tbl_item.id"},
        {"tbl_online_reward", "itemID1 itemID2 itemID3", "tbl_item.id"},
        {"tbl_vip", "vipReward", "tbl_item.id"},
    };
    for (const auto& reference : references) {
        const std::string named = reference.named;
        const size_t dot = named.find('.');
        for (const std::string& column : QVStringUtil::splitString(reference.columns, ' ')) {
            // group_concat answers with one row, which is NULL when no id is left over; that is
            // the whole text expected below. Ids of 0 are left out by the query, and so are nulls,
            // since NULL <> 0 is not true in SQL.
            std::string answer;
            TAVGameDB::instance()->dumpResult(
                "SELECT group_concat(id) AS missing FROM (SELECT " + column + " AS id FROM " +
                    reference.table + ") WHERE id <> 0 AND id NOT IN (SELECT " + named.substr(dot + 1) +
                    " FROM " + named.substr(0, dot) + ")",
                answer);
            EXPECT_EQ(answer, "missing\t\nNULL\t\n") << reference.table << ": " << column;
        }
    }
}
