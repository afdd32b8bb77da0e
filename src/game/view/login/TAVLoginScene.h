#pragma once

#include <atomic>
#include <string>

#include "game/view/login/TAVCreatePlayerNewListener.h"
#include "game/view/login/TAVTitleListener.h"
#include "game/view/login/TAVToChangePlayerListener.h"
#include "game/view/popup/PanelConfirmListener.h"
#include "game/view/scene/TAVBaseScene.h"
#include "platform/engine/input/KeyListener.h"

class PanelTitle;
class TAVPlayer;
class TAVRegion;

/// The title of the game, and the way from there into the world: the account logs in to a region, a character
/// is made or chosen, and the game's server lets it in. The answers of the servers arrive as actions, and
/// each of them starts the next step.
class TAVLoginScene : public TAVBaseScene,
                      public TAVTitleListener,
                      public TAVToChangePlayerListener,
                      public TAVCreatePlayerNewListener,
                      public PanelConfirmListener {
public:
    void setErrorText(const std::string& text) { m_errorText = text; }  ///< Shown when the scene is entered.

    void showLoginView();  ///< For the game's own accounts.
    void showRegionList();
    void connectSocket();  ///< Enters the game with the chosen character.

    // The announcement opens in the next frame. Any thread may ask for it.
    void setShowNotice(bool show) { m_showNotice = show; }
    bool getShowNotice() const { return m_showNotice; }

    void onEnter() override;
    void onExit() override;
    void update(float seconds) override;
    void actionDidExecute(TAVAction* action) override;

    void onLoginPressed(PanelTitle* title) override;
    void onRegionSelected(PanelTitle* title, const std::string& code) override;
    void onChangePlayerPressed() override;
    void onLoginGame() override;
    void onCreatePlayerPressed(PanelcreatePlayerNew* view) override;
    void onCreatePlayerViewClose() override;
    void confrimOkPressed(PanelConfirm* dialog) override;  ///< OK ends the game, whatever the question was.
    void confrimCancelPressed(PanelConfirm*) override {}

private:
    void showAnnouncement();
    void actionRegionListLoaded();
    void actionRegionLoginSuccess();

    TAVRegion* getLoginRegion() const;
    TAVPlayer* getLoginPlayer() const;

    std::atomic<bool> m_showNotice = false;
    engine::Weak<PanelTitle> m_title;
    std::string m_errorText;
    engine::Ref<engine::KeyListener> m_keyListener;
};
