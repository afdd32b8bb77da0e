#include "platform/host/sample/SampleScene.h"

#include "platform/engine/tree/ColorLayer.h"
#include "platform/engine/tree/Scene.h"

using namespace engine;

Scene* createSampleScene() {
    Scene* scene = Scene::create();
    scene->addChild(ColorLayer::create({244, 228, 193}));
    return scene;
}
