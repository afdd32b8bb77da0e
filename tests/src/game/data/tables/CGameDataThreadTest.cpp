/*
 * Lets three threads ask CGameData for the same items, skills and buffs at once and compares the
 * pointers each of them got.
 */
#include <gtest/gtest.h>

#include <thread>

#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "tests/support/GameTables.h"

/// Workers decode records, which look up rows, while the main thread draws from the same ones.
TEST(CGameDataThread, GivesAllThreadsTheSameRows) {
    const GameTables tables;
    constexpr int kRows = 60;
    // Sized before the threads start, so the references they capture stay valid; each thread
    // writes only to its own list and needs no lock.
    std::vector<std::vector<const void*>> seen(3);
    std::vector<std::thread> threads;
    for (auto& rows : seen) {
        threads.emplace_back([&rows] {
            for (int i = 0; i < kRows; ++i) {
                rows.push_back(CGameData::instance()->getItem(100000 + i));
                rows.push_back(CGameData::instance()->getSkill(1 + i % 5, 1));
                rows.push_back(CGameData::instance()->getBuffModel(i));
            }
        });
    }
    for (std::thread& thread : threads) thread.join();
    EXPECT_EQ(seen[0], seen[1]);
    EXPECT_EQ(seen[0], seen[2]);
}
