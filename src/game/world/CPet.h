#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/world/CFollower.h"

/// A pet that walks behind its owner.
class CPet : public CFollower {
public:
    explicit CPet(TAVPet* pet);

    static int64_t getPetModelID(int32_t petID);

    TAVPet* getPetData() const { return m_pet; }
    void setPetData(TAVPet* pet);
    int32_t getPetID() const { return m_pet ? m_pet->m_id : 0; }
    bool getIsBeBattle() { return m_isBeBattle; }
    void setIsBeBattle(bool is) { m_isBeBattle = is; }

    int64_t getModelID() override { return m_pet ? getPetModelID(m_pet->m_id) : -1; }
    int32_t get(int32_t attrID) override { return m_pet ? m_pet->get(attrID) : -1; }
    std::string toString() override;
    static std::string infoPetSkill(const TAVPet* pet);  ///< For the log: a line for each learned skill.

private:
    engine::Ref<TAVPet> m_pet;  // the same object as m_data, with its own type
    bool m_isBeBattle = false;
};
