#pragma once

#include "platform/engine/base/Ref.h"

class PanelnetLoading;

/// The spinner that shows while the player waits for the server. It covers the running scene, and lets no
/// touch through. When that scene ends before `hideLoading`, the next scene shows no spinner until
/// `hideLoading` and `showLoading` have been called.
class TAVLoadingBar {
public:
    static TAVLoadingBar* instance();
    static void show() { instance()->showLoading(); }
    static void hide() { instance()->hideLoading(); }

    void showLoading();  ///< Hides itself after 60 seconds. Only time on the map counts.
    void hideLoading();
    void updateLoading();  ///< Only the map calls this, once a frame.
    PanelnetLoading* getLoadingBar() const { return m_loadingBar; }  ///< Null while it is hidden.

private:
    engine::Ref<PanelnetLoading> m_loadingBar;
    float m_remaining = 0;  // seconds
};
