#pragma once

#include <vector>

#include "tests/support/Character.h"
#include "tests/support/WireBytes.h"

// What the server sends when a player enters a busy map.

/// A pet with three skills.
inline WireBytes petBytes(int id) {
    const WireBytes skill = WireBytes().i32(1603).i8(1).i8(1);
    return WireBytes().i32(id).text("小火龙").i16(30).zeros(126).list({skill, skill, skill}).i16(0).i8(1);
}

/// Somebody who has played for months: a full bag, a dozen skills, ten pets and twenty dungeons.
inline WireBytes veteranBytes() {
    Character veteran;
    veteran.missionBytes.zeros(1000);
    for (int slot = 0; slot < 14; ++slot) veteran.items.push_back(itemBytes(slot, 100080 + slot));
    for (int slot = 20; slot < 120; ++slot) veteran.items.push_back(itemBytes(slot, 50030));
    for (const int id : {1, 2, 3, 4, 5, 11, 12, 14, 101, 104, 1201, 1204})
        veteran.skills.push_back(WireBytes().i32(id).i8(3).i8(1));
    for (int id = 1; id <= 10; ++id) {
        veteran.pets.push_back(petBytes(7000 + id));
        veteran.missions.push_back(WireBytes().i32(id).zeros(4 * 4 + 8).i8(1));
    }
    for (int id = 1; id <= 20; ++id) veteran.dungeons.push_back(WireBytes().i32(id).i8(1).i8(1).i8(0).i8(0));
    return veteran.bytes();
}

/// Another player there, with a pet, a helper and a guild.
inline WireBytes playerOnMapBytes(int id) {
    const WireBytes look = WireBytes().zeros(14 * 4);
    const WireBytes helper =
        WireBytes().i32(1).i32(2).text("卫兵").i8(1).i32(3).i8(4).i32(5).i32(6).text("").i64(0);
    const WireBytes guild = WireBytes().i32(1).text("雄狮").i8(2);
    return WireBytes()
        .i32(id)
        .text("玩家")
        .i8(1)
        .i16(30)
        .i8(1)
        .i64(1)
        .i8(12)
        .i8(12)
        .object(look)
        .i8(0)
        .i32(-1)
        .list({helper})
        .object(petBytes(id))
        .object(guild);
}

/// The control that brings the veteran to a map where a hundred others stand.
inline WireBytes worldUpdateBytes(int64_t mapId = 1001) {
    constexpr int kWorldUpdate = 104, kOthers = 100;
    std::vector<WireBytes> others;
    for (int i = 0; i < kOthers; ++i) others.push_back(playerOnMapBytes(20'000 + i));
    return WireBytes()
        .i16(kWorldUpdate)
        .i32(3)
        .object(veteranBytes())
        .list(others)
        .i16(0)
        .object(WireBytes().zeros(12))
        .i64(mapId << 16 | 1001)
        .i8(30)
        .i8(20);
}
