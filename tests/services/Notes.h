#pragma once

#include <gtest/gtest.h>

#include <algorithm>
#include <string>
#include <vector>

#include "tests/services/Wire.h"

namespace notes {

inline std::string changes(Wire& in) {
    std::string note;
    for (int64_t changes = in.number(1); changes > 0; changes--) {
        EXPECT_EQ(in.number(1), 2) << "values are set";
        note += " " + std::to_string(in.number(2));
        note += "=" + std::to_string(in.number(4));
    }
    return note;
}

inline std::string bag(Wire& in) {
    enum Change { Swap = 2, NewOrMore = 3 };
    const int64_t change = in.number(1);
    if (change == Swap) {
        const std::string slot = std::to_string(in.number(2));
        return " " + slot + " and " + std::to_string(in.number(2)) + " swapped";
    }
    const bool isNew = change == NewOrMore;
    Wire item = isNew ? in.section() : in;
    const std::string slot = std::to_string(item.number(2));
    const int64_t second = item.number(isNew ? 4 : 2);
    return (isNew ? " slot " : " less in ") + slot + ": " + std::to_string(isNew ? item.number(2) : -second);
}

inline std::string itemAttribute(Wire& in) {
    const std::string slot = std::to_string(in.number(2));
    in.number(4);  // the item
    const std::string attribute = std::to_string(in.number(1));
    return " slot " + slot + ": " + attribute + "=" + std::to_string(in.number(4));
}

inline std::string look(Wire& in) {
    in.number(4);  // whose
    const std::string part = std::to_string(in.number(1));
    return " " + part + "=" + std::to_string(in.number(4));
}

/// The time that is left of a blessing isn't told: the next millisecond it is another one.
inline std::string blessing(Wire& in) {
    constexpr int64_t kBegun = 1;
    const bool isNew = in.number(1) == kBegun;
    Wire blessing = isNew ? in.section() : in;
    return (isNew ? " begins " : " ends ") + std::to_string(blessing.number(4));
}

inline std::string mission(Wire& in) {
    const int64_t change = in.number(1);
    Wire mission = change == 1 ? in.section() : in;
    std::string note = " op " + std::to_string(change) + " " + std::to_string(mission.number(4));
    if (change == 5) {
        mission.number(1);
        note += ": " + std::to_string(mission.number(4));
    }
    return note;
}

/// Teams have new numbers each time: only players are named.
inline std::string team(Wire& in) {
    const int64_t change = in.number(1);
    std::string note = " op " + std::to_string(change);
    Wire team = change == 1 ? in.section() : in;
    team.number(4);
    note += " " + std::to_string(team.number(4));
    for (int64_t members = change == 1 ? team.number(2) : 0; members > 0; members--)
        note += " " + std::to_string(team.section().number(4));
    return note;
}

inline std::string mail(Wire& in) {
    const std::string change = std::to_string(in.number(1));
    return " op " + change + ": " + std::to_string(in.number(4));
}

inline std::string question(Wire& in) {
    Wire question = in.section();
    question.number(4);
    const std::string asker = std::to_string(question.number(4));
    question.text();
    question.number(4);
    return " " + std::to_string(question.number(1)) + " of " + asker;
}

/// Whose guild has changed: the player, the guild and his title there.
inline std::string guild(Wire& in) {
    const std::string player = std::to_string(in.number(4));
    Wire guild = in.section();
    if (guild.left() == 0) return " " + player + " in none";
    const std::string id = std::to_string(guild.number(4));
    guild.text();
    return " " + player + " in " + id + " as " + std::to_string(guild.number(1));
}

/// Of an NPC: his place on the map, what happens to him, and in a war his own number.
inline std::string npc(Wire& in) {
    constexpr int64_t kGone = 0;
    const std::string place = " " + std::to_string(in.number(2));
    const int64_t change = in.number(1);
    if (change == kGone) return place;
    return place + " op " + std::to_string(change) + " " + std::to_string(in.number(4));
}

/// The points of both sides, or who has won what.
inline std::string war(Wire& in) {
    std::string note = " op " + std::to_string(in.number(1));
    while (in.left() > 0) note += " " + std::to_string(in.number(4));
    return note;
}

/// What is said in the chat: the channel, who speaks, and his words.
inline std::string line(Wire& in) {
    Wire line = in.section();
    const int64_t channel = line.number(1);
    line.number(4);
    const std::string speaker = line.text();
    line.number(1);
    return " " + std::to_string(channel) + " " + speaker + ": " + line.text();
}

inline std::string answer(Wire& in) {
    const bool isYes = in.number(2) == 0;
    return (isYes ? " yes " : " no ") + in.text();
}

inline std::string jump(Wire& in) {
    return in.number(2) == 0 ? " yes" : " no " + in.text();
}

/// Where the player is now.
inline std::string world(Wire& in) {
    constexpr size_t kMapAndCell = 10;
    in.take(in.left() - kMapAndCell);
    const int64_t map = in.number(8);
    std::string note = " " + std::to_string(map & 0xFFFF) + " at ";
    note += std::to_string(in.number(1)) + ",";
    return note + std::to_string(in.number(1));
}

inline std::string dungeon(Wire& in) {
    Wire progress = in.section();
    std::string note = " " + std::to_string(progress.number(4));
    note += ": level " + std::to_string(progress.number(1));
    note += ", tries " + std::to_string(progress.number(1));
    note += progress.number(1) != 0 ? ", taken" : "";
    const int64_t bought = progress.number(1);
    return note + (bought == 0 ? "" : ", bought " + std::to_string(bought));
}

/// What is left of an item in a shop.
inline std::string stock(Wire& in) {
    const std::string shop = std::to_string(in.number(4));
    const std::string item = std::to_string(in.number(4));
    return " " + shop + " " + item + ": " + std::to_string(in.number(2));
}

/// The controls of a reply, as somebody who knows them would note them down.
inline std::vector<std::string> of(const std::string& reply) {
    Wire in(reply);
    std::vector<std::string> notes;
    for (int64_t controls = in.number(2); controls > 0; controls--) {
        Wire control = in.section();
        const int64_t id = control.number(2);
        std::string note = std::to_string(id);
        if (id == 101 || id == 124) control.number(4);  // whose they are
        if (id == 101 || id == 124) note += changes(control);
        if (id == 102) note += bag(control);
        if (id == 103) note += look(control);
        if (id == 114) note += blessing(control);
        if (id == 116) note += mission(control);
        if (id == 106) note += " " + std::to_string(control.number(4));  // who has made a step
        if (id == 111) note += line(control);
        if (id == 112) note += team(control);
        if (id == 113) note += question(control);
        if (id == 8) note += jump(control);
        if (id == 104) note += world(control);
        if (id == 121) note += dungeon(control);
        if (id == 127) note += mail(control);
        if (id == 133) note += " " + std::to_string(control.number(4));
        if (id == 137) note += " " + std::to_string(control.number(1));
        if (id == 141) note += guild(control);
        if (id == 134) note += npc(control);
        if (id == 146) note += war(control);
        if (id == 140) note += stock(control);
        if (id == 125) note += itemAttribute(control);
        if (id == 38) control.number(1);  // whether a gem was put in or taken out
        constexpr int64_t kAnswers[] = {7,  10, 13, 14, 19, 20, 21, 22, 24, 25, 27, 30, 32, 34, 35, 45,
                                        55, 37, 38, 39, 41, 42, 48, 49, 51, 52, 53, 56, 57, 58, 59};
        if (std::ranges::count(kAnswers, id) > 0) note += answer(control);
        if (id == 109 || id == 110)
            note += " " + std::to_string(control.number(1));  // the round, or the result
        if (id == 131) note += control.number(1) == 1 ? " new" : " gone";
        if (id == 132) note += " " + control.text();
        notes.push_back(note);
    }
    return notes;
}

}  // namespace notes
