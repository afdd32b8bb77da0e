-- Buffs: id = 10 x group + level. Buffs of one group replace each other.

INSERT INTO tbl_buff_model(id, groupId, level, name, icon, "desc", power, powerValue) VALUES
    (1, 1, 1, '晨风村的祝福', 1, '生命提高5%', 10, 500);  -- what everybody has

-- From scented candles, for two hours at level 1 up to six at level 3
WITH candle(grp, name, icon, "desc", power) AS (
    VALUES (15001, '勇气烛光', 2, '物攻提高', 2), (15002, '智慧烛光', 3, '魔攻提高', 4),
           (15003, '守护烛光', 4, '物防提高', 6), (15004, '暖心烛光', 5, '生命提高', 10)
), level(level) AS (VALUES (1), (2), (3))
INSERT INTO tbl_buff_model(id, groupId, level, name, icon, "desc", power, powerValue, deadline)
SELECT 10 * grp + level, grp, level, name, icon, "desc" || (5 * level) || '%', power, 500 * level, 120 * level
FROM candle, level;

-- In battle. status: 1 poisoned, 2 dizzy, 3 frozen, 4 burning; 5 recovering, 6 protected, 8 encouraged.
-- power 24 brings the fallen back; 25 says that a skill does something besides, which its status tells.
INSERT INTO tbl_buff_model(id, groupId, level, name, icon, "desc", power, powerValue, status, round) VALUES
    (151011, 15101, 1, '中毒',     6, '每回合损失生命',        25,    1, 1, 3),
    (151021, 15102, 1, '晕头转向', 7, '这一回合动不了',        25,    1, 2, 1),
    (151031, 15103, 1, '冻住了',   8, '速度降低',              19,  -30, 3, 2),
    (151041, 15104, 1, '着火了',   9, '每回合损失生命，物防降低', 5, -20, 4, 2),
    (151051, 15105, 1, '慢慢恢复', 10, '每回合恢复生命',       25,    1, 5, 3),
    (151091, 15109, 1, '重新站起', 14, '倒下的同伴站起来',     24, 3000, 0, 0);

-- In battle, too, and stronger with each level of the skill that brings them
WITH support(grp, name, icon, "desc", power, status, round) AS (
    VALUES (15106, '守护', 11, '物防提高', 5, 6, 2), (15108, '鼓舞', 12, '物攻提高', 1, 8, 3)
), level(level) AS (VALUES (1), (2), (3), (4), (5))
INSERT INTO tbl_buff_model(id, groupId, level, name, icon, "desc", power, powerValue, status, round)
SELECT 10 * grp + level, grp, level, name, icon, "desc", power, 20 + 20 * level, status, round
FROM support, level;

-- Passive skills: what skills.sql calls by the skill's number, 10000 + skill for the group.
WITH passive(skill, name, icon, "desc", power, value) AS (
    VALUES (4, '结实的身板', 5, '生命提高', 10, 400), (6, '擦亮的盔甲', 4, '物防提高', 6, 400),
           (7, '大嗓门', 12, '物攻提高', 2, 300), (8, '不怕疼', 11, '韧性提高', 17, 200),
           (14, '轻快的脚步', 13, '闪避提高', 13, 200), (17, '早起练拳', 12, '物攻提高', 2, 300),
           (18, '顺风跑', 13, '速度提高', 20, 300), (19, '找得到破绽', 2, '暴击提高', 11, 200),
           (104, '爱看书', 3, '魔攻提高', 4, 400), (106, '星星护符', 3, '魔防提高', 8, 400),
           (107, '多穿一件', 4, '物防提高', 6, 400), (108, '灵光一闪', 1, '暴击提高', 11, 200),
           (1204, '好眼力', 2, '命中提高', 15, 200), (1206, '树林里长大', 13, '闪避提高', 13, 200),
           (1207, '轻轻靠近', 2, '暴击提高', 11, 200), (1208, '追过兔子', 13, '速度提高', 20, 300),
           (1605, '厚厚的毛', 4, '物防提高', 6, 500), (1606, '小短腿跑得快', 13, '速度提高', 20, 500),
           (1607, '吃得香', 5, '生命提高', 10, 500)
), level(level) AS (VALUES (1), (2), (3), (4), (5))
INSERT INTO tbl_buff_model(id, groupId, level, name, icon, "desc", power, powerValue)
SELECT 10 * (10000 + skill) + level, 10000 + skill, level, name, icon, "desc", power, value * level
FROM passive, level;
