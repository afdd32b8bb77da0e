#pragma once

#include <cstdint>

#include "game/world/event/StoryTeller.h"
#include "platform/engine/base/NodeCall.h"
#include "platform/engine/base/Object.h"

class QVBattleEvent;
class QVDialogEvent;
class QVJumpMapEvent;
class QVMultiChoiceEvent;

/// Shows each event of a story to the player, and handles his answers.
class GameEventHandler : public engine::Object, public StoryTeller {
public:
    static GameEventHandler* instance();

    void eventStarted(QVGameEvent* event, CNPC& npc) override;

private:
    void handleDialogEvent(const QVDialogEvent& dialog, CNPC& npc);
    void handleMultiChoiceEvent(QVMultiChoiceEvent& choice, CNPC& npc);
    void handleBattleEvent(QVBattleEvent& battle, const CNPC& npc);
    static void handleJumpMapEvent(const QVJumpMapEvent& way);
    static void handleDungeonEvent(int32_t dungeonID);
    static void handleShopEvent(int32_t shopID);
    void handleMissionEvent(int32_t missionID, const CNPC& npc);

    // The views call these functions
    using Answer = void (GameEventHandler::*)(engine::Node* view, void* data);
    engine::NodeCall call(Answer answer);
    void onDialogSelected(engine::Node* dialog, void* data);
    /// `option` points to the number of the answer, an int.
    void onMCSelected(engine::Node* dialog, void* option);
    void onMissionOk(engine::Node* popup, void* choice);  ///< With a TAVMissionInfoPopupView::Choice.
    void onViewClosed(engine::Node* view, void* data);
};
