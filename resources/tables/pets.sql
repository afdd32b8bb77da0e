-- Pets. Ten kinds with a young and a grown form (ids 1-10 and 11-20), and two that are only given.
-- icon: 10000 + the number of the kind's animation. race: 1 forest, 2 burrow, 3 pond, 4 tree, 5 river, 6 hill,
-- 7 night, 8 mountain, 9 house, 10 dragon. attack: 1 melee, 2 magic.

CREATE TEMP TABLE kind(kind INTEGER, young TEXT, grown TEXT, attack INTEGER, quality INTEGER, skill INTEGER,
    passive INTEGER, info TEXT, dialog TEXT);
INSERT INTO kind VALUES
    ( 1, '小斑鹿',   '花角鹿',     1, 2, 1602, 1606, '身上的白点每年都会换位置。',       '你闻起来像苹果。'),
    ( 2, '栗子刺猬', '滚滚刺猬',   1, 1, 1602, 1605, '刺上总扎着昨天的点心。',           '别戳，要摸要从前往后摸。'),
    ( 3, '荷叶蛙',   '雨伞蛙',     2, 1, 1604, 1607, '头顶的荷叶是它自己种的。',         '呱。要下雨啦。'),
    ( 4, '橡果松鼠', '大尾巴松鼠', 1, 1, 1601, 1606, '藏了一百颗橡果，记得住三颗。',     '我把东西放哪儿了？'),
    ( 5, '绒绒鸭',   '船长鸭',     2, 1, 1604, 1607, '把第一个看见的人当成妈妈。',       '嘎！等等我！'),
    ( 6, '火尾狐',   '晚霞狐',     2, 3, 1603, 1606, '尾巴尖一到傍晚就亮起来。',         '我才没有偷吃。'),
    ( 7, '打盹鸮',   '守塔鸮',     2, 3, 1603, 1605, '白天睡觉，晚上替人看门。',         '嘘，星星在说话。'),
    ( 8, '蜂蜜熊',   '大个子熊',   1, 4, 1601, 1605, '爪子永远是黏的。',                 '抱一下再走吧。'),
    ( 9, '窗台猫',   '屋顶猫',     1, 2, 1601, 1606, '全镇的窗台都是它的。',             '你可以继续挠。'),
    (10, '火柴龙',   '炉火龙',     2, 5, 1603, 1605, '打喷嚏会点着蜡烛，生日时很受欢迎。', '阿——嚏！对不起。');

INSERT INTO tbl_pet_model(id, name, icon, level, atkType, rstCatch, quality, race, birthPlace, groupId, info, dialog,
                          reqLp, serialID, autoBinding, rLevel, talent, attrType, activeSkill1, reqLevelActive1,
                          passiveSkill1, reqLevelPassive1)
SELECT kind, young, 10000 + kind, 1, attack, 500 * quality, quality, kind, 1, kind, info, dialog, 3 + 2 * quality,
       kind, 0, 0, 1200 * quality, attack, skill, 1, passive, 15 FROM kind
UNION ALL
SELECT 10 + kind, grown, 10000 + kind, 20, attack, 900 * quality, quality, kind, 1, 10 + kind, info, dialog,
       6 + 3 * quality, 10 + kind, 0, 1, 2400 * quality, attack, skill, 1, passive, 15 FROM kind;

INSERT INTO tbl_pet_model(id, name, icon, level, atkType, rstCatch, quality, race, birthPlace, groupId, info, dialog,
                          reqLp, serialID, autoBinding, rLevel, talent, attrType, activeSkill1, reqLevelActive1,
                          activeSkill2, reqLevelActive2, passiveSkill1, reqLevelPassive1) VALUES
    (40210001, '花环羊', 10011, 1, 1, 10000, 2, 1, 3, 40210001, '新来的人都会得到一只，它会陪你走很远。',
     '咩。我们从哪条路走？', 5, 21, 1, 0, 2400, 1, 1601, 1, 1604, 12, 1607, 20),
    (10110011, '月兔',   10012, 1, 2, 10000, 4, 7, 2, 10110011, '两只很要好的宠物一起看月亮，第二天它就来了。',
     '月亮上的年糕，分你一块。', 9, 22, 0, 0, 4800, 2, 1604, 1, 1603, 15, 1606, 20);

-- Their strength, by calling: 1 stands firm, 2 is quick, 3 casts spells, 4 hits where it hurts. Those of a better
-- quality make more of it.
CREATE TEMP TABLE calling(job INTEGER, hitPoints INTEGER, speed INTEGER, meleeAttack INTEGER, magicAttack INTEGER,
    meleeDefence INTEGER, magicDefence INTEGER, hitRate INTEGER, dodge INTEGER, critical INTEGER, resilience INTEGER);
INSERT INTO calling VALUES
    (1, 84, 13, 13,  6, 9, 6, 9200, 200, 250, 200),
    (2, 68, 19, 14,  6, 7, 7, 9300, 500, 400, 100),
    (3, 60, 15,  6, 15, 5, 8, 9300, 200, 300, 100),
    (4, 64, 17, 15,  6, 6, 6, 9500, 300, 500,  50);
INSERT INTO tbl_pet_strength
SELECT id, calling.* FROM tbl_pet_model JOIN calling
    ON job = CASE WHEN atkType = 2 THEN 3 WHEN race IN (2, 8) THEN 1 WHEN race = 1 THEN 4 ELSE 2 END
WHERE id <> 40210001;
INSERT INTO tbl_pet_strength VALUES (40210001, 1, 70, 16, 14, 6, 7, 6, 9200, 300, 300, 100);
DROP TABLE calling;

-- Two of them that are composed bring one pet out of both pools.
INSERT INTO tbl_pet_gene_pool(id, deviation, pet1, pet2, pet3, pet4, pet5, pet6) VALUES
    (1,  5, 1, 2, 4, 9, 0, 0),
    (2, 10, 3, 5, 6, 7, 10110011, 0),
    (3, 15, 8, 10, 11, 16, 17, 20);

-- The young grow up at level 30, with the help of a friend of the next kind.
INSERT INTO tbl_pet_improve
SELECT kind, 10 + kind, 0, 30, kind % 10 + 1, 0, 0, 0, 5000 * quality FROM kind;
INSERT INTO tbl_pet_improve VALUES
    (40210001, 11, 16, 30, 1, 2, 0, 0, 5000),
    (10110011, 17, 20, 40, 6, 7, 8, 0, 40000);

-- Experience for the next level, and the honey bread that a pet of that level eats.
WITH RECURSIVE level(level) AS (SELECT 1 UNION ALL SELECT level + 1 FROM level WHERE level < 120)
INSERT INTO tbl_pet_level_info SELECT level, 40 * level * level + 60 * level, 50013, 1 + level / 10 FROM level;

-- Eggs: value1 is who hatches.
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, reqLevel, value1)
SELECT 360000 + kind, young || '的蛋', '捂在怀里走一天，就会有动静。', 36, 35, quality, 200 * quality, 1, 0, 1, kind
FROM kind;

DROP TABLE kind;
