#include "game/view/widget/PanelnetLoading.h"

#include "platform/engine/action/Repeat.h"
#include "platform/engine/action/TurnActions.h"
#include "platform/engine/draw/Sprite.h"

const LayoutBindings<PanelnetLoading> PanelnetLoading::s_bindings = {
    member("m_loadingBar1", &PanelnetLoading::m_loadingBar1),
    member("m_loadingBar2", &PanelnetLoading::m_loadingBar2),
};

PanelnetLoading::PanelnetLoading() {
    setTouchEnabled(true);
}

void PanelnetLoading::showLoading(bool isShown) {
    setShown(m_loadingBar1, isShown);
    setShown(m_loadingBar2, isShown);
}

void PanelnetLoading::onEnter() {
    LayoutView::onEnter();
    scheduleUpdate();
}

void PanelnetLoading::update(float seconds) {
    constexpr float kShortWait = 0.6f;
    m_waited += seconds;
    showLoading(m_waited > kShortWait);
}

void PanelnetLoading::onLoadCompleted() {
    constexpr float kTurn = 1.6f;  // seconds
    if (m_loadingBar1) {
        m_loadingBar1->runAction(engine::RepeatForever::create(engine::RotateBy::create(kTurn, 360)));
    }
    showLoading(false);
}
