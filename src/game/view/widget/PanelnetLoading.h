#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class Sprite;
}

/// Covers the screen while the player waits for the server: no touch gets through. After 0.6 seconds a
/// spinner appears. TAVLoadingBar shows and removes this view.
class PanelnetLoading : public LayoutView<PanelnetLoading> {
public:
    static constexpr const char* LAYOUT = "netLoading";
    static const LayoutBindings<PanelnetLoading> s_bindings;
    PanelnetLoading();

    void showLoading(bool isShown);  ///< Shows or hides the spinner.

    void onEnter() override;
    void update(float seconds) override;
    bool onTouchBegan(engine::Touch*) override { return true; }
    void onLoadCompleted() override;

private:
    float m_waited = 0;  // seconds
    engine::Weak<engine::Sprite> m_loadingBar1;
    engine::Weak<engine::Sprite> m_loadingBar2;
};
