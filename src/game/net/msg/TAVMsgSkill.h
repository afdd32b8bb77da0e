/*
 * Tells by the operation number who learns: a player's request carries only the skill, a pet's has
 * the pet before it.
 */
#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Learns a skill.
class TAVMsgSkill : public TAVFieldMsg<TAVMsgSkill, 14> {
public:
    enum Op { PlayerLearnSkill = 1, PetLearnSkill = 2 };

    static Ptr createPlayerLearnSkill(int32_t skillID) { return make(PlayerLearnSkill, skillID); }
    static Ptr createPetLearnSkill(int32_t petID, int32_t skillID) {
        return make(PetLearnSkill, petID, skillID);
    }
};
