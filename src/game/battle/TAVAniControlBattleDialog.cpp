/*
 * Shows a speech bubble with a text over a fighter for one second. The bubble is a special effect,
 * which the base class creates in its init; this class adds the label and the time limit. update
 * counts the time and then finishes both the bubble and the step.
 */
#include "game/battle/TAVAniControlBattleDialog.h"

#include "engine/sprite/QVSprite.h"
#include "game/data/RecordText.h"
#include "platform/engine/text/Label.h"

namespace {

constexpr int32_t kSpeech = 11;  // the effect's file
constexpr int kBubble = 2;

}  // namespace

TAVAniControlBattleDialog* TAVAniControlBattleDialog::create(int8_t position, const std::string& text) {
    return engine::autoreleased(new TAVAniControlBattleDialog(position, text));
}

TAVAniControlBattleDialog::TAVAniControlBattleDialog(int8_t position, const std::string& text)
    : TAVAniControlShowSpecialEffectAni(position, kSpeech, kBubble, WaitsForEnd), m_text(text) {}

void TAVAniControlBattleDialog::addFields(RecordText& text) const {
    TAVAniControlShowSpecialEffectAni::addFields(text);
    text.add("m_text", m_text);
}

void TAVAniControlBattleDialog::init() {
    constexpr float kHeight = 90, kFontSize = 16;
    constexpr engine::Point kInFlippedBubble{0, 16}, kInBubble{-110, 16};
    // Has to come first, since getEffect has no bubble to return before it.
    TAVAniControlShowSpecialEffectAni::init();
    QVSprite* bubble = getEffect();
    if (!bubble) return;
    bubble->setMirrorX(isOnSide1());
    bubble->setLoopLimit(0);
    bubble->setY(bubble->y() + kHeight);

    auto* label = engine::Label::create(m_text, "Arial", kFontSize);
    label->setAnchor({0, 0});
    label->setColor({0, 0, 0});
    // The label is placed by its lower left corner, so each direction of the bubble needs its own
    // offset.
    label->setPosition(isOnSide1() ? kInFlippedBubble : kInBubble);
    bubble->addChild(label);
}

void TAVAniControlBattleDialog::update(float seconds) {
    constexpr float kSeconds = 1;
    if (isEnded()) return;
    // The first frame isn't counted, as the text appears only during it. With frames of 0.5
    // seconds the step ends in the third update.
    if (m_isStarted) m_seconds += seconds;
    TAVAniControlShowSpecialEffectAni::update(seconds);
    if (isEnded() || m_seconds < kSeconds) return;
    // Relies on the base update having ended a step that has no bubble.
    getEffect()->setState(QVSprite::State::Finished);
    setEnd();
}
