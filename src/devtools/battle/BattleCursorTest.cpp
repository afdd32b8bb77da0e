/*
 * Shows the battle indicator for an actor at position 12 and a target at position 7, and lets the
 * menu step through the skill ranges or hide the marks.
 */
#include "devtools/battle/BattleCursorTest.h"

#include "devtools/battle/BattleAniSceneLayer.h"
#include "devtools/mock/TAVMock.h"
#include "devtools/mock/TAVMockBattle.h"
#include "game/battle/TAVBattleIndicatorLayer.h"

namespace {

constexpr int8_t kFirstRange = 1, kLastRange = 25;

}  // namespace

BattleCursorTest::BattleCursorTest() {
    constexpr int8_t kPlayer = 12, kMonster = 7;
    BattleAniSceneLayer::clearStage();
    TAVBattleSceneLayer* stage = TAVBattleSceneLayer::create();
    addChild(stage);
    TAVMock::setupBattleWorld();
    TAVMockBattle::createOneVSTwoBattle();
    m_indicator = stage->getIndicatorLayer();
    m_indicator->setActorPosition(kPlayer);
    m_indicator->setTargetPosition(kMonster);
    m_indicator->setSkillRange(m_range);
    m_indicator->setVisible(true);
    // The steps wrap at both ends: [+] leads from 25 to 1 and [-] from 1 to 25, so m_range stays
    // within 1 to 25.
    createTestMenu({
        {"[+]Range", [this] { changeRange(m_range == kLastRange ? kFirstRange : m_range + 1); }},
        {"[-]Range", [this] { changeRange(m_range == kFirstRange ? kLastRange : m_range - 1); }},
        {"Show", [this] { m_indicator->setVisible(true); }},
        {"Hide", [this] { m_indicator->setVisible(false); }},
    });
}

// Defined here because the header only forward declares the class that m_indicator holds.
BattleCursorTest::~BattleCursorTest() = default;

void BattleCursorTest::changeRange(int8_t range) {
    m_range = range;
    m_indicator->setSkillRange(range);
}
