#pragma once

#include <cstdint>
#include <vector>

/// The requests for the skills of players and pets.
class SkillRequests {
public:
    static void sendPlayerLearnSkill(int32_t skillID);
    static void sendPetLearnSkill(int32_t petID, int32_t skillID);

    // What an automatic battle uses in turn
    static void sendSetPlayerAutoSkill(const std::vector<int32_t>& skillIDs);
    static void sendSetPetAutoSkill(int32_t petID, const std::vector<int32_t>& skillIDs);
};
