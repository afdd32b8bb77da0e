#pragma once

#include "platform/engine/base/Ref.h"

class PanelnetLoading;

/// The spinner that shows while the player waits for the server. It lies over the scene that runs when it is
/// first asked for, and lets no touch through. When that scene goes, it is off the screen until it is hidden.
class TAVLoadingBar {
public:
    static TAVLoadingBar* instance();
    static void show() { instance()->showLoading(); }
    static void hide() { instance()->hideLoading(); }

    void showLoading();  ///< For 60 seconds of the map from now, unless hidden before.
    void hideLoading();
    void updateLoading();                                            ///< Once a frame, by the map alone.
    PanelnetLoading* getLoadingBar() const { return m_loadingBar; }  ///< Null while it isn't there.

private:
    engine::Ref<PanelnetLoading> m_loadingBar;
    float m_remaining = 0;  // seconds
};
