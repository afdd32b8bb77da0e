/*
 * Adds the dungeon entrance to the running world scene when the action is executed. Without such a
 * scene, or if the view can't be created, nothing happens.
 */
#include "game/event/ShowDungeonEnterViewAction.h"

#include "game/TAVActionType.h"
#include "game/scene/RunningScene.h"
#include "game/scene/TAVWorldScene.h"
#include "game/view/dungeon/DungeonEnterView.h"

ShowDungeonEnterViewAction::ShowDungeonEnterViewAction() : TAVAction(TAVActionType::ShowDungeonEntry) {}

void ShowDungeonEnterViewAction::execute() {
    auto* scene = runningScene<TAVWorldScene>();
    DungeonEnterView* entrance = scene ? DungeonEnterView::create() : nullptr;
    if (entrance) scene->addChild(entrance);
}
