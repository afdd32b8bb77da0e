/*
 * Keeps rows of the static tables in memory, so that repeated requests need no query. Single rows
 * that must not be null go through `find`; answers that may be null, and lists, go through
 * `askOnce`. Both hold the database's own recursive mutex over lookup, query and store, so two
 * threads can't read the same row twice. Dungeons, login rewards and gene pools pass straight to
 * the database, while map names come from the map files.
 */
#include "game/data/tables/CGameData.h"

#include <algorithm>

#include "engine/map/QVMapReader.h"
#include "game/data/battle/TAVBuffModel.h"
#include "game/data/battle/TAVModelSkill.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVItemDecompose.h"
#include "game/data/item/TAVItemImprove.h"
#include "game/data/item/TAVItemSet.h"
#include "game/data/pet/TAVPetGenePool.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVVip.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/data/world/TAVDungeon.h"
#include "game/data/world/TAVLoginReward.h"
#include "platform/engine/base/Log.h"

using engine::adopt;
using engine::formatted;
using engine::Ref;
using Lock = std::lock_guard<std::recursive_mutex>;

namespace {

TAVGameDB* database() {
    return TAVGameDB::instance();
}

// The id is ignored. It is there so that this function and `placeholder` have the same signature
// and both fit the `instead` parameter of `find`.
template <class Row>
Ref<Row> emptyRow(int /*id*/) {
    return adopt(new Row);
}

Ref<TAVItem> placeholder(int id) {
    Ref<TAVItem> item = adopt(new TAVItem(id));
    item->name = formatted("item%i", id);
    return item;
}

/// Asks the database with `read` the first time, and keeps the answer. While the database is closed, nothing
/// is kept.
template <class Answer, class Read>
Answer askOnce(std::map<int, Answer>& kept, int key, Read read) {
    // Held until the answer is stored. The query inside locks the same mutex again, which works
    // because it is recursive, and no other thread can open or close the database between the
    // reading and the check below.
    const Lock lock(database()->mutex());
    const auto found = kept.find(key);
    if (found != kept.end()) return found->second;
    const Answer answer = read(*database());
    // A null row or an empty list counts as an answer, so a key that the table lacks isn't queried
    // again. From a closed database such an answer says nothing about the table, so the next call
    // has to ask anew.
    if (database()->isOpenned()) kept[key] = answer;
    return answer;
}

template <class Row>
void append(const TableRows<Row>& rows, TableRows<Row>& out) {
    out.insert(out.end(), rows.begin(), rows.end());
}

}  // namespace

CGameData::CGameData() : m_noBuff(adopt(new TAVBuffModel)) {}

CGameData* CGameData::instance() {
    static auto* data = new CGameData;  // never destroyed: connectors decode records until the very end
    return data;
}

// One body serves five tables: `read` is the database's function for the row, `instead` makes the
// substitute. The plain pointer that is returned stays valid because the map keeps a reference to
// the row.
template <class Row>
Row* CGameData::find(Cache<Row>& cache, int id, Ref<Row> (TAVGameDB::*read)(int), Ref<Row> (*instead)(int)) {
    const Lock lock(database()->mutex());
    if (const auto known = cache.rows.find(id); known != cache.rows.end()) return known->second;
    // A row handed out while the database is closed must live on, since callers may hold its
    // pointer, but must not hide the real one. So it goes into `standIns`: once the database is
    // open, `rows` still lacks the id and the table is read.
    Ref<Row>& row = database()->isOpenned() ? cache.rows[id] : cache.standIns[id];
    if (!row) row = (database()->*read)(id);
    if (!row) row = instead(id);
    return row;
}

TAVItem* CGameData::getItem(int id) {
    return find(m_items, id, &TAVGameDB::getItem, placeholder);
}

TAVItemImprove* CGameData::getItemImprove(int id) {
    return find(m_itemImproves, id, &TAVGameDB::getItemImprove, emptyRow<TAVItemImprove>);
}

TAVItemDecompose* CGameData::getItemDecompose(int id) {
    return find(m_itemDecomposes, id, &TAVGameDB::getItemDecompose, emptyRow<TAVItemDecompose>);
}

TAVPetModel* CGameData::getPetModel(int id) {
    return find(m_petModels, id, &TAVGameDB::getPetModel, emptyRow<TAVPetModel>);
}

TAVBuffModel* CGameData::getBuffModel(int id) {
    // Id 0 never reaches the table; each such call gets the same shared empty row.
    if (id == 0) return m_noBuff;
    return find(m_buffModels, id, &TAVGameDB::getBuffModel, emptyRow<TAVBuffModel>);
}

TAVSkill* CGameData::getSkill(int id, int level) {
    // Raised before the key is built, so that level 0 and level 1 of a skill share one entry.
    level = std::max(level, 1);
    return askOnce(m_skills, TAVSkill::getKey(id, level),
                   [&](TAVGameDB& tables) { return tables.getSkill(id, level); });
}

TAVSkill* CGameData::getSkill(const TAVModelSkill* learned) {
    return learned ? getSkill(learned->m_skillID, learned->m_skillLevel) : nullptr;
}

// Null has two meanings here: the key was never asked for, or it was and the table has no such
// row.
TAVSkill* CGameData::getSkillByKey(int key) const {
    const Lock lock(database()->mutex());
    const auto found = m_skills.find(key);
    return found == m_skills.end() ? nullptr : found->second.get();
}

TAVVip* CGameData::getVip(int level) {
    return askOnce(m_vips, level, [&](TAVGameDB& tables) { return tables.getTAVVip(level); });
}

void CGameData::getItemListByItemSet(TableRows<TAVItem>& members, int itemSet) {
    append(askOnce(m_itemSetMembers, itemSet,
                   [&](TAVGameDB& tables) {
                       // Collected in a list of its own: `members` may already hold other rows,
                       // which would otherwise be cached as part of this set. `askOnce` returns a
                       // copy of the list, so the append works on the caller's list after the lock
                       // is released; the rows themselves are shared.
                       TableRows<TAVItem> rows;
                       tables.getItemListByItemSet(itemSet, rows);
                       return rows;
                   }),
           members);
}

void CGameData::getItemSetListByItemSet(TableRows<TAVItemSet>& bonuses, int setID) {
    append(askOnce(m_itemSetBonuses, setID,
                   [&](TAVGameDB& tables) {
                       TableRows<TAVItemSet> rows;
                       tables.getItemSetList(rows, setID);
                       return rows;
                   }),
           bonuses);
}

std::string CGameData::getMapName(int mapID) {
    const auto found = m_mapNames.find(mapID);
    if (found != m_mapNames.end()) return found->second;
    const std::string name = QVMapReader::readMapName(formatted("map/map/%i.m", mapID));
    // Not cached, so the file is tried again at the next call.
    if (name.empty()) return "null";
    return m_mapNames[mapID] = name;
}

Ref<TAVDungeon> CGameData::getDungeon(int id) {
    return database()->getDungeon(id);
}

void CGameData::getDisplayDungeonList(TableRows<TAVDungeon>* dungeons, int playerLevel, int rebornMap) {
    // Both bounds are inclusive: a player of level 30 gets a dungeon for levels 30 to 40 as well
    // as one for 20 to 30.
    std::string sql = formatted("select * from tbl_dungeon where reqMaxLevel>=%d and reqMinLevel<=%d",
                                playerLevel, playerLevel);
    if (rebornMap >= 1) sql += formatted(" AND rebornMap=%d", rebornMap);
    database()->queryDungeon(sql, *dungeons);
}

void CGameData::getLoginRewardList(TableRows<TAVLoginReward>& rewards, int8_t month) {
    database()->getLoginRewardList(rewards, month);
}

void CGameData::getComposePetModelList(TableRows<TAVPetModel>& models, int genePoolA, int genePoolB) {
    // Both pools are fetched before either adds anything, so a missing one leaves `models` as it
    // was.
    const Ref<TAVPetGenePool> a = database()->getPetGenePool(genePoolA);
    const Ref<TAVPetGenePool> b = database()->getPetGenePool(genePoolB);
    if (!a || !b) return;
    a->getPetModelList(models);
    b->getPetModelList(models);
}

void CGameData::addItem(TAVItem* item) {
    const Lock lock(database()->mutex());
    // Goes into `rows`, so `find` returns it even while the database is closed. A cached row isn't
    // replaced, because callers may hold its pointer.
    if (item) m_items.rows.try_emplace(item->getKey(), item);
}

void CGameData::setItemHash(const TableRows<TAVItem>& items) {
    for (TAVItem* item : items) addItem(item);
}

void CGameData::saveSkill(TAVSkill* skill) {
    if (!skill) return;
    const Lock lock(database()->mutex());
    // The entry may exist and hold null, from a level that the table lacked. That one is filled; a
    // real skill stays.
    Ref<TAVSkill>& kept = m_skills[skill->getKey()];
    if (!kept) kept = skill;
}

void CGameData::setSkillHash(const TableRows<TAVSkill>& skills) {
    // Needed first, since `saveSkill` doesn't overwrite.
    clearSkillHash();
    for (TAVSkill* skill : skills) saveSkill(skill);
}

void CGameData::clearSkillHash() {
    const Lock lock(database()->mutex());
    m_skills.clear();
}
