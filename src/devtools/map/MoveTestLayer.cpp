/*
 * Lets a player walk on a map of its own, outside CWorld. The constructor loads the map, looks for
 * a free cell and gives the player to the map's renderer, and the destructor takes him out again.
 * onEnter() and onExit() switch the shared path finder and camera over and back. A touch goes from
 * the screen to world pixels, then to a cell, and so to the player's mover.
 */
#include "devtools/map/MoveTestLayer.h"

#include "devtools/scene/SampleLook.h"
#include "engine/graphics/QVCamera.h"
#include "engine/map/QVPathFinder.h"
#include "game/world/CModelMover.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/QVMapRenderNode.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "platform/engine/input/Touch.h"

namespace {

// Passes null on, so callers needn't check whether a map is loaded.
QVBlockLayer* blocksOf(const QVGameMap* map) {
    return map ? map->getBlockLayer() : nullptr;
}

/// The first free cell, in the order of cells, from the middle of the map.
std::pair<int, int> findStart(const QVBlockLayer* blocks) {
    if (!blocks) return {};
    const int width = blocks->getGridWidth(), height = blocks->getGridHeight();
    // Cells before the middle are not tried.
    for (int cell = blocks->getIndexByXY(width / 2, height / 2); cell < width * height; cell++) {
        const auto [gx, gy] = blocks->getXYByIndex(cell);
        if (!blocks->isBlock(gx, gy)) return {gx, gy};
    }
    // Gives (0, 0) when no free cell is found, the same as without blocks.
    return {};
}

}  // namespace

MoveTestLayer::MoveTestLayer()
    : m_map(QVMapRenderNode::create()), m_player(engine::adopt(new CPlayer(engine::adopt(new TAVPlayer)))) {
    constexpr bool kIsOwnPlayer = true;
    setTouchEnabled(true);
    scheduleUpdate();
    m_map->loadMap("map/map/1006.m");
    addChild(m_map);

    m_player->refreshSpriteByIcon(SampleLook::create());
    const auto [gx, gy] = findStart(blocksOf(m_map->getGameMap()));
    m_player->setPositionByGrid(gx, gy);
    m_map->getRenderer()->addPlayerRenderable(m_player, kIsOwnPlayer);
}

MoveTestLayer::~MoveTestLayer() {
    // Both members are still alive here, as they are destroyed only after this body.
    m_map->getRenderer()->removePlayerRenderable(m_player);
}

void MoveTestLayer::onEnter() {
    Layer::onEnter();
    const QVGameMap* map = m_map->getGameMap();
    // Set before the check for a map, so that without one the path finder gets null and not the
    // blocks of another map.
    QVPathFinder::instance()->setBlockLayer(blocksOf(map));
    if (!map) return;
    QVCamera* camera = QVCamera::instance();
    camera->stayInMap(map->pixelWidth, map->pixelHeight);
    camera->setX(m_player->getWorldX());
    camera->setY(m_player->getWorldY());
    camera->setTarget(m_player->getModelSprite());
}

void MoveTestLayer::onExit() {
    Layer::onExit();
    QVPathFinder::instance()->setBlockLayer(blocksOf(CWorld::instance()->getGameMap()));
    QVCamera* camera = QVCamera::instance();
    // The camera is shared, so the target is cleared only if it is still this player. One set by
    // somebody else stays.
    if (camera->getTarget() == m_player->getModelSprite()) camera->setTarget(nullptr);
}

void MoveTestLayer::update(float seconds) {
    m_map->update(seconds);
    QVCamera::instance()->update(seconds);
}

void MoveTestLayer::onTouchEnded(engine::Touch* touch) {
    engine::Point place = touch->viewLocation();
    // Overwrites place with world pixels, which the conversion to cells needs.
    QVCamera::instance()->screenToWorld(place.x, place.y);
    m_player->getMover()->initMove(CModel::pixelXToGridX(place.x), CModel::pixelYToGridY(place.y));
}
