#pragma once

#include "game/view/LayoutView.h"

/// The banner near the top of every scene, in which the texts of the world horn run from right to left, one
/// after the other. It shows while one runs.
///
/// All banners take their texts from the same SpeakerMgr: what has run in one scene doesn't come again in the
/// next, and what still waits there starts with the first frame.
class PanelSpeaker : public LayoutView<PanelSpeaker> {
public:
    static constexpr const char* LAYOUT = "speaker";
    static const LayoutBindings<PanelSpeaker> s_bindings;

    void play();                                 ///< Starts with the oldest text, unless one is running.
    bool isEnd() const { return !m_textLabel; }  ///< No text is running.

    void onLoadCompleted() override;
    void update(float seconds) override;

private:
    void scrollText();

    engine::Weak<engine::Sprite> m_bar;
    engine::Weak<engine::Label> m_textLabel;
};
