/*
 * Sends an operation number and the pet it concerns, if there is one, with further fields after
 * the pet.
 */
#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Releases and evolves pets, buys room for more, and chooses the pets that fight.
class TAVMsgPet : public TAVFieldMsg<TAVMsgPet, 38> {
public:
    enum Op { RemovePet = 1, SetBattlePet = 2, UnsetBattlePet = 3, AddPetCount = 4, Improve = 5 };

    static Ptr createRemovePet(int32_t petID) { return make(RemovePet, petID); }
    static Ptr createSetBattlePet(int8_t position, int32_t petID) {
        return make(SetBattlePet, petID, position);
    }
    static Ptr createUnsetBattlePet(int32_t petID) { return make(UnsetBattlePet, petID); }
    static Ptr createAddPetCount() { return make(AddPetCount); }
    static Ptr createImprove(int32_t petID, int32_t targetModelID, const std::vector<int32_t>& materialIDs) {
        // The count goes before the list to show how many IDs follow: pet 7, model 30 and
        // materials 4 and 9 give 38, 5, 7, 30, 2, 4, 9.
        return make(Improve, petID, targetModelID, materialIDs.size(), materialIDs);
    }
};
