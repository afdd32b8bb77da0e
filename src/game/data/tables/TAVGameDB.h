#pragma once

#include "game/data/tables/QVDBHelper.h"
#include "game/data/tables/TableRows.h"

/// Reads the static tables of the game: each call queries the database and makes new rows. For rows that are
/// needed often, use CGameData, which keeps them.
///
/// A single row is null when the table lacks it. Functions that take a list append to it. Any thread may call
/// them.
class TAVGameDB : public QVDBHelper {
public:
    static TAVGameDB* instance();

    /// Opens the database that the last update has delivered. Also true when it is open already.
    bool open();

    // Items
    engine::Ref<TAVItem> getItem(int id);
    void getItemListByItemSet(int itemSet, TableRows<TAVItem>& members);
    void getItemSetList(TableRows<TAVItemSet>& bonuses, int setID);
    engine::Ref<TAVItemImprove> getItemImprove(int id);
    engine::Ref<TAVItemDecompose> getItemDecompose(int id);
    engine::Ref<TAVItemFormula> getItemFormula(int id);

    // Skills and buffs
    engine::Ref<TAVSkill> getSkill(int id, int level);
    void getSkillListByJob(int job, TableRows<TAVSkill>* skills);  ///< Each at level 1.
    engine::Ref<TAVBuffModel> getBuffModel(int id);

    // Pets and mounts
    engine::Ref<TAVPetModel> getPetModel(int id);
    void getPetModelList(TableRows<TAVPetModel>& models);
    engine::Ref<TAVPetLevelInfo> getPetLevelInfo(int16_t level);
    engine::Ref<TAVPetGenePool> getPetGenePool(int id);
    engine::Ref<TAVPetImprove> getPetImprove(int improvePet);
    engine::Ref<TAVMountModel> getMountModel(int id);

    // Dungeons
    engine::Ref<TAVDungeon> getDungeon(int id);  ///< With its levels.
    engine::Ref<TAVDungeonLevel> getDungeonLevel(int dungeonID, int level);
    void getDungeonAllLevel(int dungeonID, TableRows<TAVDungeonLevel>& levels);

    // Rewards, VIP levels and guild buildings
    void getAllDonateReward(TableRows<DonateReward>& rewards);  ///< From few donations to many.
    engine::Ref<DonateReward> getDonateReward(int donateCount);
    void getLoginRewardList(TableRows<TAVLoginReward>& rewards, int month);  ///< By day.
    void getOnlineReward(TableRows<TAVOnlineReward>* rewards);
    engine::Ref<TAVVip> getTAVVip(int level);
    engine::Ref<TAVGuildBuildingModel> getTAVGuildBuildingModel(int id, int level);

    // The rows for an SQL text. Never put anything into it that came from outside the program.
    void queryItem(const std::string& sql, TableRows<TAVItem>& rows);
    void queryItemImprove(const std::string& sql, TableRows<TAVItemImprove>& rows);
    void queryItemDecompose(const std::string& sql, TableRows<TAVItemDecompose>& rows);
    void queryItemFormula(const std::string& sql, TableRows<TAVItemFormula>& rows);
    void queryItemSet(const std::string& sql, TableRows<TAVItemSet>& rows);
    void querySkill(const std::string& sql, TableRows<TAVSkill>& rows);
    void queryBuffModel(const std::string& sql, TableRows<TAVBuffModel>& rows);
    void queryPetModel(const std::string& sql, TableRows<TAVPetModel>& rows);
    void queryPetLevelInfo(const std::string& sql, TableRows<TAVPetLevelInfo>& rows);
    void queryPetGenePool(const std::string& sql, TableRows<TAVPetGenePool>& rows);
    void queryPetImprove(const std::string& sql, TableRows<TAVPetImprove>& rows);
    void queryMountModel(const std::string& sql, TableRows<TAVMountModel>& rows);
    void queryDungeon(const std::string& sql, TableRows<TAVDungeon>& rows);  ///< Without their levels.
    void queryDungeonLevel(const std::string& sql, TableRows<TAVDungeonLevel>& rows);
    void queryDonateReward(const std::string& sql, TableRows<DonateReward>& rows);
    void queryLoginReward(const std::string& sql, TableRows<TAVLoginReward>& rows);
    void queryOnlineReward(const std::string& sql, TableRows<TAVOnlineReward>& rows);
    void queryVip(const std::string& sql, TableRows<TAVVip>& rows);
    void queryGuildBuildingModel(const std::string& sql, TableRows<TAVGuildBuildingModel>& rows);

private:
    TAVGameDB() = default;
};
