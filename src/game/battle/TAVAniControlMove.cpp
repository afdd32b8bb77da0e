/*
 * Moves a fighter's sprite to a point beside the target, or back to his own place, and ends when
 * he has arrived. init works out the point and starts the run; update waits for the arrival.
 */
#include "game/battle/TAVAniControlMove.h"

#include "engine/sprite/QVSprite.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleLayout.h"
#include "game/data/RecordText.h"

TAVAniControlMove* TAVAniControlMove::create(int8_t position, int8_t target) {
    return engine::autoreleased(new TAVAniControlMove(position, target));
}

void TAVAniControlMove::addFields(RecordText& text) const {
    TAVFighterControl::addFields(text);
    text.add("m_target", m_target);
}

void TAVAniControlMove::init() {
    constexpr float kSeconds = 0.12f;
    const TAVBattleLayout* layout = TAVBattleLayout::instance();
    const engine::Point* place = layout->getRenderPosition(m_target);
    if (!getSprite() || !place) return setEnd();
    if (isOnSide1()) getSprite()->setZOrder(m_target);

    engine::Point target = *place;
    if (m_target != m_actor) {
        const auto width = static_cast<float>(layout->getGridWidth());
        // The runner stops one grid width from the target. With a width of 60 and a target at x
        // 100, he stops at 160 if the target is on side 1, else at 40.
        target.x += TAVBattle::getSide(m_target) == 1 ? width : -width;
    }
    moveTo(target, kSeconds);
}

void TAVAniControlMove::update(float seconds) {
    TAVFighterControl::update(seconds);
    if (!isEnded() && hasArrived()) setEnd();
}
