#pragma once

#include "game/data/TAVAction.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Scene.h"

/// Lets another scene run, from wherever that is decided.
class TAVReplaceSceneAction : public TAVAction {
public:
    /// Through black. It is asked for at once, so all that comes in from now on waits for the new scene.
    static void fadeTo(engine::Scene* scene, float seconds);

    explicit TAVReplaceSceneAction(engine::Scene* scene);
    void execute() override;  ///< Null changes nothing.

private:
    engine::Ref<engine::Scene> m_scene;
};
