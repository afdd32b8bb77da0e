/*
 * Declares an action that holds a mission by its number, not by pointer, until it is executed.
 */
#pragma once

#include <cstdint>

#include "game/view/story/StoryViewAction.h"
#include "platform/engine/base/NodeCall.h"

/// Tells of a mission: TAVGameEventHelper::showMissionDialog.
class TAVShowMissionAction : public StoryViewAction {
public:
    TAVShowMissionAction(int32_t missionID, int32_t npcID, const engine::NodeCall& onOk);
};
