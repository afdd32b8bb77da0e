-- Pets. Twelve kinds, each with a young and a grown form: ids 1-10 and 11-20, and two that are only given.
-- icon: 10000 + the number of the animation, 20 more for the grown form. race: 1 forest, 2 burrow, 3 pond, 4 tree,
-- 5 river, 6 hill, 7 night, 8 mountain, 9 house, 10 dragon. born: 1 wild, 2 composed, 3 given. attack: 1 melee,
-- 2 magic. Who is composed stays out of the encyclopaedia (serialID 0), as nobody can compose pets. Quality counts
-- stars; the grown form has one more. With a single star the client makes pets stronger than with two, so nobody has it.

CREATE TEMP TABLE kind(kind INTEGER, youngId INTEGER, young TEXT, grownId INTEGER, grown TEXT, race INTEGER,
    born INTEGER, attack INTEGER, quality INTEGER, skills INTEGER, info TEXT, dialog TEXT);
INSERT INTO kind VALUES
    ( 1,  1, '小斑鹿',   11, '花角鹿',      1, 1, 1, 2, 1, '身上的白点每年都会换位置。',       '你闻起来像苹果。'),
    ( 2,  2, '栗子刺猬', 12, '滚滚刺猬',    2, 1, 1, 2, 2, '刺上总扎着昨天的点心。',           '别戳。要摸，从前往后摸。'),
    ( 3,  3, '荷叶蛙',   13, '雨伞蛙',      3, 1, 2, 2, 3, '头顶的荷叶是它自己种的。',         '呱。要下雨啦。'),
    ( 4,  4, '橡果松鼠', 14, '大尾巴松鼠',  4, 1, 1, 2, 1, '藏了一百颗橡果，记得住三颗。',     '我把东西放哪儿了？'),
    ( 5,  5, '绒绒鸭',   15, '船长鸭',      5, 1, 2, 2, 3, '把第一个看见的人当成妈妈。',       '嘎！等等我！'),
    ( 6,  6, '火尾狐',   16, '晚霞狐',      6, 1, 2, 3, 4, '尾巴尖一到傍晚就亮起来。',         '我才没有偷吃。'),
    ( 7,  7, '打盹鸮',   17, '守塔鸮',      7, 1, 2, 3, 3, '白天睡觉，晚上替人看门。',         '嘘，星星在说话。'),
    ( 8,  8, '蜂蜜熊',   18, '大个子熊',    8, 1, 1, 4, 2, '爪子永远是黏的。',                 '抱一下再走吧。'),
    ( 9,  9, '窗台猫',   19, '屋顶猫',      9, 1, 1, 3, 1, '全镇的窗台都是它的。',             '你可以继续挠。'),
    (10, 10, '火柴龙',   20, '炉火龙',     10, 1, 2, 5, 4, '打喷嚏会点着蜡烛，生日时很受欢迎。', '阿——嚏！对不起。'),
    (11, 40210001, '花环羊', 40210002, '花冠大角羊', 1, 3, 1, 2, 5, '认准了谁，就陪谁走很远。',
     '咩。我们从哪条路走？'),
    (12, 10110011, '月兔',   10110012, '望月兔',     7, 2, 2, 4, 3, '两只很要好的宠物一起看月亮，第二天它就来了。',
     '月亮上的年糕，分你一块。');

-- What they learn, and at which levels.
CREATE TEMP TABLE learns(skills INTEGER, active1 INTEGER, active2 INTEGER, active3 INTEGER, active4 INTEGER,
    passive1 INTEGER, passive2 INTEGER);
INSERT INTO learns VALUES
    (1, 1601, 1609, 1611,    0, 1606, 1607),
    (2, 1601, 1602, 1608, 1611, 1605, 1607),
    (3, 1610, 1604, 1603,    0, 1607, 1606),
    (4, 1603, 1610, 1604, 1611, 1606, 1605),
    (5, 1601, 1608, 1604, 1602, 1607, 1605);

WITH form(id, name, icon, level, quality, reqLp, rLevel, kind) AS (
    SELECT youngId, young, 10000 + kind, 1, quality, 3 + 2 * quality - 2 * (born = 3), 0, kind FROM kind
    UNION ALL
    SELECT grownId, grown, 10020 + kind, 20, min(5, quality + 1), 6 + 3 * quality - 2 * (born = 3), 1, kind FROM kind)
INSERT INTO tbl_pet_model(id, name, icon, level, atkType, rstCatch, quality, race, birthPlace, groupId, info, dialog,
                          reqLp, serialID, autoBinding, rLevel, talent, attrType,
                          activeSkill1, reqLevelActive1, activeSkill2, reqLevelActive2, activeSkill3, reqLevelActive3,
                          activeSkill4, reqLevelActive4, passiveSkill1, reqLevelPassive1, passiveSkill2,
                          reqLevelPassive2)
SELECT id, form.name, icon, form.level, attack, CASE born WHEN 1 THEN 500 * form.quality ELSE 10000 END, form.quality,
       race, born, id, info, dialog, reqLp, iif(born = 2, 0, 12 * rLevel + kind), born = 3, rLevel,
       1200 * form.quality, attack,
       active1, 1, active2, 3, active3, 6, active4, iif(active4, 12, 0), passive1, 5, passive2, 10
FROM form JOIN kind USING (kind) JOIN learns USING (skills);

-- Their strength, by calling: 1 stands firm, 2 is quick, 3 casts spells, 4 hits where it hurts. Those of a better
-- quality make more of it, and the grown ones begin with a tenth more.
CREATE TEMP TABLE calling(job INTEGER, hitPoints INTEGER, speed INTEGER, meleeAttack INTEGER, magicAttack INTEGER,
    meleeDefence INTEGER, magicDefence INTEGER, hitRate INTEGER, dodge INTEGER, critical INTEGER, resilience INTEGER);
INSERT INTO calling VALUES
    (1, 84, 13, 13,  6, 9, 6, 9200, 200, 250, 200),
    (2, 68, 19, 14,  6, 7, 7, 9300, 500, 400, 100),
    (3, 60, 15,  6, 15, 5, 8, 9300, 200, 300, 100),
    (4, 64, 17, 15,  6, 6, 6, 9500, 300, 500,  50);
INSERT INTO tbl_pet_strength
SELECT id, job, hitPoints * tenths / 10, speed * tenths / 10, meleeAttack * tenths / 10, magicAttack * tenths / 10,
       meleeDefence * tenths / 10, magicDefence * tenths / 10, hitRate, dodge, critical, resilience
FROM (SELECT *, 10 + rLevel AS tenths FROM tbl_pet_model) JOIN calling
    ON job = CASE WHEN atkType = 2 THEN 3 WHEN race IN (2, 8) THEN 1 WHEN race = 1 THEN 4 ELSE 2 END
WHERE birthPlace <> 3;
INSERT INTO tbl_pet_strength VALUES
    (40210001, 1, 70, 16, 14, 6, 7, 6, 9200, 300, 300, 100),
    (40210002, 1, 77, 18, 16, 7, 8, 7, 9200, 300, 300, 100);
DROP TABLE calling;

-- Two of them that are composed bring one pet out of both pools.
INSERT INTO tbl_pet_gene_pool(id, deviation, pet1, pet2, pet3, pet4, pet5, pet6) VALUES
    (1,  5, 1, 2, 4, 9, 0, 0),
    (2, 10, 3, 5, 6, 7, 10110011, 0),
    (3, 15, 8, 10, 11, 16, 17, 20);

-- The young grow up at level 30, with the help of a friend of the next kind. The sheep that everybody has does so
-- when its owner hears of it, with the two friends whom mission 120 brings.
INSERT INTO tbl_pet_improve
SELECT youngId, grownId, 0, 30, kind % 10 + 1, 0, 0, 0, 5000 * quality FROM kind WHERE born = 1;
INSERT INTO tbl_pet_improve VALUES
    (40210001, 40210002, 0,  1, 1, 2, 0, 0,   500),
    (10110011, 10110012, 0, 40, 6, 7, 8, 0, 40000);

-- Experience for the next level, and the honey bread that a pet of that level eats.
WITH RECURSIVE level(level) AS (SELECT 1 UNION ALL SELECT level + 1 FROM level WHERE level < 120)
INSERT INTO tbl_pet_level_info SELECT level, 40 * level * level + 60 * level, 50013, 1 + level / 10 FROM level;

-- Eggs: value1 is who hatches. The bag shows the highest ids first, and eggs before everything else.
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, reqLevel, value1)
SELECT 70000000 + kind, young || '的蛋', '捂在怀里暖一暖，就会有动静。', 36, 35, quality, 200 * quality, 1, 0, 1, youngId
FROM kind WHERE born = 1;

DROP TABLE kind;
DROP TABLE learns;
