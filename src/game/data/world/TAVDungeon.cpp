/*
 * Fills a dungeon from its table row and answers questions about its levels, missions and place of
 * rebirth. The row supplies the columns and the mission list; levels come separately through add,
 * which also keeps maxLevel up to date.
 */
#include "game/data/world/TAVDungeon.h"

#include <algorithm>

void TAVDungeon::add(TAVDungeonLevel* dungeonLevel) {
    if (!dungeonLevel) return;
    levelList.push_back(dungeonLevel);
    // The explicit int is needed because level is an int8_t. Adding levels 1, 3 and 2 leaves 3.
    maxLevel = std::max<int>(maxLevel, dungeonLevel->level);
}

TAVDungeonLevel* TAVDungeon::getDungeonLevel(int level) const {
    for (TAVDungeonLevel* dungeonLevel : levelList) {
        // If two entries have the same level, the one added first wins.
        if (dungeonLevel->level == level) return dungeonLevel;
    }
    return nullptr;
}

bool TAVDungeon::isContainMap(int mapID, int gx, int gy) const {
    return mapID == rebornMap && gx == rebornGx && gy == rebornGy;
}

bool TAVDungeon::hasMissionID(int missionID) const {
    return std::ranges::find(missionIDList, missionID) != missionIDList.end();
}

// Hides the version in TableRow, whose setWithData calls Row::setWithMap and so ends up here as
// well.
void TAVDungeon::setWithMap(TAVDungeon* row, std::map<std::string, std::string>& texts) {
    if (!row) return;
    TableRow::setWithMap(row, texts);
    // The columns must be read by now, as the list is split from missionID. Clearing keeps a
    // second fill from appending to the first.
    row->missionIDList.clear();
    for (const std::string& id : QVStringUtil::splitString(row->missionID, ',')) {
        row->missionIDList.push_back(QVStringUtil::intValue(id.c_str()));
    }
}

std::span<const TableColumn<TAVDungeon>> TAVDungeon::columns() {
    // With Byte, dropRewardRepeat looks at the low 8 bits alone: 256 reads as false, 257 as true.
    static constexpr TableColumn<TAVDungeon> list[] = {
        {"id", &TAVDungeon::id},
        {"type", &TAVDungeon::type},
        {"rewardType", &TAVDungeon::rewardType},
        {"icon", &TAVDungeon::icon},
        {"name", &TAVDungeon::name},
        {"desc", &TAVDungeon::desc},
        {"reqMinLevel", &TAVDungeon::reqMinLevel},
        {"reqMaxLevel", &TAVDungeon::reqMaxLevel},
        {"reqEnergy", &TAVDungeon::reqEnergy},
        {"challengeCount", &TAVDungeon::challengeCount},
        {"rebornMap", &TAVDungeon::rebornMap},
        {"rebornGx", &TAVDungeon::rebornGx},
        {"rebornGy", &TAVDungeon::rebornGy},
        {"weekDays", &TAVDungeon::weekDays},
        {"startDate", &TAVDungeon::startDate},
        {"endDate", &TAVDungeon::endDate},
        {"startTime", &TAVDungeon::startTime},
        {"endTime", &TAVDungeon::endTime},
        {"rewardItemID", &TAVDungeon::rewardItemID},
        {"dropRewardCount", &TAVDungeon::dropRewardCount},
        {"dropRewardRepeat", &TAVDungeon::dropRewardRepeat, TableColumn<TAVDungeon>::Byte},
        {"dropRewardID", &TAVDungeon::dropRewardID},
        {"enableSweep", &TAVDungeon::enableSweep},
        {"missionID", &TAVDungeon::missionID},
    };
    return list;
}
