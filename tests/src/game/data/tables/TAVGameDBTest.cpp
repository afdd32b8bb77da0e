/*
 * Checks the database layer from opening a file up to the rows read from it. QVDBHelper is tried
 * on files that are no databases, and TAVGameDB, reached as one shared instance, on queries
 * against the tables that GameTables opens. The remaining tests need no database: they fill pet,
 * dungeon and VIP objects by hand and check the small rules that these classes and MissionDungeons
 * apply.
 */
#include "game/data/tables/TAVGameDB.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>

#include "game/data/battle/TAVSkill.h"
#include "game/data/guild/TAVGuildBuildingModel.h"
#include "game/data/item/DonateReward.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVItemFormula.h"
#include "game/data/pet/TAVPetGenePool.h"
#include "game/data/pet/TAVPetImprove.h"
#include "game/data/pet/TAVPetLevelInfo.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVMountModel.h"
#include "game/data/player/TAVVip.h"
#include "game/data/world/TAVDungeon.h"
#include "game/data/world/TAVOnlineReward.h"
#include "game/world/mission/MissionDungeons.h"
#include "tests/support/GameTables.h"
#include "tests/support/TemporaryFolder.h"

TEST(QVDBHelper, OpensNothingButDatabases) {
    const TemporaryFolder folder;
    const std::string missing = folder.path("missing.db");
    const std::string text = folder.write(
        "letter.txt", "This is a letter, not a database, and it is long enough to have a header.");

    QVDBHelper database;
    EXPECT_FALSE(database.openDB(missing));
    EXPECT_FALSE(std::filesystem::exists(missing)) << "asking for it doesn't make it";
    // SQLite opens a file without reading its header, so refusing this one takes a first read
    // inside openDB.
    EXPECT_FALSE(database.openDB(text));
    EXPECT_FALSE(database.isOpenned());
    EXPECT_EQ(database.info(), "dbfile=" + text + " isOpen=0");

    std::string rows;
    database.dumpResult("SELECT 1", rows);
    EXPECT_EQ(rows, "") << "closed: no rows, no crash";
}

TEST(QVDBHelper, DumpsAnAnswerAndNeverWrites) {
    const GameTables tables;
    TAVGameDB* database = TAVGameDB::instance();
    std::string rows;
    database->dumpResult("SELECT level, rmb, NULL AS gift FROM tbl_vip WHERE level < 2", rows);
    // The first line holds the column names, then one line follows for each row; every cell ends
    // with a tab, and a null is written as NULL.
    EXPECT_EQ(rows, "level\trmb\tgift\t\n0\t0\tNULL\t\n1\t6\tNULL\t\n");
    database->dumpResult("DELETE FROM tbl_vip", rows);
    EXPECT_NE(database->getTAVVip(0), nullptr);
}

TEST(TAVGameDB, FindsRowsOfEveryTable) {
    const GameTables tables;
    TAVGameDB* database = TAVGameDB::instance();
    EXPECT_TRUE(database->open()) << "open already";
    EXPECT_EQ(database->getItem(50598)->type, 52);
    EXPECT_EQ(database->getItem(1), nullptr);
    EXPECT_EQ(database->getItemFormula(100020)->reqItemId1, 100000);
    EXPECT_EQ(database->getPetModel(40210001)->groupId, 40210001);
    EXPECT_EQ(database->getPetImprove(10110011)->newPet1, 10110012);
    EXPECT_EQ(database->getPetLevelInfo(120)->level, 120);
    EXPECT_EQ(database->getMountModel(20)->id, 20);
    EXPECT_EQ(database->getTAVGuildBuildingModel(5, 2)->level, 2);
    EXPECT_EQ(database->getDonateReward(10)->donateCount, 10);

    const engine::Ref<TAVDungeon> dungeon = database->getDungeon(2);
    EXPECT_EQ(dungeon->maxLevel, 3);
    EXPECT_EQ(dungeon->getDungeonLevel(2)->mapId, 10202);
    // The levels come with the dungeon; with a maxLevel of 3, level 4 is answered with null.
    EXPECT_EQ(dungeon->getDungeonLevel(4), nullptr);
    EXPECT_EQ(database->getDungeonLevel(2, 3)->bossGroup, 10203);

    for (int job = 1; job <= 4; ++job) {
        TableRows<TAVSkill> skills;
        database->getSkillListByJob(job, &skills);
        // Has to stop the test on failure, because first(8) on a shorter span is undefined.
        ASSERT_GE(skills.size(), 8u) << job;
        for (const TAVSkill* skill : skills) EXPECT_EQ(skill->level, 1);
        // Four of the first eight must use a passive power, which leaves four that do not.
        const auto shown = std::ranges::count_if(std::span(skills).first(8), &TAVSkill::isUsePassivePower);
        EXPECT_EQ(shown, 4) << "the page of the player has places for four of each kind, job " << job;
    }
    TableRows<DonateReward> donations;
    database->getAllDonateReward(donations);
    EXPECT_LT(donations.front()->donateCount, donations.back()->donateCount);
    TableRows<TAVOnlineReward> gifts;
    database->getOnlineReward(&gifts);
    EXPECT_EQ(gifts.size(), 6u);
}

TEST(TAVPetModel, KnowsWhenASkillIsLearnt) {
    TAVPetModel pet;
    // One skill in two places shows the order of the search: 12 from the active place wins over 30
    // from the passive one.
    pet.activeSkill2 = pet.passiveSkill1 = 5001;
    pet.reqLevelActive2 = 12;
    pet.reqLevelPassive1 = 30;
    EXPECT_EQ(pet.getSkillReqLevel(5001), 12) << "active skills come first";
    EXPECT_EQ(pet.getSkillReqLevel(0), 0) << "an empty place";
    EXPECT_EQ(pet.getSkillReqLevel(9), -1);
}

TEST(TAVDungeon, ReadsItsMissions) {
    // An empty part between commas counts as 0, but a trailing comma adds no entry and an empty
    // text gives an empty list.
    struct {
        const char* text;
        std::vector<int> missions;
    } const cases[] = {{"101,,103", {101, 0, 103}}, {"", {}}, {"101,", {101}}};
    for (const auto& c : cases) {
        // setWithMap may add entries for absent columns, so it needs a map it can change.
        std::map<std::string, std::string> texts{{"missionID", c.text}};
        TAVDungeon dungeon;
        TAVDungeon::setWithMap(&dungeon, texts);
        EXPECT_EQ(dungeon.missionIDList, c.missions) << c.text;
    }
}

TEST(TAVDungeon, SortsHigherLevelsFirst) {
    TableRows<TAVDungeon> dungeons;
    for (const int level : {10, 30, 20}) {
        dungeons.push_back(engine::adopt(new TAVDungeon));
        dungeons.back()->reqMinLevel = level;
    }
    std::ranges::sort(dungeons, MissionDungeons::sortDungeonByLevelAndMission);
    EXPECT_EQ(dungeons[0]->reqMinLevel, 30);
    EXPECT_EQ(dungeons[1]->reqMinLevel, 20);
    // A null on the left answers false, so it is not sorted ahead of a real dungeon.
    EXPECT_FALSE(MissionDungeons::sortDungeonByLevelAndMission(nullptr, dungeons[0]));
    EXPECT_FALSE(MissionDungeons::hasMissionDungeon(dungeons, {1})) << "nobody plays";
}

TEST(TAVVip, CountsByKindOfDungeon) {
    TAVVip vip;
    vip.heroDungeonRewardCount = 4;
    vip.expDungeonCount = 1;
    EXPECT_EQ(vip.getDungeonRewardCount(TAVDungeon::Hero), 4);
    // Kinds without a count of their own give 0 and not the count of another kind.
    EXPECT_EQ(vip.getDungeonRewardCount(static_cast<TAVDungeon::DungeonType>(5)), 0);
    EXPECT_EQ(vip.getDungeonExtChallengeCount(1), 1);
    EXPECT_EQ(vip.getDungeonExtChallengeCount(0), 0);
}
