#pragma once

#include "platform/engine/base/Ref.h"

class PanelnetLoading;

/// The spinner that shows while the player waits for the server, over whatever scene runs. It lets no touch
/// through. While the network stands still it is away: then the player is asked what follows, and afterwards
/// goes on waiting.
class TAVLoadingBar {
public:
    static TAVLoadingBar* instance();
    static void show() { instance()->showLoading(); }
    static void hide() { instance()->hideLoading(); }
    static void prolong();  ///< If it is there: what the player waits for takes longer.

    void showLoading();  ///< For 60 seconds from now, unless hidden before.
    void hideLoading();
    void updateLoading();                                            ///< Once a frame, by every scene.
    PanelnetLoading* getLoadingBar() const { return m_loadingBar; }  ///< Null while it isn't there.

private:
    void comeOrGo();

    engine::Ref<PanelnetLoading> m_loadingBar;
    float m_remaining = 0;  // seconds
};
