#pragma once

#include <cstdint>
#include <vector>

/// The requests for keeping pets, and for the book of pets.
class PetRequests {
public:
    static void sendSetBattlePet(int8_t position, int32_t petID);
    static void sendUnsetBattlePet(int32_t petID);
    /// Evolves the pet into that kind. The other pets are used up.
    static void sendImprove(int32_t petID, int32_t targetModelID, const std::vector<int32_t>& materialIDs);
    static void setPetRemove(int32_t petID);
    static void sendAddPetCount();  ///< Buys room for more.

    static void sendBrowseWiki();
    static void sendGetWikiReward();

    // The views call these, but the server doesn't offer them: nothing is sent
    static void sendComposePet(int32_t /*a*/, int32_t /*b*/, int32_t /*c*/, int32_t /*d*/) {}
    static void sendResetTalentPet(int32_t /*a*/, int32_t /*b*/) {}
    static void sendResetLevelPet(int32_t /*a*/) {}
    static void sendPetRemoveSkill(int32_t /*a*/, int32_t /*b*/) {}
    static void sendEat(int32_t /*a*/, const std::vector<int32_t>& /*ids*/) {}
};
