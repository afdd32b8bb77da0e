/*
 * Shows a temporary bar that slides from the old hit points to the new ones, and brings the
 * displayed value of the fighter up to date. play does the second part even if showBar finds no
 * stage, place or picture. The overlay with the lasting bars is refreshed when the temporary bar
 * has had its time.
 */
#include "game/battle/TAVAniControlBlendHPBar.h"

#include <algorithm>

#include "game/battle/TAVAniControlConfig.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattleStatusLayer.h"
#include "game/data/RecordText.h"
#include "platform/engine/action/Call.h"
#include "platform/engine/action/Delay.h"
#include "platform/engine/action/InstantActions.h"
#include "platform/engine/action/ScaleActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"

using namespace TAVAniControlConfig;

TAVAniControlBlendHPBar* TAVAniControlBlendHPBar::create(int8_t position, int32_t hpBefore, int32_t change) {
    return engine::autoreleased(new TAVAniControlBlendHPBar(position, hpBefore, change));
}

TAVAniControlBlendHPBar::TAVAniControlBlendHPBar(int8_t position, int32_t hpBefore, int32_t change)
    : TAVInstantControl(position), m_changeValue(change), m_hpBefore(hpBefore) {}

void TAVAniControlBlendHPBar::addFields(RecordText& text) const {
    TAVInstantControl::addFields(text);
    text.add("m_changeValue", m_changeValue).add("m_hpBefore", m_hpBefore);
}

void TAVAniControlBlendHPBar::play() {
    if (!m_fighter) return engine::log("TAVAniControlBlendHPBar, model is null");
    showBar();
    // Never below 0: with 30 displayed and a change of -50, the result is 0.
    m_fighter->setDisplayHP(std::max(m_fighter->getDisplayHP() + m_changeValue, 0));
}

void TAVAniControlBlendHPBar::showBar() const {
    engine::Node* stage = TAVAniControlProcessor::instance()->getCharacterNode();
    const engine::Point* place = getPlace();
    if (!stage || !place) return;
    auto* blank = createHorizontalBar("test/bar_hp_blank.png", place->x, place->y, 1);
    // Starts from m_hpBefore and not from the displayed value. For 80 before and a change of -30,
    // it shrinks from the scale for 80 to the scale for 50.
    auto* bar =
        createHorizontalBar("test/bar_hp_player.png", place->x, place->y, m_fighter->getBarScale(m_hpBefore));
    if (!blank || !bar) return;

    // One parent for both pictures, so that one RemoveSelf takes them away together. The blank
    // goes in first and lies behind the bar.
    engine::Node* both = engine::Node::create();
    both->addChild(blank);
    both->addChild(bar);
    stage->addChild(both, Bar);
    bar->runAction(
        engine::ScaleTo::create(sBarBlendDuration, m_fighter->getBarScale(m_hpBefore + m_changeValue), 1));
    // Runs alongside the blending, so sBarShowDuration must not be shorter than sBarBlendDuration,
    // or the bar goes before it gets there. The lambda captures nothing and so doesn't need this
    // step to be alive.
    both->runAction(engine::Sequence::create(
        {engine::Delay::create(sBarShowDuration), engine::RemoveSelf::create(),
         engine::Call::create(nullptr, [] { TAVBattleStatusLayer::instance()->updateLayer(); })}));
}
