#pragma once

#include <vector>

#include "game/data/tables/TableRow.h"
#include "game/data/tables/TableRows.h"
#include "game/data/world/TAVDungeonLevel.h"

/// A dungeon: who may enter, when, and what it gives. TAVGameDB::getDungeon also reads its levels.
class TAVDungeon : public TableRow<TAVDungeon> {
public:
    enum DungeonType : int8_t { Story = 1, Trial, Activity, Hero };
    enum RewardType : int8_t { Experience = 1, Money, Materials, Formulas };

    void add(TAVDungeonLevel* dungeonLevel);
    TAVDungeonLevel* getDungeonLevel(int level) const;

    /// Whether players who lose here wake up at this place.
    bool isContainMap(int mapID, int gx, int gy) const;
    bool hasMissionID(int missionID) const;

    static void setWithMap(TAVDungeon* row, std::map<std::string, std::string>& texts);

    int32_t id = 0;
    int8_t type = 0;        ///< A DungeonType.
    int8_t rewardType = 0;  ///< A RewardType.
    int32_t icon = 0;
    std::string name;
    std::string desc;
    int32_t reqMinLevel = 0;  ///< Of the player.
    int32_t reqMaxLevel = 0;
    int8_t reqEnergy = 0;
    int32_t challengeCount = 0;  ///< Entries a day.
    int32_t rebornMap = 0;
    int8_t rebornGx = 0;
    int8_t rebornGy = 0;
    std::string weekDays;  ///< When it is open, as text for the player.
    std::string startDate;
    std::string endDate;
    std::string startTime;
    std::string endTime;
    std::string rewardItemID;
    int8_t dropRewardCount = 0;
    bool dropRewardRepeat = false;
    int32_t dropRewardID = 0;
    bool enableSweep = false;
    std::string missionID;  ///< "101,102"

    std::vector<int> missionIDList;
    TableRows<TAVDungeonLevel> levelList;
    int maxLevel = 0;

    static std::span<const TableColumn<TAVDungeon>> columns();
};
