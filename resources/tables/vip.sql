-- What each VIP level grants. rmb is what a player has paid in all to reach it. The pictures that tell players of it are
-- drawn from these rows: they say what a level has and level 0 hasn't. What the game gives to all alike is the same in
-- all rows, such as fights at the ladder. A dungeon shows six cards; with its own (dungeons.sql), no level takes more.
INSERT INTO tbl_vip VALUES
    -- level, rmb, battle speed, jump, equip, gems, donate, ladder, sweep, rewards of the four kinds of dungeon,
    -- extra challenges for experience, silver, materials and blueprints, energy, donations, ladder, gift
    ( 0,      0, 2, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 0,  0,  0,  0,  1,  0, 25,      0),
    ( 1,      6, 3, 1, 0, 0, 0, 0, 0, 1, 1, 1, 1, 0,  1,  0,  0,  2,  2, 25,  50002),
    ( 2,     30, 3, 1, 0, 0, 0, 0, 0, 2, 1, 1, 1, 0,  1,  1,  0,  3,  4, 25,  50050),
    ( 3,    100, 3, 1, 0, 1, 0, 0, 1, 2, 2, 1, 1, 0,  2,  1,  1,  4,  6, 25,  50020),
    ( 4,    300, 3, 1, 0, 1, 0, 0, 1, 2, 2, 2, 1, 0,  2,  2,  1,  5,  8, 25, 540001),
    ( 5,    600, 3, 1, 0, 1, 1, 1, 1, 2, 2, 2, 2, 0,  3,  2,  2,  6, 10, 25, 540002),
    ( 6,   1000, 3, 1, 0, 1, 1, 1, 1, 3, 2, 2, 2, 0,  3,  3,  2,  7, 15, 25, 540002),
    ( 7,   2000, 3, 1, 1, 1, 1, 1, 1, 3, 3, 2, 2, 0,  4,  3,  3,  8, 20, 25, 540003),
    ( 8,   5000, 3, 1, 1, 1, 1, 1, 1, 3, 3, 3, 2, 0,  5,  4,  4, 10, 25, 25, 540003),
    ( 9,  10000, 3, 1, 1, 1, 1, 1, 1, 3, 3, 3, 3, 0,  6,  5,  5, 12, 30, 25, 540003),
    (10,  20000, 3, 1, 1, 1, 1, 1, 1, 4, 4, 4, 3, 0,  8,  6,  6, 15, 40, 25, 540003),
    (11,  40000, 3, 1, 1, 1, 1, 1, 1, 4, 4, 4, 3, 0, 10,  8,  8, 18, 50, 25, 540003),
    (12,  80000, 3, 1, 1, 1, 1, 1, 1, 4, 5, 4, 3, 0, 12, 10, 10, 20, 60, 25, 540003);
