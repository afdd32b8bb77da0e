/*
 * Sets up three bars of different type, size and fill, then fills all of them alike on a touch.
 */
#include "devtools/widget/BarTestLayer.h"

#include "engine/util/VisibleRect.h"
#include "platform/engine/input/Touch.h"

// addBar() can run in this list because the base layer is already built and it uses none of the
// three members.
BarTestLayer::BarTestLayer()
    : m_mana(addBar(TAVBar::MP, 500, 0.8F)),
      m_health(addBar(TAVBar::HP, 400, 0.6F)),
      m_experience(addBar(TAVBar::EXP, 300, 0.8F)) {
    m_mana->setContentSize({200, 8});
    m_health->setScale(2.0F, 0.5F);
    m_experience->setScale(2.5F, 1.0F);
    setTouchEnabled(true);
}

TAVBar* BarTestLayer::addBar(TAVBar::BarType type, float y, float fraction) {
    constexpr float kX = 240;
    TAVBar* bar = TAVBar::create();
    bar->setBarType(type);
    bar->setPosition(kX, y);
    bar->setBarPercent(fraction);
    addChild(bar);
    return bar;
}

bool BarTestLayer::onTouchBegan(engine::Touch* touch) {
    // The fill is the touch's share of the screen width: x = 120 on a width of 480 gives 0.25.
    for (TAVBar* bar : {m_mana, m_health, m_experience})
        bar->setBarPercent(touch->location().x / VisibleRect::width());
    return true;
}
