#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Scene.h"

namespace engine {

/// A scene that leads from the running scene to another one. Hand it to Director::replaceScene like any
/// scene.
///
/// During the transition, the transition is the running scene. The old scene has had its `onExit` and is only
/// drawn. The new scene has had its only `onEnter` and lives. No touch or key is delivered. Children that are
/// added to the transition go to the new scene. When the transition ends, the new scene becomes the running
/// one, and the old one is cleaned up and released. A transition that is replaced before its end releases
/// both scenes.
class Transition : public Scene {
public:
    using Scene::addChild;
    void addChild(Node* child, int z, int tag) override;
    void onEnter() override;
    void onExit() override;
    void visit() override;

protected:
    /// The common part of every `create`; null without a scene.
    template <class T>
    static T* make(float seconds, Scene* scene);

    /// Draws one moment of the change from one scene to the other. `progress` goes from 0 to 1. `from` is
    /// null when there was no scene.
    virtual void drawMoment(float progress, Scene* from, Scene* to) = 0;

private:
    friend class Director;

    bool begin(Scene* from);      ///< False when it was covered halfway and now goes on.
    bool advance(float seconds);  ///< True when the transition is over.

    Ref<Scene> m_old;
    Ref<Scene> m_new;
    float m_duration = 0;
    float m_elapsed = 0;
    bool m_hasBegun = false;
    bool m_hasAdvanced = false;
};

template <class T>
T* Transition::make(float seconds, Scene* scene) {
    if (!scene) return nullptr;
    T* transition = new T;
    transition->m_duration = seconds;
    transition->m_new = scene;
    return autoreleased(transition);
}

}  // namespace engine
