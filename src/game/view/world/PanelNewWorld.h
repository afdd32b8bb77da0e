#pragma once

#include "platform/engine/tree/Layer.h"

/// The menus and signs around the map.
class PanelNewWorld : public engine::Layer {
public:
    static PanelNewWorld* createView();  ///< Null when its layout is missing.

    void setAutoMove();       ///< Walks to the target of the present mission.
    void updatePlayerInfo();  ///< Level, VIP and face.
    void setMenuStatus(bool isOpen);
    void refreshAllButtonStatus();  ///< Which of its buttons the player has unlocked.
    void refershChatTextView();     ///< The latest line of the chat.
    void startAutoFindPath();       ///< A sign that the player walks by himself.
    void endAutoFindPath();
    void updateNPCFinderButton();  ///< Where the player could go.
    void updateTeamInfo();
    void onSendGetOnlineReward();
    void refreshNotification();  ///< The signs that something is new.
};
