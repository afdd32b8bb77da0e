#pragma once

#include <gtest/gtest.h>

#include <map>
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

/// Leaves out how long a blessing still lasts, as that changes with every millisecond.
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

/// Leaves out the team's id, as it is new each time.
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

/// A player whose guild or title has changed: his id, the guild and his title there.
inline std::string guild(Wire& in) {
    const std::string player = std::to_string(in.number(4));
    Wire guild = in.section();
    if (guild.left() == 0) return " " + player + " in none";
    const std::string id = std::to_string(guild.number(4));
    guild.text();
    return " " + player + " in " + id + " as " + std::to_string(guild.number(1));
}

/// What happens to an NPC: his place on the map, the change, and in a war his own number.
inline std::string npc(Wire& in) {
    constexpr int64_t kGone = 0;
    const std::string place = " " + std::to_string(in.number(2));
    const int64_t change = in.number(1);
    if (change == kGone) return place;
    return place + " op " + std::to_string(change) + " " + std::to_string(in.number(4));
}

/// News of a war: the points of both sides, or the winner and the territory.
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

/// For controls with a single number.
template <size_t width>
std::string number(Wire& in) {
    return " " + std::to_string(in.number(width));
}

/// Of a player or a pet.
inline std::string attributes(Wire& in) {
    in.number(4);  // whose
    return changes(in);
}

inline std::string gems(Wire& in) {
    in.number(1);  // whether one was put in or taken out
    return answer(in);
}

inline std::string ownGood(Wire& in) {
    constexpr int64_t kNew = 1;
    return in.number(1) == kNew ? " new" : " gone";
}

inline std::string message(Wire& in) {
    return " " + in.text();
}

/// What `of` writes down for each kind of control, besides its id. For others, it only writes the id.
inline const std::map<int64_t, std::string (*)(Wire&)> kNotes = {
    // A line for each, so that a new one changes no other.
    // clang-format off
    {7, answer},
    {8, jump},
    {10, answer},
    {13, answer},
    {14, answer},
    {19, answer},
    {20, answer},
    {21, answer},
    {22, answer},
    {24, answer},
    {25, answer},
    {27, answer},
    {30, answer},
    {32, answer},
    {34, answer},
    {35, answer},
    {37, answer},
    {38, gems},
    {39, answer},
    {41, answer},
    {42, answer},
    {45, answer},
    {48, answer},
    {49, answer},
    {51, answer},
    {52, answer},
    {53, answer},
    {55, answer},
    {56, answer},
    {57, answer},
    {58, answer},
    {59, answer},
    {101, attributes},
    {102, bag},
    {103, look},
    {104, world},
    {106, number<4>},
    {109, number<1>},
    {110, number<1>},
    {111, line},
    {112, team},
    {113, question},
    {114, blessing},
    {116, mission},
    {121, dungeon},
    {124, attributes},
    {125, itemAttribute},
    {127, mail},
    {131, ownGood},
    {132, message},
    {133, number<4>},
    {134, npc},
    {137, number<1>},
    {140, stock},
    {141, guild},
    {146, war},
    // clang-format on
};

/// The controls of a reply as short notes, one for each: "7 no 钻石不够。"
inline std::vector<std::string> of(const std::string& reply) {
    Wire in(reply);
    std::vector<std::string> notes;
    for (int64_t controls = in.number(2); controls > 0; controls--) {
        Wire control = in.section();
        const int64_t id = control.number(2);
        const auto known = kNotes.find(id);
        notes.push_back(std::to_string(id) + (known == kNotes.end() ? "" : known->second(control)));
    }
    return notes;
}

}  // namespace notes
