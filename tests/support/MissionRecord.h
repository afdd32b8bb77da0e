/*
 * Turns a mission given as named fields into the bytes of one record; fields left out keep their
 * defaults. bytes() writes them in one fixed order, mixed with constants that no field covers.
 * Nothing in the record marks its parts, so a change to the order or width of one value shifts the
 * meaning of all that follow.
 */
#pragma once

#include <string>
#include <vector>

#include "tests/support/WireBytes.h"

/// A mission as the file of the missions has it. Each of its texts says which one it is: "story", "done",
/// "hint".
struct MissionRecord {
    struct Target {
        int type = 1;
        int id = 0;
        int count = 1;
        int map = 0;
        int npc = 0;
    };
    struct Condition {
        int type;
        int op;
        int value;
    };
    struct Item {
        int id;
        int count;
    };

    int id;
    int type = 1;
    int level = 0;
    int completeType = 0;
    bool repeats = false;
    std::vector<int> startNPCs = {};
    std::vector<int> completeNPCs = {};
    std::vector<Target> targets = {};
    std::vector<Condition> needs = {};
    std::vector<Item> items = {};
    std::vector<Item> jobItems = {};
    int helper = 0;

    WireBytes bytes() const {
        WireBytes wire;
        wire.i16(id).text("mission " + std::to_string(id)).text("story").i8(1).i8(repeats);
        wire.i8(completeType).i8(type).i16(id + 1).i16(1001).i16(1006).i16(helper).i16(helper);
        wire.i16(static_cast<int>(targets.size()));
        for (const Target& each : targets)
            wire.i16(each.type).i32(each.id).i32(each.count).i16(each.map).i16(each.npc);
        wire.i32(100).i32(20).i32(3);
        for (const auto* list : {&items, &jobItems}) {
            wire.i16(static_cast<int>(list->size()));
            for (const Item& each : *list) wire.i32(each.id).i8(each.count);
        }
        wire.text("done").text("open").text("hint").text("too early").text("accepted");
        // Unlike the item lists, these two are counted in 32 bits; an empty one still writes its
        // 0.
        for (const auto* npcs : {&startNPCs, &completeNPCs}) {
            wire.i32(static_cast<int>(npcs->size()));
            for (const int npc : *npcs) wire.i32(npc);
        }
        // No condition gives the single byte 0. Two give 1, then 2, then both entries.
        if (!needs.empty()) wire.i8(1);
        wire.i8(static_cast<int>(needs.size()));
        for (const Condition& each : needs) wire.i16(each.type).i8(each.op).i32(each.value);
        return wire.i16(level);
    }
};
