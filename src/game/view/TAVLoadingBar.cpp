/*
 * Puts one spinner over the running scene and takes it away on request or when its time is up.
 */
#include "game/view/TAVLoadingBar.h"

#include "game/view/scene/SceneLayer.h"
#include "game/view/widget/PanelnetLoading.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::Director;

TAVLoadingBar* TAVLoadingBar::instance() {
    static TAVLoadingBar loadingBar;
    return &loadingBar;
}

void TAVLoadingBar::showLoading() {
    constexpr float kTimeout = 60;
    // Set before the early return, so a repeated call keeps the same spinner but gives it the full
    // 60 seconds again.
    m_remaining = kTimeout;
    engine::Scene* scene = Director::instance()->runningScene();
    if (m_loadingBar || !scene) return;
    m_loadingBar = PanelnetLoading::createView();
    if (m_loadingBar) scene->addChild(m_loadingBar, SceneLayer::Waiting);
}

void TAVLoadingBar::hideLoading() {
    if (m_loadingBar) m_loadingBar->removeFromParent();
    // A null reference means hidden, which lets showLoading make a new spinner.
    m_loadingBar = nullptr;
}

void TAVLoadingBar::updateLoading() {
    if (!m_loadingBar) return;
    m_remaining -= Director::instance()->frameTime();
    if (m_remaining <= 0) hideLoading();
}
