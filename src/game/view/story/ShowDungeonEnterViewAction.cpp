/*
 * Adds a DungeonEnterView to the running scene if that is the world scene. Otherwise it resets the
 * event system, so the story doesn't wait for a view that never opened. The dungeon number goes to
 * TAVAction, and execute doesn't use it.
 */
#include "game/view/story/ShowDungeonEnterViewAction.h"

#include "game/data/TAVActionType.h"
#include "game/view/dungeon/DungeonEnterView.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/event/TAVGameEventManager.h"

ShowDungeonEnterViewAction::ShowDungeonEnterViewAction(int32_t dungeonID)
    : TAVAction(TAVActionType::ShowDungeonEntry, dungeonID) {}

void ShowDungeonEnterViewAction::execute() {
    if (auto* scene = runningScene<TAVWorldScene>())
        scene->addChild(DungeonEnterView::create());
    else
        TAVGameEventManager::instance()->resetEventSystem();
}
