-- Gifts. A count is 127 at most.

-- For donations to the guild on one day
INSERT INTO tbl_donate_reward VALUES
    ( 1, 50050, 1,      0, 0,      0, 0),
    ( 5, 50050, 1,  50013, 3,      0, 0),
    (10, 50002, 2,  50020, 2,      0, 0),
    (20, 50002, 3, 300008, 5, 540001, 1),
    (30, 50051, 1, 300005, 1, 540011, 2),
    (50, 50051, 2, 300005, 3, 540002, 1);

-- For minutes in the game
INSERT INTO tbl_online_reward VALUES
    (1,   5, 50030,    5,      0, 0,      0, 0),
    (2,  10, 50598,    3,      0, 0,      0, 0),
    (3,  20, 50013,    5,  50002, 1,      0, 0),
    (4,  35, 50020,    2,  50002, 1,      0, 0),
    (5,  60, 540001,   1, 540011, 1,      0, 0),
    (6, 120, 60000001, 1, 530011, 1, 300008, 5);

-- For logging in: each weekday has its gift, and every seventh day a better one; the last day of the month is a
-- moon cake for everybody.
WITH RECURSIVE
month(month, days) AS (VALUES (1, 31), (2, 29), (3, 31), (4, 30), (5, 31), (6, 30), (7, 31), (8, 31), (9, 30), (10, 31),
                              (11, 30), (12, 31)),
day(day) AS (SELECT 1 UNION ALL SELECT day + 1 FROM day WHERE day < 31),
gift(weekday, itemID, itemCount) AS (VALUES (1, 50030, 10), (2, 50013, 5), (3, 50598, 5), (4, 300008, 3), (5, 50002, 2),
                                            (6, 50020, 2), (0, 540001, 1))
INSERT INTO tbl_login_reward
SELECT month, day, iif(day = days, 50051, iif(day % 7, itemID, 540000 + min(day / 7, 3))),
       iif(day = days, 3, itemCount)
FROM month JOIN day ON day <= days JOIN gift ON weekday = day % 7;
