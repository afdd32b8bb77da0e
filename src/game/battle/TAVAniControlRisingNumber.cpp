/*
 * Puts a number on the stage over a fighter and lets it rise and fade. Derived steps choose
 * picture, scale, depth and times in a Look, and an offset with between, then call showNumber. The
 * label runs its own actions and removes itself, so nothing here has to follow it.
 */
#include "game/battle/TAVAniControlRisingNumber.h"

#include <cstdlib>

#include "engine/action/QVMoveTo.h"
#include "game/battle/TAVAniControlConfig.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/data/RecordText.h"
#include "platform/engine/action/Delay.h"
#include "platform/engine/action/FadeActions.h"
#include "platform/engine/action/InstantActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/text/DigitLabel.h"

using namespace TAVAniControlConfig;

void TAVAniControlRisingNumber::addFields(RecordText& text) const {
    TAVInstantControl::addFields(text);
    text.add("m_value", m_value);
}

float TAVAniControlRisingNumber::between(float low, float high) {
    constexpr double kRange = 1U << 31U;
    // lrand48 gives 0 to 2^31 - 1. Half of the range, 1073741824, gives 0.5, and so 0 between -10
    // and 10. Rounding to float can reach high itself.
    return low + (high - low) * static_cast<float>(static_cast<double>(lrand48()) / kRange);
}

void TAVAniControlRisingNumber::showNumber(const Look& look, const engine::Point& offset) const {
    constexpr int kCellWidth = 20, kCellHeight = 36;
    engine::Node* stage = TAVAniControlProcessor::instance()->getCharacterNode();
    if (!stage || !m_fighter || !getPlace()) return;
    // Cells are counted from '0', and the colon follows '9' in ASCII. For 35 the text is ":35",
    // which takes the cells 10, 3 and 5.
    auto* number = engine::DigitLabel::create(":" + std::to_string(m_value),
                                              std::string("game/gui/panelResources/battle/") + look.picture,
                                              kCellWidth, kCellHeight, '0');
    if (!number) return;

    const engine::Point from = *getPlace() + offset;
    // The point is the middle of the lower edge, so numbers of any length stay centred.
    number->setAnchor({0.5f, 0});
    number->setScale(look.scale);
    number->setPosition(from);
    stage->addChild(number, look.z);
    number->runAction(QVMoveTo::create(sShowNumberDuration, from + engine::Point{0, sShowNumberDistance},
                                       sShowNumberInitialSpeed, sShowNumberAcceleration));
    // Runs beside the movement, so a number may stay on after it has stopped rising.
    number->runAction(engine::Sequence::create({engine::Delay::create(look.secondsBefore),
                                                engine::FadeOut::create(look.secondsToFade),
                                                engine::RemoveSelf::create()}));
}
