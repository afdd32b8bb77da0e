#pragma once

#include "game/view/LayoutView.h"

/// The banner near the top of every scene. The texts of the world horn run through it from right to left, one
/// after the other. It is hidden while no text runs.
///
/// Each scene has its own banner, but all take their texts from the same SpeakerMgr. So no text runs twice.
/// Texts that still wait start in the first frame of the next scene.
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
