-- Skills, five levels each. Every line here becomes five rows: the bonus grows by a tenth of itself with each level,
-- and so do the silver and the books that the level asks for. Pets know a skill from the level that pets.sql gives, and
-- books decide when it rises: the page shows it as ready as soon as they are there.

-- How a skill looks: the animations of the actor, the sprites over it and over the target, whether the actor runs to
-- the target (walks 1) and whether something flies there (flies 1). In the figures of pets and monsters these
-- animations lie 3 further on.
CREATE TEMP TABLE look(look TEXT, readyAni INTEGER, readySpr INTEGER, walks INTEGER, attackAni INTEGER, flight INTEGER,
    hit INTEGER, flies INTEGER);
INSERT INTO look VALUES
    ('blade',  7, 206, 1, 5,   0, 301, 0),
    ('arrow',  7, 203, 0, 5, 502, 303, 1),
    ('fire',   7, 202, 0, 5, 503, 304, 1),
    ('ice',    7, 202, 0, 5, 504, 305, 1),
    ('light',  7, 204, 0, 5,   0, 302, 0),
    ('puff',   7,   0, 0, 5,   0, 303, 0),
    ('always', 0,   0, 0, 0,   0,   0, 0);

-- job: 1 warrior, 2 ranger, 3 wizard, 4 hunter, 20 pets, 30 monsters, whose skills nobody learns.
-- The ids give the order in which the client reads them, and of each job it shows the first eight: four for fights and
-- four that always work. What comes behind them has no place there yet.
-- type: 1 used in a fight, 2 always at work.
-- attack: 1 melee, 2 magic. kind: 1 damage, 2 healing, 3 support.
-- range: 7 oneself, 13 one of the team, 18 the whole team; 19 one enemy, 20 three in a column, 22 a row, 23 a cross,
-- 24 all enemies. bonus: what it does in 1/10000 of an attack. buff: buffs.sql; 1 stands for the skill's own,
-- and support names the first level of its buff.
CREATE TEMP TABLE skill(id INTEGER, icon INTEGER, job INTEGER, name TEXT, info TEXT, type INTEGER, attack INTEGER,
    kind INTEGER, range INTEGER, reqLevel INTEGER, rounds INTEGER, bonus INTEGER, buff INTEGER, look TEXT);
INSERT INTO skill VALUES
    (   1,  1,  1, '顺劈斩',       '顺着风挥出一剑，站在一起的都会挨到。',       1, 1, 1, 22,  1, 1, 11000,      0, 'blade'),
    (   2,  2,  1, '盾牌敲头',     '当的一声，对方眼前全是星星。',               1, 1, 1, 19,  5, 3, 10000, 151021, 'blade'),
    (   3,  3,  1, '躲到我身后',   '挡在同伴前面，大家的物防都会提高。',         1, 1, 3, 18, 12, 4,     0, 151061, 'light'),
    (   4,  4,  1, '结实的身板',   '从小帮忙搬面粉练出来的。',                   2, 1, 3,  7,  8, 0,     0,      1, 'always'),
    (   5,  5,  1, '陀螺斩',       '转啊转，停下来的时候自己也有点晕。',         1, 1, 1, 23, 20, 3, 13000,      0, 'blade'),
    (   6, 37,  1, '擦亮的盔甲',   '每天睡前擦一遍，能照见自己的牙。',           2, 1, 3,  7, 12, 0,     0,      1, 'always'),
    (   7, 38,  1, '大嗓门',       '吼一声，剑也跟着嗡嗡响。',                   2, 1, 3,  7, 18, 0,     0,      1, 'always'),
    (   8, 39,  1, '不怕疼',       '摔倒了，拍拍土又站起来。',                   2, 1, 3,  7, 24, 0,     0,      1, 'always'),
    (  16,  6,  1, '跺脚',         '整块地都跳了一下。',                         1, 1, 1, 24, 30, 5, 12000, 151021, 'blade'),
    (  11,  7,  2, '连环拳',       '一二三四五，比数数还快。',                   1, 1, 1, 19,  1, 1, 13000,      0, 'blade'),
    (  12,  8,  2, '扫堂腿',       '落叶和敌人一起飞起来。',                     1, 1, 1, 20,  5, 2, 11000,      0, 'blade'),
    (  13,  9,  2, '一起加油',     '喊一嗓子，整队人都有了力气。',               1, 1, 3, 18, 12, 4,     0, 151081, 'light'),
    (  14, 10,  2, '轻快的脚步',   '走在屋顶上，猫都没醒。',                     2, 1, 3,  7,  8, 0,     0,      1, 'always'),
    (  15, 11,  2, '冲天一击',     '把对方送去看看云。',                         1, 1, 1, 19, 20, 3, 18000, 151021, 'blade'),
    (  17, 40,  2, '早起练拳',     '太阳还没起床，木桩已经挨了三百下。',         2, 1, 3,  7, 12, 0,     0,      1, 'always'),
    (  18, 41,  2, '顺风跑',       '风筝都追不上。',                             2, 1, 3,  7, 18, 0,     0,      1, 'always'),
    (  19, 42,  2, '找得到破绽',   '看三眼就知道哪里会喊疼。',                   2, 1, 3,  7, 24, 0,     0,      1, 'always'),
    ( 113, 12,  2, '落叶旋风',     '一圈拳风，卷起满地枫叶。',                   1, 1, 1, 24, 30, 5, 12500,      0, 'blade'),
    ( 101, 13,  3, '火球术',       '搓一搓手心，丢出去。小心袖子。',             1, 2, 1, 19,  1, 1, 13000, 151041, 'fire'),
    ( 102, 14,  3, '霜花',         '一排漂亮的霜花，脚就粘在地上了。',           1, 2, 1, 22,  5, 2, 10500, 151031, 'ice'),
    ( 103, 15,  3, '暖暖的光',     '像被晒过的被子裹住，伤口不疼了。',           1, 2, 2, 13,  8, 2, 12000, 151051, 'light'),
    ( 104, 16,  3, '爱看书',       '枕头底下还有三本。',                         2, 2, 3,  7,  8, 0,     0,      1, 'always'),
    ( 105, 18,  3, '大火球',       '比刚才那个大。大很多。',                     1, 2, 1, 23, 20, 3, 14000, 151041, 'fire'),
    ( 106, 43,  3, '星星护符',     '睡着的时候也亮着。',                         2, 2, 3,  7, 12, 0,     0,      1, 'always'),
    ( 107, 44,  3, '多穿一件',     '袍子套袍子，摔跤也不疼。',                   2, 2, 3,  7, 18, 0,     0,      1, 'always'),
    ( 108, 45,  3, '灵光一闪',     '啊，原来是这样！',                           2, 2, 3,  7, 24, 0,     0,      1, 'always'),
    ( 110, 17,  3, '流星雨',       '今晚许愿的人有点多。',                       1, 2, 1, 24, 30, 5, 13000, 151041, 'fire'),
    ( 112, 19,  3, '快起来呀',     '倒下的同伴揉揉眼睛，重新站起来。',           1, 2, 2, 13, 25, 6,  5000, 151091, 'light'),
    (1201, 20,  4, '瞄准',         '屏住呼吸，连风也停了一下。',                 1, 1, 1, 19,  1, 1, 13500,      0, 'arrow'),
    (1202, 21,  4, '辣椒箭',       '箭头抹了辣椒，对方要找水喝。',               1, 1, 1, 19,  5, 2, 10000, 151011, 'arrow'),
    (1203, 22,  4, '口哨',         '远处的鹰应了一声，大家精神一振。',           1, 1, 3, 18, 12, 4,     0, 151081, 'light'),
    (1204, 23,  4, '好眼力',       '看得清对岸松鼠在吃什么。',                   2, 1, 3,  7,  8, 0,     0,      1, 'always'),
    (1205, 24,  4, '三支箭',       '一次搭三支，谁也不落下。',                   1, 1, 1, 20, 20, 3, 12500,      0, 'arrow'),
    (1206, 46,  4, '树林里长大',   '哪根树枝会响，闭着眼都知道。',               2, 1, 3,  7, 12, 0,     0,      1, 'always'),
    (1207, 47,  4, '轻轻靠近',     '连蒲公英都没有散。',                         2, 1, 3,  7, 18, 0,     0,      1, 'always'),
    (1208, 48,  4, '追过兔子',     '虽然一次也没追上。',                         2, 1, 3,  7, 24, 0,     0,      1, 'always'),
    (1213, 25,  4, '箭雨',         '记得带伞。',                                 1, 1, 1, 24, 30, 5, 12500,      0, 'arrow'),
    (1601, 26, 20, '咬一口',       '其实舍不得用力。',                           1, 1, 1, 19,  1, 1, 12000,      0, 'blade'),
    (1602, 27, 20, '滚过去',       '缩成一团，咕噜咕噜撞倒一排。',               1, 1, 1, 22,  1, 2, 11000,      0, 'blade'),
    (1603, 28, 20, '打个火嗝',     '吃太饱了，嗝！',                             1, 2, 1, 19,  1, 1, 12500, 151041, 'fire'),
    (1604, 29, 20, '舔舔伤口',     '湿湿的，痒痒的，就不疼了。',                 1, 2, 2, 13,  1, 2, 10000, 151051, 'light'),
    (1605, 30, 20, '厚厚的毛',     '冬天大家都想抱着它睡。',                     2, 1, 3,  7,  1, 0,     0,      1, 'always'),
    (1606, 31, 20, '小短腿跑得快', '开饭的时候最快。',                           2, 1, 3,  7,  1, 0,     0,      1, 'always'),
    (1607, 32, 20, '吃得香',       '碗比脸还干净。',                             2, 1, 3,  7,  1, 0,     0,      1, 'always'),
    (1608, 33, 20, '抱住不放',     '抱得太紧，对方头都晕了。',                   1, 1, 1, 19,  1, 3, 11000, 151021, 'blade'),
    (1609, 34, 20, '甩甩尾巴',     '转个圈，一路上的都扫到了。',                 1, 1, 1, 20,  1, 2, 11500,      0, 'blade'),
    (1610, 35, 20, '吹口凉气',     '呼——大家都起了鸡皮疙瘩。',                   1, 2, 1, 22,  1, 2, 10500, 151031, 'ice'),
    (1611, 36, 20, '给你打气',     '绕着同伴跳来跳去，叫得比谁都响。',           1, 1, 3, 18,  1, 4,     0, 151081, 'light'),
    (1701,  2, 30, '阿——嚏！',     '别站在它前面。',                             1, 1, 1, 19,  1, 3,  8000, 151021, 'puff'),
    (1702,  6, 30, '跺跺脚',       '它只是想翻个身。',                           1, 1, 1, 22,  1, 3, 12000,      0, 'blade');

WITH level(level) AS (VALUES (1), (2), (3), (4), (5)),
     grown AS (SELECT *, bonus + bonus * (level - 1) / 10 AS grownBonus FROM skill, level)
INSERT INTO tbl_skill(id, level, icon, name, info, type, atkType, job, reqLevel, cdRound, reqMoney3, reqItemID,
                      reqItemCount, "range", useType, powerHitrate1, bonus, threat, buff1, actorReadyAniID,
                      actorSkillReadySprID, actorMoveType, actorAttackAniID, atkEffSprID, targetColSprID,
                      actorAtkColType, powerInfo)
SELECT id, level, icon, name, info, type, attack, job,
       reqLevel + iif(job = 20, max(0, 2 * (level - 2)), 8 * (level - 1)), rounds, 200 * level * level,
       iif(job < 30, 310000 + job, 0), iif(job < 30, 2 * level - 1, 0), range, kind, iif(buff, 10000, 0), grownBonus, iif(kind = 1, 10, 5),
       CASE WHEN buff = 1 THEN 10 * (10000 + id) + level WHEN kind = 3 THEN buff + level - 1 ELSE buff END,
       readyAni + 3 * (job >= 20 AND readyAni > 0), readySpr, walks, attackAni + 3 * (job >= 20 AND attackAni > 0), flight, hit, flies,
       CASE kind * (bonus > 0) WHEN 1 THEN '造成' || (grownBonus / 100) || '%伤害'
                               WHEN 2 THEN '恢复' || (grownBonus / 100) || '%攻击力的生命' ELSE '' END
FROM grown JOIN look USING (look)
ORDER BY id, level;

DROP TABLE look;
DROP TABLE skill;
