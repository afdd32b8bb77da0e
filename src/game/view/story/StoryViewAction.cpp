/*
 * Finds the world view and lets m_show open something on it; if either step fails, the event
 * system is reset.
 */
#include "game/view/story/StoryViewAction.h"

#include "game/view/scene/RunningScene.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/view/world/TAVWorldView.h"
#include "game/world/event/TAVGameEventManager.h"

void StoryViewAction::execute() {
    const auto* scene = runningScene<TAVWorldScene>();
    TAVWorldView* view = scene ? scene->getWorldView() : nullptr;
    // m_show is never called with a null parent.
    if (!view || !m_show(view)) TAVGameEventManager::instance()->resetEventSystem();
}
