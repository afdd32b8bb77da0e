#pragma once

#include "tests/support/TeamOf.h"

/// A team of up to five players with different callings and levels. Their ids are 1, 2, and so on; 1 leads.
inline engine::Ref<TAVTeam> someTeam(int32_t id, int size) {
    constexpr const char* kNames[] = {"半夜看书的法师", "红莲", "小枫", "栗子", "小麦"};
    std::vector<int32_t> players;
    for (int32_t player = 1; player <= size; ++player) players.push_back(player);
    engine::Ref<TAVTeam> team = teamOf(id, players);
    for (int i = 0; i < size; ++i) {
        TAVMember& member = *team->members[static_cast<size_t>(i)];
        member.name = kNames[i];
        member.job = static_cast<uint8_t>(i % 4 + 1);
        member.sex = static_cast<uint8_t>(i % 2);
        member.level = static_cast<int16_t>(i == 0 ? 127 : 9 + i);
    }
    return team;
}
