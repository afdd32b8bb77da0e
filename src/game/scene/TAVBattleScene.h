#pragma once

#include "game/scene/TAVBaseScene.h"

class TAVChatMsg;

/// A battle, turn by turn.
class TAVBattleScene : public TAVBaseScene {
public:
    static TAVBattleScene* create();  ///< Autoreleased; it fights what the start push has left.
    void backToPreviousScene() override {}
    void refershChatMsgDisplay();
    void addNewMsgToChatView(TAVChatMsg* message);
};
