-- Everything that isn't worn. Prices are in silver (money 3).
--
--   50xxx     things to eat, drink, open and use; the numbers that the rules of the game name stand as they are
--   300xxx    materials           310xxx  skill books        510xxx  letters and other things of missions
--   350000xx  what guilds build with
--   530xxx    gems                540xxx  chests and keys    600000xx  what the shop sells for diamonds

-- Materials
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType,
                     reqMaterialMoney1) VALUES
    (300001, '圆木',       '带着松脂的香味。锯开来，年轮一圈一圈的。',         20, 21, 1,  4, 99, 2, 1),
    (300002, '溪谷矿石',   '敲开来，里面有一条亮线。',                         20, 22, 1,  6, 99, 2, 1),
    (300003, '细棉布',     '晒过太阳，软得想把脸埋进去。',                     20, 23, 1,  5, 99, 2, 1),
    (300004, '软皮',       '鞣了三遍，怎么折都不裂。',                         20, 24, 2, 12, 99, 2, 2),
    (300005, '月光水晶',   '满月时从湖底浮上来，一年只有十几颗。',             20, 25, 4, 80, 99, 2, 10),
    (300006, '铃铛草',     '风一吹就叮叮响，药师最喜欢它。',                   20, 26, 1,  3, 99, 2, 1),
    (300007, '大雁的羽毛', '大雁说：掉下来的，随便捡。',                       20, 27, 2, 10, 99, 2, 2),
    (300008, '发光的粉末', '会发光的蘑菇抖下来的。铁匠会小心地收进瓶子里。', 20, 28, 2, 15, 99, 2, 3);

-- What guilds build with
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType) VALUES
    (35000000, '石材', '敲得方方正正的石头。捐给公会，房子就能长高一点。', 20, 74, 1, 4, 99, 2),
    (35000001, '木材', '刨得光光滑滑的木板。公会盖房子总缺它。',           20, 75, 1, 4, 99, 2);

-- For a fight: nets that catch pets. The one with a light doesn't frighten them.
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, reqLevel) VALUES
    (50598, '捕虫网',     '也有人叫它宠物球。轻轻一罩，它越累，越愿意跟你回家。', 52, 38, 1,  20, 99, 0,  1),
    (50599, '荧光网',     '网兜里的小灯很温柔，受惊的宠物会安静下来。',  52, 39, 3, 100, 99, 0, 10);

-- For the way, and for pets: fights have no time for them. value1 of type 32 is what it gives, value2 how much: 9 hit
-- points, 212 hit points of all pets, 42 fame. Type 31 gives value2 of energy.
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, reqLevel,
                     value1, value2) VALUES
    ( 4001, '烤苹果',     '刚从炉子里拿出来，小心烫。恢复100点生命。',   32, 36, 1,   2, 99, 0,  1,  9, 100),
    (50030, '红莓药水',   '打完一场喝一瓶，恢复300点生命。酸酸甜甜。',    32, 32, 1,  10, 99, 0,  1,  9, 300),
    (50031, '浓红莓药水', '打完一场喝一瓶，恢复1200点生命。熬了一整夜。', 32, 32, 2,  40, 99, 0, 20,  9, 1200),
    (50034, '薄荷提神水', '喝一口，从舌头凉到脚趾。恢复8点活力。',        31, 60, 2,  25, 99, 1, 10,  0,   8),
    (50002, '小钱袋',     '打开来，里面有一把银币。',                     34, 58, 1,  50, 99, 1,  1,  0,   0),
    (50013, '蜂蜜面包',   '宠物最爱的点心，吃完伤就不疼了。',             32, 37, 1,   8, 99, 0,  1, 212, 500),
    (50020, '星星糖浆',   '宠物舔一口，得到2000点经验。',                 19, 33, 2,  50, 99, 0,  1,  0, 2000),
    (50021, '银河糖浆',   '宠物舔一口，得到20000点经验，整晚都不想睡。',  19, 33, 4, 400, 99, 0, 30,  0, 20000),
    (50038, '甘草膏',     '涂在伤口上，凉凉的，宠物会眯起眼睛。恢复1500点生命。', 16, 32, 2, 30, 99, 0, 10, 9, 1500),
    (50039, '月光膏',     '抹一点点，宠物就又活蹦乱跳了。恢复6000点生命。',       16, 60, 4, 120, 99, 0, 30, 9, 6000),
    (50050, '行路干粮',   '吃饱了才有力气。恢复10点活力。',               31, 76, 2,  30, 99, 1,  1,  0,  10),
    (50051, '月饼',       '分给朋友一半，会更甜。恢复30点活力。',         31, 57, 3,  90, 99, 1,  1,  0,  30),
    (50060, '镇长的奖章', '镜湖镇感谢你。使用后得到20点声望。',           32, 56, 3, 100, 99, 1, 10, 42,  20),
    (50581, '探险礼包',   '守门人悄悄塞给你的，说是通关的奖励。',         34, 34, 2,  60, 99, 1,  1,  0,   0);

-- Fruits and pills, which bring out what is in a pet. value1 is what grows: 1 speed, 2 hit points, 3 melee attack,
-- 4 magic attack, 5 melee defence, 6 magic defence, 7 hit rate, 8 critical, 9 dodge, 10 resilience, and 0 the talent;
-- value2 is by how much. The best fruits end on what they raise.
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, reqLevel,
                     value1, value2) VALUES
    (50006, '力气果',   '宠物吃了，物攻会长一点。',                 17, 63, 2, 60, 99, 0, 1, 3,  1),
    (50007, '聪明果',   '宠物吃了，魔攻会长一点。',                 17, 64, 2, 60, 99, 0, 1, 4,  1),
    (50008, '硬壳果',   '宠物吃了，物防会长一点。先帮它敲开壳。',   17, 65, 2, 60, 99, 0, 1, 5,  1),
    (50009, '圆滚滚果', '宠物吃了，生命会长一点。',                 17, 62, 2, 60, 99, 0, 1, 2,  5),
    (50010, '跑跑果',   '宠物吃了，速度会长一点。追上它才能喂。',   17, 61, 2, 60, 99, 0, 1, 1,  1),
    (64640201, '风信果', '结在最高的枝头，风先尝过。宠物的速度提高2点。',   17, 61, 4, 300, 99, 0, 1,  1,  2),
    (64640202, '红心果', '捧在手里会轻轻地跳。宠物的生命提高12点。',        17, 62, 4, 300, 99, 0, 1,  2, 12),
    (64640203, '虎牙果', '咬一口，它也咬你一口。宠物的物攻提高3点。',       17, 63, 4, 300, 99, 0, 1,  3,  3),
    (64640204, '星辰果', '切开来，每一片都是星星。宠物的魔攻提高3点。',     17, 64, 4, 300, 99, 0, 1,  4,  3),
    (64640205, '铁壳果', '掉下来会砸疼树根。宠物的物防提高2点。',           17, 65, 4, 300, 99, 0, 1,  5,  2),
    (64640206, '霜雪果', '夏天也冒着凉气。宠物的魔防提高2点。',             17, 66, 4, 300, 99, 0, 1,  6,  2),
    (64640207, '明眼果', '吃了看得清对岸。宠物的命中提高0.2%。',            17, 67, 4, 300, 99, 0, 1,  7, 20),
    (64640208, '火辣果', '辣得直跺脚，一跺一个坑。宠物的暴击提高0.2%。',    17, 68, 4, 300, 99, 0, 1,  8, 20),
    (64640209, '羽毛果', '风一吹就飘走，要按住了吃。宠物的闪避提高0.2%。',  17, 69, 4, 300, 99, 0, 1,  9, 20),
    (64640210, '老树果', '一百年才熟，所以特别沉得住气。宠物的坚韧提高0.2%。', 17, 70, 4, 300, 99, 0, 1, 10, 20),
    (64740001, '资质丹', '白芷用晨露搓的。宠物的资质提高100点。',           17, 71, 3, 200, 99, 0, 1,  0, 100),
    (64740002, '上等资质丹', '要搓三个早晨。宠物的资质提高300点。',         17, 72, 4, 500, 99, 0, 1,  0, 300),
    (64740003, '极品资质丹', '打开盒子，屋里会亮一下。宠物的资质提高800点。', 17, 73, 5, 2000, 99, 0, 1, 0, 800);

-- Scented candles: value1 is the buff that they give (buffs.sql).
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, reqLevel, value1)
SELECT 50000 + 100 * level + icon, name, '香薰蜡烛。点上它，' || "desc" || '，香味能留很久。', 35, 43, level + 1, 100 * level, 99, 1,
       1, id
FROM tbl_buff_model WHERE deadline > 0;

-- Skill books: every level of a skill takes some. One kind for each job, one for pets.
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, reqLevel, reqJob)
VALUES
    (310001, '战士手札',     '老队长写的，每一页都有墨水印和面包屑。在技能页学本领时会用到。', 33, 30, 2, 50, 99, 0, 1, 1),
    (310002, '侠客手札',     '画满了小人，翻快一点就会打拳。在技能页学本领时会用到。',         33, 30, 2, 50, 99, 0, 1, 2),
    (310003, '法师手札',     '合上的时候，书会自己叹气。在技能页学本领时会用到。',             33, 30, 2, 50, 99, 0, 1, 3),
    (310004, '猎人手札',     '夹着各种羽毛和树叶。在技能页学本领时会用到。',                   33, 30, 2, 50, 99, 0, 1, 4),
    (310020, '宠物的图画书', '没有字，宠物却看得津津有味。升级宠物的技能时会用到。',           18, 31, 2, 50, 99, 0, 1, 0);

-- Gems in six colours and four levels; each level gives three times as much as the one before.
WITH colour(colour, name, icon, power, value, raises) AS (
    VALUES (1, '红宝石', 44, 1, 6, '物攻'), (2, '蓝宝石', 45, 3, 6, '魔攻'), (3, '翡翠', 46, 9, 30, '生命'),
           (4, '琥珀', 47, 5, 5, '物防'), (5, '紫水晶', 48, 7, 5, '魔防'), (6, '珍珠', 49, 19, 2, '速度')
), level(level, name, times) AS (
    VALUES (1, '小小的', 1), (2, '圆润的', 3), (3, '闪亮的', 9), (4, '无瑕的', 27)
)
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, reqLevel, value1,
                     value2)
SELECT 530000 + 10 * colour + level, level.name || colour.name,
       '请铁匠镶到装备上，' || raises || '提高' || (value * times) || '点。', 53, icon, level + 1,
       30 * times, 99, 0, 10 * level, power, value * times
FROM colour, level;

-- The blacksmith makes a gem out of three of the level below. Formulas and blueprints are numbered as those of clothes
-- (equipment.sql).
INSERT INTO tbl_item_formula(id, itemId, reqItemId1, reqItemCount1, reqMoney3)
SELECT id, id, id - 1, 3, 10 * sellMoney3 FROM tbl_item WHERE type = 53 AND id % 10 > 1;

INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, reqLevel, value1)
SELECT id + 100000, '图纸：' || name, '学会把三颗小一号的，磨成一颗' || name || '。', 30, 29, quality, sellMoney3 / 2, 20, 0,
       reqLevel, id
FROM tbl_item WHERE type = 53 AND id % 10 > 1;

-- Chests and their keys: value2 is the key. value1 = 2 marks those that only their own key opens.
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, value1, value2)
VALUES
    (540001, '木箱子',   '里面咔啦咔啦响。用银钥匙打开。',         54, 50, 1,  20, 99, 0, 0, 540011),
    (540002, '银边箱子', '锁眼是一朵花的形状。用银钥匙打开。',     54, 51, 3, 100, 99, 0, 0, 540011),
    (540003, '金边箱子', '沉得抱不动。只认金钥匙。',               54, 52, 4, 400, 99, 0, 2, 540012),
    (540011, '银钥匙',   '能打开木箱子和银边箱子。',               55, 53, 2,  30, 99, 0, 0, 0),
    (540012, '金钥匙',   '能打开金边箱子。别弄丢，锁匠只打了几把。', 55, 54, 4, 200, 99, 0, 0, 0);

INSERT INTO tbl_item_content VALUES
    (50002, 0, 200, 1),
    -- the parcel of the dungeons
    (50581, 0,      300, 3), (50581, 50050,    1, 2), (50581, 300003,   4, 2), (50581, 300008,   2, 2),
    (50581, 310001,   2, 2), (50581, 310002,   2, 2), (50581, 310003,   2, 2), (50581, 310004,   2, 2),
    (50581, 310020,   2, 1),
    -- the wooden chest
    (540001, 0,     500, 3), (540001, 300002,  6, 2), (540001, 300004,  4, 2), (540001, 530011,  1, 1),
    (540001, 530031,  1, 1), (540001, 630012,  1, 1), (540001, 630032,  1, 1),
    (540001, 310001,  3, 2), (540001, 310002,  3, 2), (540001, 310003,  3, 2), (540001, 310004,  3, 2),
    -- the one with a silver rim
    (540002, 0,    1500, 3), (540002, 300008,  6, 2), (540002, 300005,  1, 1), (540002, 530012,  1, 1),
    (540002, 530022,  1, 1), (540002, 630022,  1, 1), (540002, 630042,  1, 1), (540002, 630052,  1, 1),
    (540002, 310001,  6, 2), (540002, 310002,  6, 2), (540002, 310003,  6, 2), (540002, 310004,  6, 2),
    -- the one with a golden rim, and the one from the wishing well
    (540003, 0,    6000, 3), (540003, 300005,  4, 2), (540003, 530013,  1, 1), (540003, 530033,  1, 1),
    (540003, 630013,  1, 1), (540003, 630023,  1, 1), (540003, 630033,  1, 1),
    (540003, 310001, 12, 2), (540003, 310002, 12, 2), (540003, 310003, 12, 2), (540003, 310004, 12, 2),
    (66040103, 64850101, 1, 2), (66040103, 300005,  8, 2), (66040103, 530014,  1, 1), (66040103, 630014,  1, 1),
    (66040103, 310001, 20, 2), (66040103, 310002, 20, 2), (66040103, 310003, 20, 2), (66040103, 310004, 20, 2);

-- For missions
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, maxStackCount, bindingType) VALUES
    (510001, '封好的信',   '火漆上印着一片枫叶。收信人：守塔的猫头鹰。', 51, 55, 1,  1, 1),
    (510002, '迷路的纽扣', '稻草人的左眼。它一定急坏了。',               51, 34, 1, 20, 1);

-- The diamond shop
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, maxStackCount, bindingType) VALUES
    (60000001, '好运祷告卷', '卷着一片四叶草，免费许一次愿。',     57, 40, 3, 99, 1),
    (60000002, '大喇叭',     '喊一句话，整个世界都听得见。',   57, 41, 3, 99, 1),
    (60000003, '玩家改名牌', '换一个名字，重新认识大家。',     56, 42, 3, 99, 1),
    (60000004, '宠物改名牌', '给它起一个你叫得出口的名字。',   56, 42, 3, 99, 1),
    (60000005, '公会改名牌', '会长专用。先和大家商量一下吧。', 56, 42, 3, 99, 1);

-- What the wishing well shows
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, reqLevel, reqJob,
                     maleIcon, femaleIcon, value1, value2, value3, value4, improveID) VALUES
    (62111402, '流星',             '许愿时落下来的那一颗，还是热的。',         11, 417, 5, 9000,  1, 1, 40, 1, 100005, 100005, 1, 380, 11, 300, 91),
    (64850101, '一小把星砂',       '装在口袋里，走夜路不用灯。',               20,  28, 4,  200, 99, 2,  1, 0, 0, 0, 0, 0, 0, 0, 0),
    (64850105, '一整瓶星砂',       '塞子一拔，屋里就亮了。',                   20,  28, 5, 1000, 99, 2,  1, 0, 0, 0, 0, 0, 0, 0, 0),
    (66040103, '井底的箱子',       '长满了青苔，只认金钥匙。',                 54,  52, 5, 1500, 99, 1,  1, 0, 0, 0, 2, 540012, 0, 0, 0);
