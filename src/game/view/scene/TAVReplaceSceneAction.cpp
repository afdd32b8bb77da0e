#include "game/view/scene/TAVReplaceSceneAction.h"

#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/FadeTransition.h"

TAVReplaceSceneAction::TAVReplaceSceneAction(engine::Scene* scene)
    : TAVAction(TAVActionType::ReplaceScene), m_scene(scene) {}

void TAVReplaceSceneAction::fadeTo(engine::Scene* scene, float seconds) {
    engine::Scene* fade = engine::FadeTransition::create(seconds, scene, {0, 0, 0});
    TAVActionManager::instance()->addAction(new TAVReplaceSceneAction(fade));
}

void TAVReplaceSceneAction::execute() {
    if (m_scene) engine::Director::instance()->replaceScene(m_scene);
    m_scene = nullptr;
}
