#include "game/view/TAVLoadingBar.h"

#include "game/view/login/TAVNetworkActionListener.h"
#include "game/view/scene/SceneLayer.h"
#include "game/view/widget/PanelnetLoading.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::Director;

TAVLoadingBar* TAVLoadingBar::instance() {
    static TAVLoadingBar loadingBar;
    return &loadingBar;
}

void TAVLoadingBar::prolong() {
    if (instance()->m_loadingBar) show();
}

void TAVLoadingBar::showLoading() {
    constexpr float kTimeout = 60;
    m_remaining = kTimeout;
    comeOrGo();
}

void TAVLoadingBar::hideLoading() {
    m_remaining = 0;
    comeOrGo();
}

void TAVLoadingBar::updateLoading() {
    if (m_loadingBar) m_remaining -= Director::instance()->frameTime();
    comeOrGo();
}

void TAVLoadingBar::comeOrGo() {
    engine::Scene* scene = Director::instance()->runningScene();
    const bool isNeeded = scene && m_remaining > 0 && !TAVNetworkActionListener::instance()->isAsking();
    const bool hasLeft = m_loadingBar && !m_loadingBar->isOnStage();  // with its scene
    if (m_loadingBar && (hasLeft || !isNeeded)) {
        m_loadingBar->removeFromParent();
        m_loadingBar = nullptr;
    }
    if (m_loadingBar || !isNeeded) return;
    m_loadingBar = PanelnetLoading::createView();
    if (m_loadingBar) scene->addChild(m_loadingBar, SceneLayer::Waiting);
}
