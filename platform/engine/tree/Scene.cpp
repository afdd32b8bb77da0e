/*
 * Creates scenes that read the window's size from the director once, while they are being
 * constructed.
 */
#include "platform/engine/tree/Scene.h"

#include "platform/engine/tree/Director.h"

namespace engine {

Scene* Scene::create() {
    return createWithInit<Scene>();
}

Scene::Scene() {
    setAnchor({0.5f, 0.5f});
    setAnchorIgnored(true);
    Node::setContentSize(Director::instance()->windowSize());
}

void Scene::update(float) {}

}  // namespace engine
