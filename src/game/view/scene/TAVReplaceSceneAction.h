#pragma once

#include "game/data/TAVAction.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Scene.h"

/// Replaces the running scene when the action runs.
class TAVReplaceSceneAction : public TAVAction {
public:
    /// Fades to the new scene through black. The change is asked for at once, so actions that are posted from
    /// now on wait for the new scene.
    static void fadeTo(engine::Scene* scene, float seconds);

    explicit TAVReplaceSceneAction(engine::Scene* scene);
    void execute() override;  ///< Null changes nothing.

private:
    engine::Ref<engine::Scene> m_scene;
};
