/*
 * Shows a map with camera controls, a settings menu and the camera's position, which visit()
 * renews in each frame. The settings pages don't know the scene: they reach it through the static
 * chooseMap() and getRenderer(), which work on the variables below. chooseMap() only leaves a
 * request, and visit() carries it out.
 */
#include "devtools/map/MapRenderTest.h"

#include "devtools/TestHelper.h"
#include "devtools/map/KeyLayer.h"
#include "devtools/map/MapTestConfigLayer.h"
#include "devtools/scene/TextMenu.h"
#include "engine/graphics/QVCamera.h"
#include "engine/resource/QVResourceManager.h"
#include "engine/util/QVDrawUtil.h"
#include "game/world/QVMapRenderNode.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Draw.h"
#include "platform/engine/text/Label.h"

namespace {

// The next visit shows the same map.
std::string currentMap = "map/2017.m";
// Set by chooseMap() and cleared by updateMapNode().
bool isReloadAsked = false;
// Weak, so that it doesn't keep the renderer of a removed map alive.
engine::Weak<QVGameMapRenderer> currentRenderer;

}  // namespace

MapRenderTest::MapRenderTest() {
    updateMapNode();

    engine::Label* position = createMenuLabel("Test");
    position->setPosition(100, 380);
    addChild(position);
    m_cameraPosition = position;
    addChild(createCameraControlLayer());

    engine::Menu* menu = TextMenu::create(this, {{"Config", [this](engine::Object*) { onConfigPressed(); }}});
    menu->setPosition(menu->position() + engine::Point(100, -200));
    addChild(menu);
    addChild(engine::autoreleased(new KeyLayer));

    QVCamera* camera = QVCamera::instance();
    camera->setX(106);
    camera->setY(407);
    camera->setZoom(1.3F);
}

void MapRenderTest::updateMapNode() {
    constexpr int kBehindAll = -1;
    // Cleared here and not in visit(), so that the load in the constructor also settles a request
    // left from before.
    isReloadAsked = false;
    if (m_map) m_map->removeFromParent();
    QVMapRenderNode* map = QVMapRenderNode::create();
    addChild(map, kBehindAll);
    map->loadMap(currentMap);
    m_map = map;
    currentRenderer = map->getRenderer();
    // The cleanup follows the swap, when the old map has left the scene.
    QVResourceManager::instance()->releaseUnusedResource();
}

void MapRenderTest::onConfigPressed() {
    // All settings pages carry the same tag, so this closes whichever one is open. Otherwise a
    // second press would stack pages.
    removeChildByTag(MapConfigLayer::TAG);
    addChild(engine::autoreleased(new MapTestConfigLayer));
}

void MapRenderTest::chooseMap(const std::string& path) {
    currentMap = path;
    isReloadAsked = true;
}

QVGameMapRenderer* MapRenderTest::getRenderer() {
    return currentRenderer;
}

void MapRenderTest::visit() {
    BaseTest::visit();
    // The reload waits until the children have been visited, so the list of children doesn't
    // change during the walk through it.
    if (isReloadAsked) updateMapNode();
    drawMarks();
    const QVCamera* camera = QVCamera::instance();
    if (m_cameraPosition)
        m_cameraPosition->setString(engine::formatted("X:%i, Y:%i", static_cast<int>(camera->getX()),
                                                      static_cast<int>(camera->getY())));
    QVResourceManager::instance()->releaseUnusedResource();
}

void MapRenderTest::drawMarks() const {
    constexpr float kHalfSize = 300;
    engine::Draw::setColor(engine::Color4(255, 0, 0));
    TestHelper::drawCameraBound();
    QVDrawUtil::drawCross(0, 0, kHalfSize);
}
