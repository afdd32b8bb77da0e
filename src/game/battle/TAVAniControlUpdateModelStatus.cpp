/*
 * Marks the acting fighter as escaped, or the target as caught, once such a plan has succeeded.
 * The step is made from the outcome of the plan, and play() writes it into the fighter.
 */
#include "game/battle/TAVAniControlUpdateModelStatus.h"

#include "game/battle/QVAnimPlan.h"
#include "game/battle/TAVBattle.h"
#include "game/data/RecordText.h"
#include "game/data/battle/QVPlan.h"
#include "platform/engine/base/Log.h"

TAVAniControlUpdateModelStatus* TAVAniControlUpdateModelStatus::create(int8_t actor, int8_t target,
                                                                       int8_t planType, int8_t status) {
    return engine::autoreleased(new TAVAniControlUpdateModelStatus(actor, target, planType, status));
}

// The target is looked up here and not in play(), so the mark goes to the fighter who stood there
// when the step was made, even if the position has changed hands since.
TAVAniControlUpdateModelStatus::TAVAniControlUpdateModelStatus(int8_t actor, int8_t target, int8_t planType,
                                                               int8_t status)
    : TAVInstantControl(actor),
      m_target(target),
      m_targetFighter(TAVBattle::instance()->getModel(target)),
      m_planType(planType),
      m_status(status) {}

void TAVAniControlUpdateModelStatus::addFields(RecordText& text) const {
    TAVInstantControl::addFields(text);
    text.add("m_target", m_target).add("m_planType", m_planType).add("m_status", m_status);
}

void TAVAniControlUpdateModelStatus::play() {
    if (!m_fighter) engine::log("TAVAniControlUpdateModelStatus, actor is null, pos:%i", m_actor);
    // An attempt that failed leaves both fighters as they were.
    if (m_status != QVAnimPlan::SUCCEEDED) return;
    if (m_planType == QVPlan::Escape && m_fighter) m_fighter->setEscaped();
    if (m_planType == QVPlan::CatchPet && m_targetFighter) m_targetFighter->setCatched();
}
