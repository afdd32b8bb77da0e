/*
 * Builds the byte form of a character by hand, value after value, with the test's own lists and
 * numbers set among fixed ones. itemBytes makes one entry for the items list.
 */
#pragma once

#include <vector>

#include "tests/support/WireBytes.h"

/// The bytes of a character as the server sends them, with these missions done and these items in the bag.
struct Character {
    WireBytes missionBytes;
    std::vector<WireBytes> items;
    int hp = 500;
    std::vector<WireBytes> skills = {};
    std::vector<WireBytes> missions = {};  // accepted ones
    std::vector<WireBytes> dungeons = {};
    std::vector<WireBytes> pets = {};
    int64_t sinceEnergy = 60'000;

    // The order and width of these calls are the format: no value carries a name, so one that is
    // left out or widened shifts everything after it.
    WireBytes bytes() const {
        WireBytes wire;
        wire.i32(10001).text("Rose").text("a").text("b").text("c");
        // The 64-bit number holds 1001 twice, above the lower 16 bits and in them: 65602537.
        wire.i8(1).i8(2).i8(1).i64(int64_t{1001} << 16 | 1001).i8(30).i8(200);
        wire.i32(1001).i16(40).i32(12).i32(100);
        wire.i32(1).i32(2).i32(3);
        wire.i32(400);
        for (int id : {18, 24, 26, 28, 30, 34, 20, 32, 22}) wire.i32(id);
        wire.i32(hp).i8(0).i32(77).i32(8);
        wire.i32(56).zeros(12 * 4).i32(1).i32(0);
        wire.i32(0).i16(30).list(items);
        wire.list(skills).i64(sinceEnergy).list(missions).object(missionBytes).i16(0);
        wire.i32(1).i32(2).i32(3).i32(4);
        wire.i16(0).list(dungeons).i16(0).i16(0).list(pets);
        wire.i32(6).i32(30).i16(0).i32(5).i32(9).i16(321).i8(0).i64(0).i32(11).i8(2).i8(5).i64(-60'000).i8(1);
        // Ten places, of which the fifth alone is filled.
        for (int position = 0; position < 10; ++position) wire.i32(position == 4 ? 7001 : 0);
        wire.i8(0).i32(0).i32(12).i8(1).i8(0).i8(3).i8(1).i32(0).i32(13).i32(14);
        return wire;
    }
};

inline WireBytes itemBytes(int slot, int id) {
    return WireBytes().i16(slot).i32(id).i16(1).i8(0).i64(0).i8(0).zeros(6 * 4);
}
