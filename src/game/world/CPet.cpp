/*
 * Ties a pet's record to a model that follows its owner, and writes both out as text for the log.
 */
#include "game/world/CPet.h"

#include "game/data/battle/TAVModelSkill.h"
#include "game/data/battle/TAVSkill.h"

CPet::CPet(TAVPet* pet) : CFollower(pet, 0) {
    setPetData(pet);
}

int64_t CPet::getPetModelID(int32_t petID) {
    constexpr int64_t kPets = 2;
    // The fixed first part keeps a pet's model ID apart from IDs joined with another kind.
    return joinID(kPets, petID);
}

void CPet::setPetData(TAVPet* pet) {
    m_pet = pet;
    setData(pet);
    // With a null pet the last owner's ID stays.
    if (pet) setOwnerID(pet->getOwnerID());
}

std::string CPet::toString() {
    return "data=[" + (m_pet ? m_pet->toString() : "null") + "] m_ownerID=" + std::to_string(getOwnerID()) +
           " m_isBeBattle=" + std::to_string(m_isBeBattle);
}

std::string CPet::infoPetSkill(const TAVPet* pet) {
    if (!pet) return "";
    if (pet->getSkillSize() == 0) return "no skills";
    std::string lines;
    for (const auto& [id, learned] : pet->getSkillHash()) {
        const TAVSkill* row = learned->getSkill();
        // A skill without a table row still gets its line, with an empty name.
        lines += std::to_string(id) + ":" + (row ? row->name : "") + "\r\n";
    }
    return lines;
}
