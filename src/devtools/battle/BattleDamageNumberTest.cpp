/*
 * Places fighters with random gaps and turns touches into hits. The layout maps a touch, or a
 * finger that has moved far enough, to a position. A fighter there gets a random damage number, a
 * random effect and the hurt animation in sequence, then stands again.
 */
#include "devtools/battle/BattleDamageNumberTest.h"

#include <cstdlib>

#include "devtools/battle/BattleAniSteps.h"
#include "game/battle/TAVAniControlGroup.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleLayout.h"
#include "platform/engine/input/Touch.h"

using namespace BattleAniSteps;

void BattleDamageTestLayer::setupControls() {
    // Each step is 1 to 3 positions, so position 0 is always filled. Steps of 2, 3 and 1 give 0,
    // 2, 5 and 6.
    for (int pos = 0; pos < TAVBattle::POSITIONS; pos += 1 + static_cast<int>(lrand48() % 3))
        addPlayer(static_cast<int8_t>(pos));
}

bool BattleDamageTestLayer::onTouchBegan(engine::Touch* touch) {
    hitAt(touch->location());
    return true;
}

void BattleDamageTestLayer::onTouchMoved(engine::Touch* touch) {
    constexpr float kFarEnough = 50;
    const engine::Point way = touch->location() - m_lastHit;
    // Squares are compared, which needs no root. A way of (30, 40) gives 2500, not more than 50 *
    // 50, so nothing is hit.
    if (way.x * way.x + way.y * way.y <= kFarEnough * kFarEnough) return;
    m_lastHit = touch->location();
    hitAt(m_lastHit);
}

void BattleDamageTestLayer::hitAt(const engine::Point& point) {
    constexpr int32_t kMostDamage = 10000, kFirstEffect = 301, kEffects = 11;
    const auto pos =
        static_cast<int8_t>(TAVBattleLayout::instance()->getBattlePositionByScreenPosition(point.x, point.y));
    if (!TAVBattle::instance()->getModel(pos)) return;
    const auto damage = static_cast<int32_t>(lrand48() % kMostDamage);
    // One remainder of three is critical, about a third of the hits. The effects below run from
    // 301 to 311.
    const bool isCritical = lrand48() % 3 == 1;
    play(inSequence({
        TAVAniControlShowDamage::create(
            pos, damage, isCritical ? TAVAniControlShowDamage::Critical : TAVAniControlShowDamage::Normal),
        skillEffect(pos, kFirstEffect + static_cast<int32_t>(lrand48() % kEffects)),
        plays(pos, BattleAni::Hurt),
        stands(pos),
    }));
}
