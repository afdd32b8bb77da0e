/*
 * Connects a layout file with the view class that shows it. While the layout is read, named nodes
 * are collected in m_members and the names of button actions are looked up in m_handlers, so
 * handlers must be registered in the view's constructor.
 */
#include "platform/host/sample/SampleView.h"

#include "platform/engine/base/Files.h"
#include "platform/engine/layout/LayoutReader.h"
#include "platform/engine/layout/LoaderRegistry.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/FadeTransition.h"
#include "platform/engine/tree/Scene.h"
#include "platform/host/sample/FallingLeaves.h"

using namespace engine;

Node* SampleView::read(const std::string& layout, NodeLoader* loader) {
    LoaderRegistry* registry = LoaderRegistry::create();
    // The layout's name serves twice: as the file to read and as the name under which the loader
    // of its view is registered.
    registry->add(layout, loader);
    LayoutReader* reader = LayoutReader::create(registry);
    reader->setRootFolder(pathOf(""));
    return reader->read(pathOf(layout));
}

std::string SampleView::pathOf(const std::string& picture) {
    return Files::programFolder() + "sample/" + picture;
}

bool SampleView::assignMember(Object*, const char* name, Node* node) {
    // A name that occurs twice keeps the later node.
    m_members[name] = node;
    return true;
}

ControlHandler SampleView::resolveControl(Object*, const char* name) {
    const auto found = m_handlers.find(name);
    if (found == m_handlers.end()) return {};
    // The handler is copied, so later changes to the map don't reach buttons already connected.
    return [press = found->second](Object*, ControlEvent) { press(); };
}

Scene* SampleView::sceneOf(SampleView* view) {
    Scene* scene = Scene::create();
    if (!view) return scene;
    scene->addChild(view);
    view->addChild(FallingLeaves::create(pathOf("leaf.png")), -1);  // before the landscape, behind the rest
    return scene;
}

void SampleView::fadeTo(SampleView* view) {
    Director::instance()->replaceScene(FadeTransition::create(0.6f, sceneOf(view), {59, 33, 16}));
}
