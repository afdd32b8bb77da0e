/*
 * The command to use a skill, sent as six bytes: type 1, the target and the skill's ID.
 */
#pragma once

#include "game/data/battle/QVTargetPlan.h"

class QVPlanUseSkill final : public QVTargetPlan {
public:
    QVPlanUseSkill(int8_t target, int32_t skillID) : QVTargetPlan(UseSkill, target), m_skillID(skillID) {}
    explicit QVPlanUseSkill(QVDataBlock& in) : QVPlanUseSkill(0, 0) { fromBytes(in); }

    int32_t getSkillID() const { return m_skillID; }
    void setSkillID(int32_t id) { m_skillID = id; }

protected:
    /* This replaces the list of QVTargetPlan, so it must name the target again, and first. */
    std::vector<Field> getFields() override { return {{"m_target", &m_target}, {"m_skillID", &m_skillID}}; }
    const char* getName() const override { return "UseSkill"; }

private:
    int32_t m_skillID;
};
