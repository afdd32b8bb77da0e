/*
 * Places the finger and the text for a step, and turns a press on the finger's place into the next
 * step. TutorialMgr calls setCanClickPoint and setText for each step; onTouchBegan and onExit
 * report back to it.
 */
#include "game/view/tutorial/PanelTutorials.h"

#include "game/view/tutorial/TutorialMgr.h"
#include "game/view/widget/Touches.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelTutorials> PanelTutorials::s_bindings = {
    member("fingerLayer", &PanelTutorials::m_fingerLayer),
    member("finger", &PanelTutorials::m_finger),
    member("textLayer", &PanelTutorials::m_textLayer),
    member("tutorialsText", &PanelTutorials::m_tutorialsText),
};

void PanelTutorials::setCanClickPoint(const engine::Point& point) {
    constexpr float kHigh = 310, kBelow = -180, kAbove = 50;
    constexpr float kAtTheRight = 430;  // further to the right, the hand wouldn't fit on the screen
    for (engine::Layer* layer : {m_fingerLayer.get(), m_finger.get()}) {
        if (layer) layer->setPosition(point);
        setShown(layer, true);
    }
    if (m_finger) m_finger->setScaleX(point.x > kAtTheRight ? -1 : 1);
    // A point at y = 693 puts the text at 513, below the finger; one at y = 74 puts it at 124,
    // above.
    if (m_textLayer) m_textLayer->setPosition(0, point.y + (point.y >= kHigh ? kBelow : kAbove));
}

void PanelTutorials::setText(const std::string& text) {
    PanelBase::setText(m_tutorialsText, text);
    setShown(m_textLayer, !text.empty());
}

void PanelTutorials::onLoadCompleted() {
    // No step is set yet, so the finger stays hidden until setCanClickPoint shows it.
    setShown(m_fingerLayer, false);
}

void PanelTutorials::onExit() {
    LayoutView::onExit();
    TutorialMgr::instance()->viewHasLeft(this);
}

/// A press on the place that the finger shows also reaches the real button below.
bool PanelTutorials::onTouchBegan(engine::Touch* touch) {
    if (!Touches::isTouchedButton(this, touch)) return true;
    // This can close and release the view, so nothing after it may use a member.
    TutorialMgr::instance()->nextStep();
    return false;
}
