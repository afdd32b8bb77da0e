#pragma once

#include "game/view/LayoutView.h"

/// The settings that only developers see: with a slider for the music, and buttons that do nothing.
class PanelSettingView : public LayoutView<PanelSettingView> {
public:
    static constexpr const char* LAYOUT = "settingView";
    static const LayoutBindings<PanelSettingView> s_bindings;

    PanelSettingView();

    void onLoadCompleted() override;

private:
    void onMusicVolumeChanged(engine::Object* slider);
    void doNothing() {}

    engine::Weak<engine::Label> m_account;
    engine::Weak<engine::Label> m_clientVersion;
    engine::Weak<engine::Label> m_resVersion;
    engine::Weak<engine::Button> m_nameDisplay;
    engine::Weak<engine::Button> m_playerDisplay;
};
