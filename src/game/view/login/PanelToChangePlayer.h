/*
 * Declares the countdown view. The owner sets the texts and the listener, and update does the rest
 * while the view is in a scene.
 */
#pragma once

#include <string>

#include "game/view/LayoutView.h"
#include "game/view/login/TAVToChangePlayerListener.h"

namespace engine {
class Label;
}

/// Counts down to the login of the character that played last.
class PanelToChangePlayer : public LayoutView<PanelToChangePlayer> {
public:
    static constexpr const char* LAYOUT = "toChangePlayer";
    static const LayoutBindings<PanelToChangePlayer> s_bindings;

    void setRegionText(const std::string& text);
    void setPlayerName(const std::string& text);
    void setListener(TAVToChangePlayerListener* listener) { m_listener = listener; }

    void onLoadCompleted() override;
    void onEnter() override;
    void onExit() override;
    void update(float seconds) override;

private:
    // Both the start value and the upper limit that setTime accepts.
    static constexpr int SECONDS = 3;

    void onChangePressed();
    void setTime();

    // The exact time left, while m_shownSeconds holds its whole part. Comparing the two spares the
    // label a new text in every frame.
    float m_remaining = SECONDS;
    int m_shownSeconds = SECONDS;
    // Weak, like the nodes below: the view doesn't own it and checks it before use.
    engine::Weak<TAVToChangePlayerListener> m_listener;
    engine::Weak<engine::Label> m_loginRegion;
    engine::Weak<engine::Label> m_loginPlayerName;
    engine::Weak<engine::Label> m_time;
    engine::Weak<engine::Label> m_text1;
    engine::Weak<engine::Label> m_text2;
    engine::Weak<engine::Label> m_text3;
};
