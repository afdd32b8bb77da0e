#pragma once

#include "game/view/scene/TAVBaseScene.h"

class PanelChat;
class TAVBattleMainView;
class TAVChatMsg;

/// A turn-based battle. The scene passes the server's news to the view, and the player's choices to the
/// server. After the battle it leads back to the map.
class TAVBattleScene : public TAVBaseScene {
public:
    /// Autoreleased. The battle is the one that the server has announced last.
    static TAVBattleScene* create();
    TAVBattleScene() { m_syncEnabled = true; }
    void onEnter() override;
    void onExit() override;
    void backToPreviousScene() override {}  ///< The main view handles the back key.
    void actionDidExecute(TAVAction* action) override;

    void refershChatMsgDisplay();
    void addNewMsgToChatView(TAVChatMsg* message);

private:
    void handleBattleAnim(TAVAction* action);
    void handleBattleResult(TAVAction* action);
    void handleWorldUpdate();

    /// The data is a TAVBattleMainView::BattleViewEvent.
    void onEventAction(engine::Node* view, void* data);
    void onPlanReady();
    void onWinBattle();
    void onLoseBattle();
    static void gotoWorldScene();

    void openChat();
    void closeChat();

    engine::Weak<TAVBattleMainView> m_mainView;
    engine::Weak<PanelChat> m_chat;
};
