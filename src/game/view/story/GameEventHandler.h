#pragma once

#include <cstdint>

#include "game/world/event/StoryTeller.h"
#include "platform/engine/base/NodeCall.h"
#include "platform/engine/base/Object.h"

class QVBattleEvent;
class QVDialogEvent;
class QVJumpMapEvent;
class QVMultiChoiceEvent;

/// Turns each event of a story into what the player sees of it, and hears the answers of the views.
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

    // What the views call
    using Answer = void (GameEventHandler::*)(engine::Node* view, void* data);
    engine::NodeCall call(Answer answer);
    void onDialogSelected(engine::Node* dialog, void* data);
    void onMCSelected(engine::Node* dialog, void* option);  ///< With the number of the answer, an int.
    void onMissionOk(engine::Node* popup, void* choice);    ///< With a TAVMissionInfoPopupView::Choice.
    void onViewClosed(engine::Node* view, void* data);
};
