#pragma once

#include <map>
#include <string>

#include "game/data/tables/TableRows.h"

class TAVGameDB;
class TAVModelSkill;

/// The rows of the static tables that the game needs again and again, and the names of the maps. Any thread
/// may ask for rows: records need them while a worker reads them.
///
/// The cache owns its rows. They stay unchanged until the process ends, so callers keep plain pointers and
/// need no lock. Functions that take a list append to it.
class CGameData {
public:
    static CGameData* instance();

    /// Never null. For an id that the table lacks, they return an empty row. The name of such an item is
    /// "item" and the id.
    TAVItem* getItem(int id);
    TAVItemImprove* getItemImprove(int id);
    TAVItemDecompose* getItemDecompose(int id);
    TAVPetModel* getPetModel(int id);
    TAVBuffModel* getBuffModel(int id);

    /// Null when the skill has no such level. A level below 1 counts as 1.
    TAVSkill* getSkill(int id, int level);
    TAVSkill* getSkill(const TAVModelSkill* learned);
    TAVSkill* getSkillByKey(int key) const;  ///< Only what is cached; see TAVSkill::getKey.

    TAVVip* getVip(int level);  ///< Null above the highest level.

    /// The members of an item set, and what wearing several of them adds.
    void getItemListByItemSet(TableRows<TAVItem>& members, int itemSet);
    void getItemSetListByItemSet(TableRows<TAVItemSet>& bonuses, int setID);

    /// "null" when the map has no file. On the main thread, where resources are read.
    std::string getMapName(int mapID);

    // These query the database each time
    engine::Ref<TAVDungeon> getDungeon(int id);  ///< With its levels; null when there is none.
    /// The dungeons that a player of this level may enter, without their `levelList`. Only those with this
    /// reborn map, or all if it is below 1.
    void getDisplayDungeonList(TableRows<TAVDungeon>* dungeons, int playerLevel, int rebornMap);
    void getLoginRewardList(TableRows<TAVLoginReward>& rewards, int8_t month);
    /// The pets that may come out when pets of the two gene pools are composed. None if one of the pools
    /// doesn't exist.
    void getComposePetModelList(TableRows<TAVPetModel>& models, int genePoolA, int genePoolB);

    // For developers' sample data: they add rows that no table has. Rows that are cached already stay.
    void addItem(TAVItem* item);
    void setItemHash(const TableRows<TAVItem>& items);
    void saveSkill(TAVSkill* skill);
    void setSkillHash(const TableRows<TAVSkill>& skills);  ///< Replaces all cached skills.
    void clearSkillHash();

private:
    /// Rows by id, with an empty one for each that the table lacks.
    template <class Row>
    struct Cache {
        std::map<int, engine::Ref<Row>> rows;
        /// Empty rows that were returned while the database was closed.
        std::map<int, engine::Ref<Row>> standIns;
    };

    CGameData();

    template <class Row>
    Row* find(Cache<Row>& cache, int id, engine::Ref<Row> (TAVGameDB::*read)(int),
              engine::Ref<Row> (*instead)(int));

    Cache<TAVItem> m_items;
    Cache<TAVItemImprove> m_itemImproves;
    Cache<TAVItemDecompose> m_itemDecomposes;
    Cache<TAVPetModel> m_petModels;
    Cache<TAVBuffModel> m_buffModels;
    engine::Ref<TAVBuffModel> m_noBuff;

    // The answers of the database, also the empty ones.
    std::map<int, engine::Ref<TAVSkill>> m_skills;
    std::map<int, engine::Ref<TAVVip>> m_vips;
    std::map<int, TableRows<TAVItem>> m_itemSetMembers;
    std::map<int, TableRows<TAVItemSet>> m_itemSetBonuses;
    std::map<int, std::string> m_mapNames;
};
