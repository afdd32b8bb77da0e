#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Scene.h"

namespace engine {

/// A scene that leads from the running scene to another and is handed to Director::replaceScene like any
/// scene.
///
/// While it runs it is the running scene: the old one has had its `onExit` and is only drawn, the new one has
/// had its only `onEnter` and lives. No touch or key is delivered. What is added to the transition goes to
/// the new scene. When it ends, the new scene becomes the running one and the old one is cleaned and freed.
/// Replaced before its end it frees both; never used, it frees what it holds.
class Transition : public Scene {
public:
    using Scene::addChild;
    void addChild(Node* child, int z, int tag) override;
    void onEnter() override;
    void onExit() override;
    void visit() override;

protected:
    /// What every `create` does; null without a scene.
    template <class T>
    static T* make(float seconds, Scene* scene);

    /// Draws the moment `progress` (0 to 1) of the way from `from` (null when there was no scene) to `to`.
    virtual void drawMoment(float progress, Scene* from, Scene* to) = 0;

private:
    friend class Director;

    bool begin(Scene* from);      ///< False for one that was covered on its way and goes on now.
    bool advance(float seconds);  ///< True when the way is done.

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
