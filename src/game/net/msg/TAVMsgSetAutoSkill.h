#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Sets the skills that an automatic battle uses in turn.
class TAVMsgSetAutoSkill : public TAVFieldMsg<TAVMsgSetAutoSkill, 31> {
public:
    enum Op { PlayerSkills = 1, PetSkills = 2 };

    static Ptr createPlayerSetAutoSkill(const std::vector<int32_t>& skillIDs) {
        return make(PlayerSkills, skillIDs.size(), skillIDs);
    }
    static Ptr createPetSetAutoSkill(int32_t petID, const std::vector<int32_t>& skillIDs) {
        return make(PetSkills, skillIDs.size(), skillIDs, petID);
    }
};
