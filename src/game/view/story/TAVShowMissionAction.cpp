/*
 * Keeps the two numbers and the callback by value, and looks the mission up only when the action
 * is executed.
 */
#include "game/view/story/TAVShowMissionAction.h"

#include "game/data/TAVActionType.h"
#include "game/view/story/TAVGameEventHelper.h"

TAVShowMissionAction::TAVShowMissionAction(int32_t missionID, int32_t npcID, const engine::NodeCall& onOk)
    : StoryViewAction(TAVActionType::ShowMission, [=](engine::Node* parent) {
          return TAVGameEventHelper::showMissionDialog(parent, missionID, npcID, onOk);
      }) {}
