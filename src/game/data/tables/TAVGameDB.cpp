/*
 * Turns rows of the static tables into record objects. The getters write an SQL text and pass it
 * to `firstRow` for a single record, or through one of the query functions to `appendRows` for a
 * list. Both paths end in the base class, which calls `appendRow` for each row of the result while
 * it holds the mutex. The database must be open: otherwise single records are null and lists gain
 * nothing.
 */
#include "game/data/tables/TAVGameDB.h"

#include <cstdlib>

#include "game/data/battle/TAVBuffModel.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/config/TAVConfig.h"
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
#include "platform/engine/base/Log.h"

using engine::formatted;
using engine::Ref;

namespace {

// Has the signature of `RowCallback`, so the list arrives as an untyped pointer. It must be a
// `TableRows` of the same `Row`, or the cast below is wrong. A record type needs a default
// constructor and a static `setWithData`, which takes the names before the values, the other way
// round than the callback.
template <class Row>
int appendRow(void* context, int columns, char** values, char** names) {
    const Ref<Row> row = engine::adopt(new Row);
    Row::setWithData(row, columns, names, values);
    static_cast<TableRows<Row>*>(context)->push_back(row);
    return 0;
}

// The one place that pairs a list with its callback. `Row` follows from the type of `rows` and is
// used for both, so the cast in `appendRow` fits.
template <class Row>
void appendRows(const QVDBHelper& database, const std::string& sql, TableRows<Row>& rows) {
    database.query(sql, appendRow<Row>, &rows);
}

// Reads all matching rows and returns the first, so it suits conditions that match one row at
// most. Null can also mean that the query failed or the database is closed; the log tells these
// cases apart from a missing row.
template <class Row>
Ref<Row> firstRow(const QVDBHelper& database, const std::string& sql) {
    TableRows<Row> rows;
    appendRows(database, sql, rows);
    return rows.empty() ? nullptr : rows.front();
}

// A plain function without parameters, as `std::atexit` requires.
void closeAtExit() {
    engine::log("TAVGameDB: closing the database");
    TAVGameDB::instance()->closeDB();
}

}  // namespace

TAVGameDB* TAVGameDB::instance() {
    // Closed at the end, but never destroyed: connectors may still read records then, which needs its mutex.
    static auto* database = [] {
        // The initializer of a static runs once, even when several threads arrive together, so the
        // handler is registered once.
        std::atexit(closeAtExit);
        return new TAVGameDB;
    }();
    return database;
}

bool TAVGameDB::open() {
    // An open connection is kept as it is. To switch to a file that was replaced meanwhile,
    // `closeDB` has to come first.
    if (isOpenned()) return true;
    if (openDB(TAVConfig::DB_FILE_RUNTIME)) return true;
    engine::log("TAVGameDB: Fail to open database");
    return false;
}

Ref<TAVItem> TAVGameDB::getItem(int id) {
    return firstRow<TAVItem>(*this, formatted("SELECT * FROM tbl_item WHERE id = %d", id));
}

void TAVGameDB::getItemListByItemSet(int itemSet, TableRows<TAVItem>& members) {
    queryItem(formatted("SELECT * FROM tbl_item WHERE itemSet = %d;", itemSet), members);
}

// Reads the bonuses of a set, by `setID` in a table of their own; the members above are found by
// the `itemSet` column of the items.
void TAVGameDB::getItemSetList(TableRows<TAVItemSet>& bonuses, int setID) {
    queryItemSet(formatted("SELECT * FROM tbl_item_set WHERE setID = %d ", setID), bonuses);
}

Ref<TAVItemImprove> TAVGameDB::getItemImprove(int id) {
    return firstRow<TAVItemImprove>(*this, formatted("SELECT * FROM tbl_item_improve WHERE id = %d", id));
}

Ref<TAVItemDecompose> TAVGameDB::getItemDecompose(int id) {
    return firstRow<TAVItemDecompose>(*this, formatted("SELECT * FROM tbl_item_decompose WHERE id = %d", id));
}

Ref<TAVItemFormula> TAVGameDB::getItemFormula(int id) {
    return firstRow<TAVItemFormula>(*this, formatted("SELECT * FROM tbl_item_formula WHERE id = %d", id));
}

// Each level of a skill is a row of its own, so both values are needed. The level is used as
// given: level 0 isn't raised to 1 here, as `CGameData::getSkill` does.
Ref<TAVSkill> TAVGameDB::getSkill(int id, int level) {
    return firstRow<TAVSkill>(*this,
                              formatted("SELECT * FROM tbl_skill WHERE id = %d AND level=%d", id, level));
}

// `skills` must not be null. Without the condition on the level, a skill would appear once for
// each of its levels.
void TAVGameDB::getSkillListByJob(int job, TableRows<TAVSkill>* skills) {
    querySkill(formatted("SELECT * FROM tbl_skill WHERE job = %d AND level=1", job), *skills);
}

Ref<TAVBuffModel> TAVGameDB::getBuffModel(int id) {
    return firstRow<TAVBuffModel>(*this, formatted("SELECT * FROM tbl_buff_model WHERE id = %d", id));
}

Ref<TAVPetModel> TAVGameDB::getPetModel(int id) {
    return firstRow<TAVPetModel>(*this, formatted("SELECT * FROM tbl_pet_model WHERE id = %d", id));
}

void TAVGameDB::getPetModelList(TableRows<TAVPetModel>& models) {
    queryPetModel("SELECT * FROM tbl_pet_model ", models);
}

Ref<TAVPetLevelInfo> TAVGameDB::getPetLevelInfo(int16_t level) {
    return firstRow<TAVPetLevelInfo>(*this,
                                     formatted("SELECT * FROM tbl_pet_level_info WHERE level = %d", level));
}

Ref<TAVPetGenePool> TAVGameDB::getPetGenePool(int id) {
    return firstRow<TAVPetGenePool>(*this, formatted("SELECT * FROM tbl_pet_gene_pool WHERE id = %d", id));
}

// Searches by the column `improvePet`, not by an id of the row.
Ref<TAVPetImprove> TAVGameDB::getPetImprove(int improvePet) {
    return firstRow<TAVPetImprove>(
        *this, formatted("SELECT * FROM tbl_pet_improve WHERE improvePet = %d", improvePet));
}

Ref<TAVMountModel> TAVGameDB::getMountModel(int id) {
    return firstRow<TAVMountModel>(*this, formatted("SELECT * FROM tbl_mount_model WHERE id = %d", id));
}

Ref<TAVDungeon> TAVGameDB::getDungeon(int id) {
    // `const` applies to the reference, not to the dungeon, so levels can still be added to it
    // below.
    const Ref<TAVDungeon> dungeon =
        firstRow<TAVDungeon>(*this, formatted("SELECT * FROM tbl_dungeon WHERE id = %d", id));
    // Without the dungeon's own row, its levels aren't queried.
    if (!dungeon) return nullptr;
    TableRows<TAVDungeonLevel> levels;
    getDungeonAllLevel(id, levels);
    // Levels are added in the order in which SQLite returns them, as the query asks for none.
    for (TAVDungeonLevel* level : levels) dungeon->add(level);
    return dungeon;
}

Ref<TAVDungeonLevel> TAVGameDB::getDungeonLevel(int dungeonID, int level) {
    return firstRow<TAVDungeonLevel>(
        *this,
        formatted("SELECT * FROM tbl_dungeon_level WHERE dungeonId = %d AND level = %d", dungeonID, level));
}

void TAVGameDB::getDungeonAllLevel(int dungeonID, TableRows<TAVDungeonLevel>& levels) {
    queryDungeonLevel(formatted("SELECT * FROM tbl_dungeon_level WHERE dungeonId = %d", dungeonID), levels);
}

void TAVGameDB::getAllDonateReward(TableRows<DonateReward>& rewards) {
    queryDonateReward("SELECT * FROM tbl_donate_reward ORDER BY donateCount ASC", rewards);
}

// Finds an exact count, not the nearest step: with rows for 5 and 10 donations, 7 gives null.
Ref<DonateReward> TAVGameDB::getDonateReward(int donateCount) {
    return firstRow<DonateReward>(
        *this, formatted("SELECT * FROM tbl_donate_reward WHERE donateCount = %d", donateCount));
}

void TAVGameDB::getLoginRewardList(TableRows<TAVLoginReward>& rewards, int month) {
    // The cast sorts the days as numbers. Sorted as text, day "10" would come before day "2".
    queryLoginReward(
        formatted("SELECT * FROM tbl_login_reward WHERE month = %d ORDER BY cast(day as integer)", month),
        rewards);
}

// `rewards` must not be null; the rows are added behind those it already holds.
void TAVGameDB::getOnlineReward(TableRows<TAVOnlineReward>* rewards) {
    queryOnlineReward("SELECT * FROM tbl_online_reward ", *rewards);
}

// A level that the table lacks gives null, which `CGameData::getVip` keeps as the answer.
Ref<TAVVip> TAVGameDB::getTAVVip(int level) {
    return firstRow<TAVVip>(*this, formatted("SELECT * FROM tbl_vip WHERE level = %d", level));
}

// As with skills, id and level together select the row.
Ref<TAVGuildBuildingModel> TAVGameDB::getTAVGuildBuildingModel(int id, int level) {
    return firstRow<TAVGuildBuildingModel>(
        *this, formatted("SELECT * FROM tbl_gbuilding_model WHERE id = %d and level = %d", id, level));
}

// This function and those below differ only in the record type, which the type of `rows` passes on
// to the template. Nothing checks that the SQL text reads the matching table, so the caller must
// see to that.
void TAVGameDB::queryItem(const std::string& sql, TableRows<TAVItem>& rows) {
    appendRows(*this, sql, rows);
}
void TAVGameDB::queryItemImprove(const std::string& sql, TableRows<TAVItemImprove>& rows) {
    appendRows(*this, sql, rows);
}
void TAVGameDB::queryItemDecompose(const std::string& sql, TableRows<TAVItemDecompose>& rows) {
    appendRows(*this, sql, rows);
}
void TAVGameDB::queryItemFormula(const std::string& sql, TableRows<TAVItemFormula>& rows) {
    appendRows(*this, sql, rows);
}
void TAVGameDB::queryItemSet(const std::string& sql, TableRows<TAVItemSet>& rows) {
    appendRows(*this, sql, rows);
}
void TAVGameDB::querySkill(const std::string& sql, TableRows<TAVSkill>& rows) {
    appendRows(*this, sql, rows);
}
void TAVGameDB::queryBuffModel(const std::string& sql, TableRows<TAVBuffModel>& rows) {
    appendRows(*this, sql, rows);
}
// Serves `getPetModelList` with the whole table; `getPetModel` goes through `firstRow`, since it
// wants a single record.
void TAVGameDB::queryPetModel(const std::string& sql, TableRows<TAVPetModel>& rows) {
    appendRows(*this, sql, rows);
}
void TAVGameDB::queryPetLevelInfo(const std::string& sql, TableRows<TAVPetLevelInfo>& rows) {
    appendRows(*this, sql, rows);
}
void TAVGameDB::queryPetGenePool(const std::string& sql, TableRows<TAVPetGenePool>& rows) {
    appendRows(*this, sql, rows);
}
void TAVGameDB::queryPetImprove(const std::string& sql, TableRows<TAVPetImprove>& rows) {
    appendRows(*this, sql, rows);
}
void TAVGameDB::queryMountModel(const std::string& sql, TableRows<TAVMountModel>& rows) {
    appendRows(*this, sql, rows);
}
// `CGameData::getDisplayDungeonList` comes here with conditions of its own. Leaving out the levels
// saves a second query for each dungeon; `getDungeon` is the way to get them.
void TAVGameDB::queryDungeon(const std::string& sql, TableRows<TAVDungeon>& rows) {
    appendRows(*this, sql, rows);
}
// Also used for `getDungeon`, by way of `getDungeonAllLevel`.
void TAVGameDB::queryDungeonLevel(const std::string& sql, TableRows<TAVDungeonLevel>& rows) {
    appendRows(*this, sql, rows);
}
// Rows are appended in the order of the result, so the `ORDER BY` of `getAllDonateReward` decides
// the order of the list.
void TAVGameDB::queryDonateReward(const std::string& sql, TableRows<DonateReward>& rows) {
    appendRows(*this, sql, rows);
}
void TAVGameDB::queryLoginReward(const std::string& sql, TableRows<TAVLoginReward>& rows) {
    appendRows(*this, sql, rows);
}
// If the query fails midway, the rows read before that stay in the list.
void TAVGameDB::queryOnlineReward(const std::string& sql, TableRows<TAVOnlineReward>& rows) {
    appendRows(*this, sql, rows);
}
void TAVGameDB::queryVip(const std::string& sql, TableRows<TAVVip>& rows) {
    appendRows(*this, sql, rows);
}
void TAVGameDB::queryGuildBuildingModel(const std::string& sql, TableRows<TAVGuildBuildingModel>& rows) {
    appendRows(*this, sql, rows);
}
