/*
 * Joins a map reader, a map renderer and an optional renderer for names into one scene node.
 * loadMap() hands the map that was read to the renderer, and update() and draw() pass each frame
 * on to it.
 */
#include "game/world/QVMapRenderNode.h"

QVMapRenderNode* QVMapRenderNode::create() {
    return engine::autoreleased(new QVMapRenderNode);
}

QVMapRenderNode::~QVMapRenderNode() {
    // The layer of the names is a child of this node, so it is removed while the node still
    // exists.
    disableMapInfo();
}

void QVMapRenderNode::loadMap(const std::string& path, QVPlayerLayer* playerLayer) {
    // The reader must know the layer before it reads, since the people from the file go into it.
    m_reader.setUserPlayerLayer(playerLayer);
    m_reader.read(path);
    m_renderer->setGameMap(m_reader.getGameMap());
}

void QVMapRenderNode::loadMap(const std::string& path) {
    loadMap(path, engine::adopt(new QVPlayerLayer));
}

void QVMapRenderNode::addSprite(QVGameMapObject* sprite) {
    QVPlayerLayer* layer = getGameMap() ? getGameMap()->getPlayerLayer() : nullptr;
    // The render list is only renewed when the layer reports that it took the sprite.
    if (layer && layer->addObject(sprite)) m_renderer->updatePlayerLayerRenderList();
}

void QVMapRenderNode::removeSprite(QVGameMapObject* sprite) {
    QVPlayerLayer* layer = getGameMap() ? getGameMap()->getPlayerLayer() : nullptr;
    if (layer && layer->removeObject(sprite)) m_renderer->updatePlayerLayerRenderList();
}

void QVMapRenderNode::enableMapInfo() {
    if (!m_infoRenderer) m_infoRenderer = std::make_unique<QVGameMapInfoRenderer>(this);
}

void QVMapRenderNode::update(float seconds) {
    m_renderer->update(seconds);
}

void QVMapRenderNode::draw() {
    m_renderer->render();
    if (m_infoRenderer) m_infoRenderer->render(m_renderer->getPlayerList());
}
