/*
 * Shows the region and character about to log in, with a countdown and a button to change them.
 * Entering the scene starts the updates, and each update takes the elapsed time off m_remaining
 * and redraws only when the whole second changes. At 0 the listener is told to log in.
 */
#include "game/view/login/PanelToChangePlayer.h"

#include "platform/engine/text/Label.h"

const LayoutBindings<PanelToChangePlayer> PanelToChangePlayer::s_bindings = {
    member("loginRegion", &PanelToChangePlayer::m_loginRegion),
    member("loginPlayerName", &PanelToChangePlayer::m_loginPlayerName),
    member("time", &PanelToChangePlayer::m_time),
    member("text1", &PanelToChangePlayer::m_text1),
    member("text2", &PanelToChangePlayer::m_text2),
    member("text3", &PanelToChangePlayer::m_text3),
    handler("onChangePressed", &PanelToChangePlayer::onChangePressed),
};

void PanelToChangePlayer::onLoadCompleted() {
    for (engine::Label* label : {m_loginRegion.get(), m_text1.get(), m_text2.get(), m_text3.get()}) {
        if (label) label->setColor({10, 20, 50});
    }
}

void PanelToChangePlayer::setRegionText(const std::string& text) {
    if (m_loginRegion) m_loginRegion->setString("[" + text + "]");
}

void PanelToChangePlayer::setPlayerName(const std::string& text) {
    if (m_loginPlayerName) m_loginPlayerName->setString(text);
}

void PanelToChangePlayer::onEnter() {
    LayoutView::onEnter();
    setTouchEnabled(true);
    scheduleUpdate();
}

void PanelToChangePlayer::onExit() {
    unscheduleUpdate();
    LayoutView::onExit();
}

void PanelToChangePlayer::update(float seconds) {
    m_remaining -= seconds;
    // The cast cuts off the fraction: 2.98 shows as 2 and 0.98 as 0, so 0 is reached as soon as
    // less than one second remains.
    if (const int left = static_cast<int>(m_remaining); left != m_shownSeconds) {
        m_shownSeconds = left;
        setTime();
    }
    if (m_shownSeconds != 0 || !m_listener) return;
    engine::log("updateLoginTime, onLoginGame");
    // The listener should take this view down, as TAVLoginScene does, since leaving the scene is
    // what stops the updates.
    m_listener->onLoginGame();
}

void PanelToChangePlayer::setTime() {
    // A value out of range starts the count over: 3 s less a step of 4.5 s gives -1, which becomes
    // 3 again.
    if (m_shownSeconds > SECONDS || m_shownSeconds < 0) {
        m_remaining = SECONDS;
        m_shownSeconds = SECONDS;
    }
    if (m_time) m_time->setString(engine::formatted("%d秒 ", m_shownSeconds));
}

void PanelToChangePlayer::onChangePressed() {
    if (m_listener) m_listener->onChangePlayerPressed();
}
