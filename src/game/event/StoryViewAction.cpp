/*
 * Shows a story's window over the world view, if the story still runs by the time the action is
 * executed.
 */
#include "game/event/StoryViewAction.h"

#include "game/scene/RunningScene.h"
#include "game/scene/TAVWorldScene.h"
#include "game/view/world/TAVWorldView.h"
#include "game/world/event/TAVGameEventManager.h"

void StoryViewAction::execute() {
    TAVGameEventManager* events = TAVGameEventManager::instance();
    if (!events->isEventStarted()) return;  // it has ended since
    const auto* scene = runningScene<TAVWorldScene>();
    TAVWorldView* view = scene ? scene->getWorldView() : nullptr;
    // Without a window nobody could answer, and the story would stay open, so it is reset.
    if (!view || !m_show(view)) events->resetEventSystem();
}
