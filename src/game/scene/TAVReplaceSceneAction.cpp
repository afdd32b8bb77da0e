/*
 * Puts off a change of scene until the action is executed.
 */
#include "game/scene/TAVReplaceSceneAction.h"

#include "game/TAVActionType.h"
#include "platform/engine/tree/Director.h"

TAVReplaceSceneAction::TAVReplaceSceneAction(engine::Scene* scene)
    : TAVAction(TAVActionType::ReplaceScene), m_scene(scene) {}

void TAVReplaceSceneAction::execute() {
    if (m_scene) engine::Director::instance()->replaceScene(m_scene);
    // Cleared after use, so a second execute changes nothing.
    m_scene = nullptr;
}
