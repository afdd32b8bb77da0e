/*
 * The command to switch the pet, sent as five bytes: type 7 and the pet's ID.
 */
#pragma once

#include "game/data/battle/QVPlan.h"

class QVPlanSwitchPet final : public QVPlan {
public:
    explicit QVPlanSwitchPet(int32_t petId) : QVPlan(SwitchPet), m_petId(petId) {}
    /* Reading must wait for this constructor's body: in QVPlan's constructor, getFields would not
       reach the override below. */
    explicit QVPlanSwitchPet(QVDataBlock& in) : QVPlanSwitchPet(0) { fromBytes(in); }

    int32_t getPetId() const { return m_petId; }
    void setPetId(int32_t id) { m_petId = id; }

protected:
    std::vector<Field> getFields() override { return {{"petId", &m_petId}}; }
    const char* getName() const override { return "SwitchPet"; }

private:
    int32_t m_petId;
};
