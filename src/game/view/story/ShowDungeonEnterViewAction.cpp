#include "game/view/story/ShowDungeonEnterViewAction.h"

#include "game/data/TAVActionType.h"
#include "game/view/dungeon/DungeonEnterView.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/world/TAVWorldScene.h"

ShowDungeonEnterViewAction::ShowDungeonEnterViewAction(int32_t dungeonID)
    : TAVAction(TAVActionType::ShowDungeonEntry, dungeonID) {}

void ShowDungeonEnterViewAction::execute() {
    auto* scene = runningScene<TAVWorldScene>();
    DungeonEnterView* entrance = scene ? DungeonEnterView::create(intParams[0]) : nullptr;
    if (entrance) scene->addChild(entrance);
}
