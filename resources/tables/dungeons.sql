-- Dungeons. type: 1 story, 2 trial, 3 activity, 4 hero. Doorkeepers open the page of the trials, unless a mission leads
-- elsewhere. So each map has a trial: 1006 has one for everybody, 1009 has one from level 15 on.
-- rewardType: 1 experience, 2 silver, 3 materials, 4 blueprints.
-- rewardItemID: what the cards may show, six of them or more.
-- Whoever falls wakes up at the entrance (rebornMap and its cell), which is also where the way leads to. The packer
-- refuses an entrance in the column or row of another map's entry, or of an entrance there.
INSERT INTO tbl_dungeon(id, type, rewardType, icon, name, "desc", reqMinLevel, reqMaxLevel, reqEnergy, challengeCount,
                        rebornMap, rebornGx, rebornGy, weekDays, startTime, endTime, rewardItemID, dropRewardCount,
                        dropRewardRepeat, dropRewardID, enableSweep, missionID) VALUES
    (1, 2, 1, 1, '蘑菇洞',     '洞里的蘑菇会发光，也会打喷嚏。最里面住着它们的大哥。',     1, 70, 5, 0, 1006, 10, 22,
     '1,2,3,4,5,6,7', '00:00', '24:00', '50581,50030,50050,50013,50598,50020,540011,300006', 1, 0, 1, 1, '652'),
    (2, 1, 3, 2, '闹脾气的钟楼', '外面的指针走起来了，里面的齿轮还在闹脾气。爬上去，问问为什么。', 10, 70, 6, 3, 1006, 29, 13,
     '1,2,3,4,5,6,7', '00:00', '24:00', '300002,300008,300003,300004,530011,530021,530061,540001', 2, 0, 2, 1, '7'),
    (3, 3, 2, 3, '丰收节',     '稻草人们在抢彩旗，帮莲镇长要回来！周六周日，十点到二十二点。', 5, 70, 4, 2, 1009, 27, 41,
     '6,7', '10:00', '22:00', '50002,50051,50060,50020,300003,540001,540011', 2, 1, 3, 0, ''),
    (4, 4, 4, 4, '湖心遗迹',   '水一退，湖心就露出一条石头路。它一天只等你一回。',         30, 70, 8, 1, 1009, 41, 12,
     '1,2,3,4,5,6,7', '00:00', '24:00', '540003,530031,540012,530012,530022,530042,530052,300005', 3, 0, 4, 0, ''),
    (5, 2, 1, 5, '旧矿道',     '矿车自己会动。顺着铁轨走，听听是谁在下面敲石头。',         15, 70, 5, 0, 1009, 8, 23,
     '1,2,3,4,5,6,7', '00:00', '24:00', '50581,300005,50020,50031,50598,540002,540011,300002', 1, 0, 5, 1, '655');

-- Each has three levels: the map 10000 + 100 x dungeon + level, and the group of monsters with the same number.
WITH level(level) AS (VALUES (1), (2), (3))
INSERT INTO tbl_dungeon_level
SELECT id, level, 10000 + 100 * id + level, 8, 10, 10000 + 100 * id + level FROM tbl_dungeon, level;
