#pragma once

#include <initializer_list>

#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"

namespace engine {
class Button;
}

/// The settings that players see: buttons for music, effects and names, information about the account, and
/// buttons for customer service, the pages of the story, and the logout. A choice has effect at once, and is
/// stored in the profile.
class PanelSettingViewNew : public LayoutView<PanelSettingViewNew>, public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "settingViewNew";
    static const LayoutBindings<PanelSettingViewNew> s_bindings;

    void refreshButtonState();  ///< Highlights the choices from the profile.

    void onLoadCompleted() override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    /// Highlights only the chosen button of the group. With null, no button is highlighted.
    static void setButtonHighted(std::initializer_list<engine::Button*> group, const engine::Button* chosen);

    void onMusicOnPressed() { setMusic(true); }
    void onMusicOffPressed() { setMusic(false); }
    void onEffectsOnPressed() { setEffects(true); }
    void onEffectsOffPressed() { setEffects(false); }
    void onShowNamesPressed() { setNames(true); }
    void onHideNamesPressed() { setNames(false); }
    void setMusic(bool on);
    void setEffects(bool on);
    void setNames(bool shown);

    void onAniReviewPressed();
    void onExitPressed();
    void onAddictQueryPressed();
    void onRealNameRgsPressed();
    void onUserCenterPressed();

    engine::Weak<engine::Button> m_musicOn;
    engine::Weak<engine::Button> m_musicOff;
    engine::Weak<engine::Button> m_effectsOn;
    engine::Weak<engine::Button> m_effectsOff;
    engine::Weak<engine::Button> m_showNames;
    engine::Weak<engine::Button> m_hideNames;
    engine::Weak<engine::Button> m_realName;
    engine::Weak<engine::Button> m_playTime;
    engine::Weak<engine::Button> m_userCenter;
    engine::Weak<engine::Label> m_clientVersion;
    engine::Weak<engine::Label> m_resVersion;
    engine::Weak<engine::Label> m_account;
    engine::Weak<engine::Label> m_server;
};
