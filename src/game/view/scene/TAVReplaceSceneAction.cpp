/*
 * Wraps a scene change as an action that works once. fadeTo skips the queue: it builds the action
 * on the spot and executes it immediately with a fade around the scene.
 */
#include "game/view/scene/TAVReplaceSceneAction.h"

#include "game/data/TAVActionType.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/FadeTransition.h"

void TAVReplaceSceneAction::fadeTo(engine::Scene* scene, float seconds) {
    TAVReplaceSceneAction(engine::FadeTransition::create(seconds, scene)).execute();
}

TAVReplaceSceneAction::TAVReplaceSceneAction(engine::Scene* scene)
    : TAVAction(TAVActionType::ReplaceScene), m_scene(scene) {}

void TAVReplaceSceneAction::execute() {
    if (m_scene) engine::Director::instance()->replaceScene(m_scene);
    // Drops the action's hold on the scene; a second execute then finds null and does nothing.
    m_scene = nullptr;
}
