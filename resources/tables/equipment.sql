-- Clothes and weapons in five makes, for the levels 1, 10, 20, 35 and 50.
--
--   id      100000 + 20 x (make - 1) + piece
--   powers  what the piece gives in the first make, times the make's strength
--   price   the make's, in silver, times the piece's worth

CREATE TEMP TABLE make(make INTEGER, name TEXT, reqLevel INTEGER, quality INTEGER, strength INTEGER, price INTEGER,
    info TEXT);
INSERT INTO make VALUES
    (1, '枫叶',  1, 1,  1,   20, '晨风村的手艺，带着红叶林的暖意。'),
    (2, '溪石', 10, 2,  4,  120, '用溪谷里磨圆的青石点缀，结实耐用。'),
    (3, '晨露', 20, 3,  9,  400, '织进了清晨的露珠，摸上去微微发凉。'),
    (4, '星辉', 35, 4, 18, 1200, '收集了一整个夏夜的星光才做成。'),
    (5, '余烬', 50, 5, 30, 3000, '老火龙送的礼物，永远留着炉火的温度。');

-- job: 1 warrior, 2 ranger, 3 wizard, 4 hunter. look: the picture fragment of the first make, from which the others
-- count on; women wear the one 5000 further on.
CREATE TEMP TABLE piece(piece INTEGER, name TEXT, type INTEGER, icon INTEGER, job INTEGER, look INTEGER,
    worth INTEGER, power1 INTEGER, value1 INTEGER, power2 INTEGER, value2 INTEGER, info TEXT);
INSERT INTO piece VALUES
    ( 0, '长剑', 11, 17, 1, 100001, 3,  1, 14,  0,  0, '剑身匀称，初学者也能挥得顺手。'),
    ( 1, '帽子',  1,  1, 0,  40001, 1,  7,  4,  9, 12, '遮得住太阳，也挡得住松果。'),
    ( 2, '上衣',  2,  2, 0,  50002, 2,  5,  6,  9, 20, '里子缝了暗袋，正好放一块糖。'),
    ( 3, '长裤',  3,  3, 0,  60002, 2,  5,  5,  9, 16, '膝盖处加了厚布，跪下来摸小动物也不怕。'),
    ( 4, '手套',  4,  4, 0,  70002, 1,  5,  3, 15, 20, '指尖很灵活，翻书不用摘下来。'),
    ( 5, '披风',  5,  5, 0,      0, 1,  7,  5, 13, 20, '跑起来的时候特别神气。'),
    ( 6, '靴子',  6,  6, 0,  80002, 1,  5,  3, 19,  3, '踩进水坑也不会湿袜子。'),
    ( 7, '戒指',  7,  7, 0,      0, 2,  1,  3,  3,  3, '内圈刻着一行小字：平安回家。'),
    ( 8, '护符',  8,  8, 0,      0, 2,  7,  4, 17, 20, '奶奶说，戴着它就不会迷路。'),
    ( 9, '项链',  9,  9, 0,      0, 2,  9, 24, 11, 20, '坠子在月光下会轻轻发亮。'),
    (10, '腰带', 10, 10, 0,      0, 1,  5,  4,  9, 10, '能挂水壶、小刀和一只布熊。'),
    (11, '猎弓', 12, 18, 4, 200001, 3,  1, 12, 15, 20, '弓弦拨一下，声音像竖琴。'),
    (12, '法杖', 13, 19, 3, 180001, 3,  3, 14,  0,  0, '杖头总有几只萤火虫跟着。'),
    (13, '拳套', 14, 20, 2, 190001, 3,  1, 12, 11, 20, '打得响，却很少打疼人。');

INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, reqLevel, reqJob,
                     maleIcon, femaleIcon, value1, value2, value3, value4, itemSet, decomposeID, improveID)
SELECT 100000 + 20 * (make - 1) + piece, make.name || piece.name, piece.info || make.info, type,
       icon + 100 * (make - 1), quality, price * worth, 1, 0, reqLevel, job,
       iif(look, look + make - 1, 0), iif(look, look + make - 1 + iif(type <= 10, 5000, 0), 0),
       power1, value1 * strength, power2, value2 * strength,
       iif(type <= 6, make, 0), iif(quality >= 3, make, 0), 20 * (make - 1) + type
FROM make, piece;

-- Wearing several clothes of one make: hat, coat, trousers, gloves, cloak and boots.
INSERT INTO tbl_item_set SELECT make, 2, 9, 30 * strength FROM make;
INSERT INTO tbl_item_set SELECT make, 4, 5, 10 * strength FROM make;
INSERT INTO tbl_item_set SELECT make, 4, 7, 10 * strength FROM make;
INSERT INTO tbl_item_set SELECT make, 6, 1, 12 * strength FROM make;
INSERT INTO tbl_item_set SELECT make, 6, 3, 12 * strength FROM make;

-- What a level of improvement adds: a tenth of what the piece gives, so that the tenth and last doubles it.
INSERT INTO tbl_item_improve
SELECT 20 * (make - 1) + type, power1, max(1, value1 * strength / 10), power2, value2 * strength / 10, 0, 0,
       10, price * worth, 1000 - 50 * make
FROM make, piece;

-- Taken apart, from the third make on: dust, cloth or ore, and with luck a crystal.
INSERT INTO tbl_item_decompose VALUES
    (1, 300008, 1, 300003, 1, 0, 0), (2, 300008, 2, 300002, 1, 0, 0), (3, 300008, 3, 300004, 2, 0, 0),
    (4, 300008, 5, 300005, 1, 0, 0), (5, 300008, 8, 300005, 3, 0, 0);

-- The blacksmith makes every piece from the second make on out of the one before it, and materials. A formula has
-- the number of its product, and the blueprint that teaches it the number 100000 further on. It asks for a third of the
-- silver that the shops want for the piece.
INSERT INTO tbl_item_formula
SELECT id, id, id - 20, 1, iif(type <= 6, 300003, 300002), 4 * make, 300008, 2 * make,
       iif(make > 2, 300005, 0), make - 2, price * worth
FROM (SELECT 100000 + 20 * (make - 1) + piece AS id, * FROM make, piece WHERE make > 1);

INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, reqLevel, value1)
SELECT id + 100000, '图纸：' || name, '学会锻造' || name || '。铁匠铺的炉子随时欢迎你。', 30, 29, quality,
       sellMoney3 / 2, 20, 0, reqLevel, id
FROM tbl_item WHERE id BETWEEN 100020 AND 100099;

-- Things that change the whole look: saddles (the icon is the mount) and masks (the icon is the figure of an NPC).
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, reqLevel,
                     maleIcon, femaleIcon, value1, value2) VALUES
    (100014, '小毛驴的鞍',   '绑好鞍，小毛驴就肯带你走。它认得镇上每一条路。',       15, 15, 2,  500, 1, 1,  5, 1, 1, 19, 10),
    (100015, '稻草人面具',   '丰收节那天，连麻雀都会对你点头。',                     58, 16, 3,  800, 1, 1,  1, 20005, 20005, 9, 50),
    (100016, '云朵绵羊的鞍', '坐上去软绵绵的，记得抓稳。',                           15, 15, 3, 1500, 1, 1, 20, 5, 5, 19, 25),
    (100017, '橘猫面具',     '戴上以后，总想找个窗台趴着。',                         58, 16, 4, 2000, 1, 1, 10, 20002, 20002, 9, 120),
    (100018, '大雁的鞍',     '每年秋天，它都会多留一个位置。',                       15, 15, 4, 6000, 1, 1, 40, 12, 12, 19, 45);

-- The two pieces that the old forest gives to those who helped it.
INSERT INTO tbl_item(id, name, info, type, bagIcon, quality, sellMoney3, maxStackCount, bindingType, reqLevel, reqJob,
                     maleIcon, femaleIcon, value1, value2, value3, value4, value5, value6, decomposeID, improveID) VALUES
    (100019, '萤火小剑',     '夜里会亮，正好用来看书。',           11,  17, 3,  300, 1, 1,  5, 1, 100002, 100002, 1, 26, 9,  30,  0,   0, 1, 11),
    (200001, '老橡树之弓',   '老橡树折下的一根枝条，春天还会发芽。', 12, 118, 4, 2600, 1, 1, 15, 4, 200002, 200002, 1, 90, 15, 150, 19, 12, 2, 32),
    (200004, '老橡树之冠',   '戴上它，能听懂松鼠在吵什么。',        1, 101, 4, 1800, 1, 1, 15, 0,  40002,  45002, 7, 40, 9, 160, 17, 120, 2, 21);

DROP TABLE make;
DROP TABLE piece;
