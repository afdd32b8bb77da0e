#include "game/view/story/StoryViewAction.h"

#include "game/view/scene/RunningScene.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/view/world/TAVWorldView.h"
#include "game/world/event/TAVGameEventManager.h"

void StoryViewAction::execute() {
    TAVGameEventManager* events = TAVGameEventManager::instance();
    if (!events->isEventStarted()) return;  // it has ended since
    const auto* scene = runningScene<TAVWorldScene>();
    TAVWorldView* view = scene ? scene->getWorldView() : nullptr;
    if (!view || !m_show(view)) events->resetEventSystem();
}
