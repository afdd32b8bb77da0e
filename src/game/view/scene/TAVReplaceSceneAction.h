#pragma once

#include "game/data/TAVAction.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Scene.h"

/// Lets another scene run, from wherever that is decided.
class TAVReplaceSceneAction : public TAVAction {
public:
    explicit TAVReplaceSceneAction(engine::Scene* scene);
    static void fadeTo(engine::Scene* scene, float seconds);  ///< Through black, when actions run next.
    void execute() override;                                  ///< Null changes nothing.

private:
    engine::Ref<engine::Scene> m_scene;
};
