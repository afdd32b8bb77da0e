/*
 * Drives the life of a battle step. The first update calls init, or ends the step at once if the
 * round is skipped and the step allows it. After that the base class does nothing more in update,
 * so a subclass must see to it that setEnd is called.
 */
#include "game/battle/TAVAniControl.h"

#include "engine/util/VisibleRect.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleLayout.h"
#include "game/data/RecordText.h"
#include "platform/engine/draw/Sprite.h"

void TAVAniControl::update(float /*seconds*/) {
    if (m_isStarted) return;
    if (TAVBattle::instance()->getIsSkipAnimation() && canSkip()) {
        setEnd();
    } else {
        init();
    }
    m_isStarted = true;
}

// Has no guard of its own: a second call would run end() again, so callers check isEnded first.
void TAVAniControl::setEnd() {
    m_isEnded = true;
    end();
}

void TAVAniControl::finish() {
    if (m_isEnded) return;
    if (!m_isStarted && !canSkip()) init();
    m_isStarted = true;
    // init may have ended the step already.
    if (!m_isEnded) setEnd();
}

std::string TAVAniControl::toString(int indent) {
    RecordText text(getIndentedName(indent));
    addFields(text);
    return text.add("init", m_isStarted).add("end", m_isEnded);
}

std::string TAVAniControl::getIndentedName(int indent) const {
    constexpr size_t kSpaces = 4;
    return std::string(static_cast<size_t>(indent) * kSpaces, ' ') + getName();
}

void TAVAniControl::getScreenPosition(int pos, float& x, float& y) {
    const engine::Point* place = TAVBattleLayout::instance()->getRenderPosition(pos);
    if (!place) return;
    x = place->x;
    y = place->y;
}

void TAVAniControl::offsetPositionToOutOfScreen(float& x, float& /*y*/) {
    const float half = VisibleRect::width() / 2;
    // With a width of 480, x = 300 becomes 540 and x = 100 becomes -140.
    x += x > half ? half : -half;
}

engine::Sprite* TAVAniControl::createHorizontalBar(const std::string& picture, float x, float y,
                                                   float scaleX) {
    auto* bar = engine::Sprite::create(picture);
    if (!bar) return nullptr;
    bar->setAnchor({0, 0.5f});
    // The left edge: a picture 60 wide at x = 100 starts at 70, and a scale of 0.5 fills 70 to
    // 100.
    bar->setPosition(x - bar->contentSize().width / 2, y);
    bar->setScaleX(scaleX);
    return bar;
}
