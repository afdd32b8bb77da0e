#pragma once

#include "game/view/scene/TAVBaseScene.h"

class PanelChat;
class TAVBattleMainView;
class TAVChatMsg;

/// A battle against others, turn by turn. It hands the view what the server sends, and the server what the
/// player has chosen; when all is over it leads back to the map.
class TAVBattleScene : public TAVBaseScene {
public:
    static TAVBattleScene* create();  ///< Autoreleased; it fights what the start push has left.
    TAVBattleScene() { m_syncEnabled = true; }
    void onEnter() override;
    void onExit() override;
    void backToPreviousScene() override {}  ///< The view hears the back key.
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
