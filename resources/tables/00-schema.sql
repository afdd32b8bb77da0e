-- The tables of the game database, before the rows that the other files add. Every file here is run in the
-- order of the names; what a column means is told beside the field of the same name in src/game/data/.
--
-- A column that a row leaves out reads as 0 or "". Numbers have to fit their fields, and few fields are wider
-- than they need to be: where a comment says "small", a value stays within -128..127, and within -32768..32767
-- where it says "short". The tests read every row and name the ones that don't fit.

-- Items: TAVItem. Small: type, quality, bindingType, reqSex, reqJob. Short: bagIcon, maxStackCount, reqLevel,
-- expireMinutes. The bag's window counts up to 99 in a stack.
CREATE TABLE tbl_item("id" INTEGER PRIMARY KEY,"name" TEXT,"info" TEXT,"type" INTEGER,
    "bagIcon" INTEGER,"quality" INTEGER,"sellMoney2" INTEGER,"sellMoney3" INTEGER,"maxStackCount" INTEGER CHECK("maxStackCount" <= 99),
    "bindingType" INTEGER,"reqLevel" INTEGER DEFAULT 1,"reqSex" INTEGER,"reqJob" INTEGER,"maleIcon" INTEGER,
    "femaleIcon" INTEGER,"expireMinutes" INTEGER,"expireDate" INTEGER,"reqMaterialMoney1" INTEGER,
    "value1" INTEGER,"value2" INTEGER,"value3" INTEGER,"value4" INTEGER,"value5" INTEGER,"value6" INTEGER,
    "itemSet" INTEGER,"decomposeID" INTEGER,"improveID" INTEGER);
CREATE INDEX ix_item_set ON tbl_item("itemSet");

-- What is in purses, parcels and chests: one of the rows comes out, the more often the greater its share. Things for
-- another job stay out of it. itemID 0 is silver. Only the servers read it.
CREATE TABLE tbl_item_content("containerID" INTEGER,"itemID" INTEGER,"count" INTEGER,"share" INTEGER);

-- What an improvement level adds: TAVItemImprove. Small: maxImproveLevel. successRate counts tenths of a percent.
CREATE TABLE tbl_item_improve("id" INTEGER PRIMARY KEY,"power1" INTEGER,"powerValue1" INTEGER,"power2" INTEGER,
    "powerValue2" INTEGER,"power3" INTEGER,"powerValue3" INTEGER,"maxImproveLevel" INTEGER,"priceRatio" INTEGER,
    "successRate" INTEGER);

-- What an item falls apart into: TAVItemDecompose.
CREATE TABLE tbl_item_decompose("id" INTEGER PRIMARY KEY,"itemID1" INTEGER,"itemCount1" INTEGER,
    "itemID2" INTEGER,"itemCount2" INTEGER,"itemID3" INTEGER,"itemCount3" INTEGER);

-- What the blacksmith makes from what: TAVItemFormula. Short: the counts.
CREATE TABLE tbl_item_formula("id" INTEGER PRIMARY KEY,"itemId" INTEGER,"reqItemId1" INTEGER,
    "reqItemCount1" INTEGER,"reqItemId2" INTEGER,"reqItemCount2" INTEGER,"reqItemId3" INTEGER,
    "reqItemCount3" INTEGER,"reqItemId4" INTEGER,"reqItemCount4" INTEGER,"reqMoney3" INTEGER);

-- What wearing "count" pieces of a set adds: TAVItemSet.
CREATE TABLE tbl_item_set("setID" INTEGER,"count" INTEGER,"power" INTEGER,"powerValue" INTEGER);
CREATE INDEX ix_set ON tbl_item_set("setID");

-- Skills, one row a level: TAVSkill. Small: level, type, atkType, job, reqLevel, range, useType, actorMoveType,
-- actorAtkColType. Short: icon, reqItemCount, threat.
CREATE TABLE tbl_skill("id" INTEGER,"level" INTEGER,"icon" INTEGER,"name" TEXT,"info" TEXT,"type" INTEGER,
    "atkType" INTEGER,"job" INTEGER,"reqLevel" INTEGER,"cdRound" INTEGER,"reqMoney1" INTEGER,"reqMoney2" INTEGER,
    "reqMoney3" INTEGER,"reqItemID" INTEGER,"reqItemCount" INTEGER,"range" INTEGER,"useType" INTEGER,
    "useValue" INTEGER,"powerHitrate1" INTEGER,"powerHitrate2" INTEGER,"bonus" INTEGER,"threat" INTEGER,
    "buff1" INTEGER,"buff2" INTEGER,"actorReadyAniID" INTEGER,"actorSkillReadySprID" INTEGER,
    "actorMoveType" INTEGER,"actorAttackAniID" INTEGER,"atkEffSprID" INTEGER,"targetColSprID" INTEGER,
    "actorAtkColType" INTEGER,"powerInfo" TEXT,PRIMARY KEY("id","level"));
CREATE INDEX ix_skill_job ON tbl_skill("job","level");

-- Buffs: TAVBuffModel. Small: level, status, round. Short: power. "deadline" counts minutes.
CREATE TABLE tbl_buff_model("id" INTEGER PRIMARY KEY,"groupId" INTEGER,"level" INTEGER,"name" TEXT,
    "icon" INTEGER,"desc" TEXT,"power" INTEGER,"powerValue" INTEGER,"status" INTEGER,"round" INTEGER,
    "mapId" INTEGER,"deadline" INTEGER,"expireTime" TEXT);

-- VIP levels: TAVVip. Small: level, battleSpeed.
CREATE TABLE tbl_vip("level" INTEGER PRIMARY KEY,"rmb" INTEGER,"battleSpeed" INTEGER,"jumpMap" INTEGER,
    "equipMake" INTEGER,"gemMake" INTEGER,"batchDonate" INTEGER,"cancelLadderCD" INTEGER,"sweepDungeon" INTEGER,
    "storyDungeonRewardCount" INTEGER,"trialDungeonRewardCount" INTEGER,"activityDungeonRewardCount" INTEGER,
    "heroDungeonRewardCount" INTEGER,"expDungeonCount" INTEGER,"money3DungeonCount" INTEGER,
    "materialDungeonCount" INTEGER,"formulaDungeonCount" INTEGER,"buyEnergyCount" INTEGER,"donateCount" INTEGER,
    "ladderBattleCount" INTEGER,"vipReward" INTEGER);

-- Rewards: DonateReward, TAVLoginReward, TAVOnlineReward. Small: all counts of items, month, day and time.
CREATE TABLE tbl_donate_reward("donateCount" INTEGER PRIMARY KEY,"rewardItemID1" INTEGER,
    "rewardItemCount1" INTEGER,"rewardItemID2" INTEGER,"rewardItemCount2" INTEGER,"rewardItemID3" INTEGER,
    "rewardItemCount3" INTEGER);
CREATE TABLE tbl_login_reward("month" INTEGER,"day" TEXT,"itemID" INTEGER,"itemCount" INTEGER,
    PRIMARY KEY("month","day"));
CREATE TABLE tbl_online_reward("id" INTEGER PRIMARY KEY,"time" INTEGER,"itemID1" INTEGER,"itemCount1" INTEGER,
    "itemID2" INTEGER,"itemCount2" INTEGER,"itemID3" INTEGER,"itemCount3" INTEGER);

-- Guild buildings, one row a level: TAVGuildBuildingModel. Short: id, level, reqLevel. "reqTime" counts minutes.
CREATE TABLE tbl_gbuilding_model("id" INTEGER,"level" INTEGER,"reqStone" INTEGER,"reqWood" INTEGER,
    "reqLiveness" INTEGER,"reqMoney1" INTEGER,"reqLevel" INTEGER,"reqTime" INTEGER,"info" TEXT,
    PRIMARY KEY("id","level"));

-- Pets: TAVPetModel, TAVPetLevelInfo, TAVPetGenePool, TAVPetImprove. Small: level, atkType, quality, race,
-- birthPlace, rLevel; reqLevel of an improvement. Short: deviation.
CREATE TABLE tbl_pet_model("id" INTEGER PRIMARY KEY,"name" TEXT,"icon" INTEGER,"level" INTEGER,"atkType" INTEGER,
    "rstCatch" INTEGER,"quality" INTEGER,"race" INTEGER,"birthPlace" INTEGER,"groupId" INTEGER,"info" TEXT,
    "dialog" TEXT,"reqLp" INTEGER,"serialID" INTEGER,"autoBinding" INTEGER,"rLevel" INTEGER,"talent" INTEGER,
    "attrType" INTEGER,"activeSkill1" INTEGER,"reqLevelActive1" INTEGER,"activeSkill2" INTEGER,
    "reqLevelActive2" INTEGER,"activeSkill3" INTEGER,"reqLevelActive3" INTEGER,"activeSkill4" INTEGER,
    "reqLevelActive4" INTEGER,"passiveSkill1" INTEGER,"reqLevelPassive1" INTEGER,"passiveSkill2" INTEGER,
    "reqLevelPassive2" INTEGER,"passiveSkill3" INTEGER,"reqLevelPassive3" INTEGER,"passiveSkill4" INTEGER,
    "reqLevelPassive4" INTEGER);
-- What the servers begin to count from; the client hears the result.
CREATE TABLE tbl_pet_strength("id" INTEGER PRIMARY KEY,"job" INTEGER,"hitPoints" INTEGER,"speed" INTEGER,
    "meleeAttack" INTEGER,"magicAttack" INTEGER,"meleeDefence" INTEGER,"magicDefence" INTEGER,"hitRate" INTEGER,
    "dodge" INTEGER,"critical" INTEGER,"resilience" INTEGER);
CREATE TABLE tbl_pet_level_info("level" INTEGER PRIMARY KEY,"exp" INTEGER,"itemID" INTEGER,"itemCount" INTEGER);
CREATE TABLE tbl_pet_gene_pool("id" INTEGER PRIMARY KEY,"deviation" INTEGER,"pet1" INTEGER,"pet2" INTEGER,
    "pet3" INTEGER,"pet4" INTEGER,"pet5" INTEGER,"pet6" INTEGER,"pet7" INTEGER,"pet8" INTEGER,"pet9" INTEGER,
    "pet10" INTEGER,"pet11" INTEGER,"pet12" INTEGER,"pet13" INTEGER,"pet14" INTEGER,"pet15" INTEGER);
CREATE TABLE tbl_pet_improve("improvePet" INTEGER PRIMARY KEY,"newPet1" INTEGER,"newPet2" INTEGER,
    "reqLevel" INTEGER,"reqPetGroup1" INTEGER,"reqPetGroup2" INTEGER,"reqPetGroup3" INTEGER,
    "reqPetGroup4" INTEGER,"reqMoney3" INTEGER);

-- Mounts: TAVMountModel. Small: speed, quality, reqLevel. Short: the powers.
CREATE TABLE tbl_mount_model("id" INTEGER PRIMARY KEY,"name" TEXT,"info" TEXT,"icon" INTEGER,"speed" INTEGER,
    "enableFly" INTEGER,"quality" INTEGER,"reqLevel" INTEGER,"power1" INTEGER,"powerValue1" INTEGER,
    "power2" INTEGER,"powerValue2" INTEGER,"power3" INTEGER,"powerValue3" INTEGER,"expireMinutes" INTEGER,
    "expireDate" INTEGER);

-- Dungeons and their levels: TAVDungeon, TAVDungeonLevel. Small: type, rewardType, reqEnergy, dropRewardCount,
-- level, and all cells.
CREATE TABLE tbl_dungeon("id" INTEGER PRIMARY KEY,"type" INTEGER,"rewardType" INTEGER,"icon" INTEGER,
    "name" TEXT,"desc" TEXT,"reqMinLevel" INTEGER,"reqMaxLevel" INTEGER,"reqEnergy" INTEGER,
    "challengeCount" INTEGER,"rebornMap" INTEGER,"rebornGx" INTEGER,"rebornGy" INTEGER,"weekDays" TEXT,
    "startDate" TEXT,"endDate" TEXT,"startTime" TEXT,"endTime" TEXT,"rewardItemID" TEXT,
    "dropRewardCount" INTEGER,"dropRewardRepeat" INTEGER,"dropRewardID" INTEGER,"enableSweep" INTEGER,
    "missionID" TEXT);
CREATE TABLE tbl_dungeon_level("dungeonId" INTEGER,"level" INTEGER,"mapId" INTEGER,"gx" INTEGER,"gy" INTEGER,
    "bossGroup" INTEGER,PRIMARY KEY("dungeonId","level"));
