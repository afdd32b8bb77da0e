#pragma once

#include <vector>

#include "game/battle/QVAnim.h"
#include "game/battle/QVAnimAffect.h"
#include "platform/engine/base/Ref.h"

/// What one fighter did in a round, with all its effects.
class QVAnimPlan : public QVAnim {
public:
    QVAnimPlan() = default;
    explicit QVAnimPlan(QVDataBlock& in) { readFields(in); }

    // For practice battles, which the client makes by itself. These plans have no effects yet.
    using Plan = engine::Ref<QVAnimPlan>;
    static Plan createAnimPlanAttack(int8_t actor, int8_t target, int8_t moveType, int8_t hitType,
                                     int8_t colType);
    static Plan createAnimPlanUseSkill(int8_t actor, int8_t target, int32_t readyAniID,
                                       int32_t skillReadySpriteID, int8_t moveType, int32_t attackAniID,
                                       int32_t unused, int8_t colType);
    static Plan createAnimPlanUseItem(int8_t actor, int8_t target);
    static Plan createAnimPlanDefend(int8_t actor);
    static Plan createAnimPlanEscape(int8_t actor);
    static Plan createAnimPlanCatchPet(int8_t actor, int8_t target);
    static Plan createAnimPlanNoAction(int8_t actor);

    int8_t getPlanType() const { return m_planType; }  ///< A QVPlan::Type.
    void setPlanType(int8_t type) { m_planType = type; }
    static constexpr int8_t SUCCEEDED = 1;
    int8_t getStatus() const { return m_status; }  ///< SUCCEEDED; every other value is a failure.
    void setStatus(int8_t status) { m_status = status; }
    int8_t getActor() const { return m_actor; }  ///< The position of the fighter who acts.
    void setActor(int8_t position) { m_actor = position; }
    const std::string& getDialog() const { return m_dialog; }  ///< What the actor says; "" for nothing.
    void setDialog(const std::string& text) { m_dialog = text; }

    // Attacks and skills
    int8_t getActorMoveType() const { return m_actorMoveType; }
    void setActorMoveType(int8_t type) { m_actorMoveType = type; }
    /// 1 when something flies to the target.
    int8_t getActorAttackColType() const { return m_actorAttackColType; }
    void setActorAttackColType(int8_t type) { m_actorAttackColType = type; }

    // Skills
    int32_t getActorReadyAniID() const { return m_actorReadyAniID; }
    void setActorReadyAniID(int32_t id) { m_actorReadyAniID = id; }
    int32_t getActorSkillReadySpriteID() const { return m_actorSkillReadySpriteID; }
    void setActorSkillReadySpriteID(int32_t id) { m_actorSkillReadySpriteID = id; }
    int32_t getActorAttackAniID() const { return m_actorAttackAniID; }
    void setActorAttackAniID(int32_t id) { m_actorAttackAniID = id; }

    int32_t getPetId() const { return m_petId; }  ///< The pet switched in.
    void setPetId(int32_t id) { m_petId = id; }

    const std::vector<QVAnimAffect>& getAnimAffects() const { return m_affects; }
    void addAnimAffect(const QVAnimAffect& affect) { m_affects.push_back(affect); }
    /// Joins two effects that follow each other and change the same attribute of the same target. So the
    /// target shows one number. A third effect of this kind stays by itself.
    void groupSameAffect();

    std::string getPlanName() const;
    std::string toString() override;
    using QVAnim::fromBytes;
    void fromBytes(QVDataBlock& in) override { readFields(in); }

private:
    void readFields(QVDataBlock& in);

    int8_t m_actor = 0;
    int8_t m_planType = 0;
    int8_t m_status = 0;
    std::string m_dialog;
    int32_t m_actorReadyAniID = 0;
    int32_t m_actorSkillReadySpriteID = 0;
    int8_t m_actorMoveType = 0;
    int32_t m_actorAttackAniID = 0;
    int8_t m_actorAttackColType = 0;
    int32_t m_petId = 0;
    std::vector<QVAnimAffect> m_affects;
};
