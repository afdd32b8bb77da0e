-- The five buildings of a guild, ten levels each. No building grows above the main hall, whose own next level asks for
-- itself.
WITH RECURSIVE
level(level) AS (SELECT 1 UNION ALL SELECT level + 1 FROM level WHERE level < 10),
building(id, stone, wood, info) AS (VALUES
    (1, 200, 200, '大厅里有一张很长很长的桌子。等级越高，能去争的据点越多。'),
    (2,  80, 160, '货架是大家一起钉的。铺子大小不要紧，卖的东西都一样。'),
    (3, 160,  80, '墙上画满了招式图。等级越高，能学到的技能越强。'),
    (4, 150, 100, '地窖的门通向奇怪的地方。等级越高，里面越热闹。'),
    (5, 120, 120, '插着旗子的草地。等级越高，能向越厉害的公会发起挑战。'))
INSERT INTO tbl_gbuilding_model
SELECT id, level, stone * level * level, wood * level * level, 50 * level * (level - 1), 20 * (level - 1),
       iif(id = 1, level - 1, level), 30 * level * level, info
FROM building, level;
