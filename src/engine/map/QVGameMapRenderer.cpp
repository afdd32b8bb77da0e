/*
 * Draws a map from back to front: tiles, the drawables behind the players, the ground node, the
 * players sorted by depth, then the drawables before them. setGameMap() sorts the map's pixel
 * layers into lists, and render() walks these, skipping what the camera doesn't see. In the two
 * modes with buffers the ground goes into a render target first, and the recorded camera centre
 * and zoom decide whether that picture still holds, must scroll or must be drawn anew. Quads
 * gather in a shared batch, which has to be flushed before the target or the scissor changes.
 */
#include "engine/map/QVGameMapRenderer.h"

#include <algorithm>
#include <cmath>

#include "engine/graphics/QVBatchRenderer.h"
#include "engine/graphics/QVCamera.h"
#include "engine/map/QVGameMap.h"
#include "engine/map/QVMapRenderable.h"
#include "engine/util/QVConfigManager.h"
#include "engine/util/QVDrawUtil.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Draw.h"
#include "platform/engine/tree/Window.h"

using engine::Color4F;
using engine::Draw;
using engine::Point;
using engine::Rect;

namespace {

QVBatchRenderer* batch() {
    return QVBatchRenderer::instance();
}

QVCamera* camera() {
    return QVCamera::instance();
}

/// Cells from `first` up to, not including, `end`.
struct Cells {
    int first;
    int end;
};

/// The cells along one axis of the grid that touch a part of the world.
Cells cellsWithin(float from, float to, int cellSize, int count) {
    if (cellSize <= 0) return {0, 0};
    const auto size = static_cast<float>(cellSize);
    // A cell that merely touches the part with its edge counts too. In a grid of 10 cells of 32, a
    // part from 64 to 128 gives first 1 and last 4, so {1, 5}.
    const auto first = static_cast<int>(std::ceil(from / size)) - 1;
    const auto last = static_cast<int>(std::floor(to / size));
    // A part wholly outside the grid gets two equal ends, so the loops over it don't run.
    return {std::clamp(first, 0, count), std::clamp(last + 1, 0, count)};
}

/// Turns the place of a cell's corner in the world into its place on the screen.
Point cellCorner(const QVGameMap& map, int column, int row) {
    auto x = static_cast<float>(column * map.tileWidth);
    auto y = static_cast<float>(row * map.tileHeight);
    camera()->worldToGL(x, y);
    return {x, y};
}

}  // namespace

QVGameMapRenderer::QVGameMapRenderer() : m_groundNode(engine::Node::create()) {}

// The map must not be null, because its layers are read right away.
void QVGameMapRenderer::setGameMap(QVGameMap* map) {
    m_map = map;
    m_recordedZoom = 0;  // the kept background shows the old map
    setSceneFromMapLayer();
}

// The player layer is the divide: pixel layers before it go to the background, later ones to the
// foreground. Layers that are no QVPixelLayer, such as the block layer, are passed over.
void QVGameMapRenderer::setSceneFromMapLayer() {
    for (List* old : {&m_background, &m_players, &m_foreground, &m_drawList}) old->clear();
    List* list = &m_background;
    for (const engine::Ref<QVLayer>& layer : m_map->getLayerList()) {
        auto* pixelLayer = dynamic_cast<QVPixelLayer*>(layer.get());
        if (!pixelLayer) continue;
        if (layer->getType() == QVLayer::Player) {
            m_players = pixelLayer->getRenderableList();
            list = &m_foreground;
        } else {
            *list = pixelLayer->getRenderableList();
        }
    }
}

void QVGameMapRenderer::updatePlayerLayerRenderList() {
    QVPlayerLayer* layer = m_map ? m_map->getPlayerLayer() : nullptr;
    if (layer) m_players = layer->getRenderableList();
}

void QVGameMapRenderer::addPlayerRenderable(QVMapRenderable* drawable, bool isOwnPlayer) {
    if (!drawable || std::ranges::find(m_players, drawable) != m_players.end()) return;
    m_players.push_back(drawable);
    if (isOwnPlayer) m_ownPlayer = drawable;
}

// Call this before the drawable is destroyed: the lists hold plain pointers, and
// renderReferencePoint() reads the draw list after the frame that filled it.
void QVGameMapRenderer::removePlayerRenderable(QVMapRenderable* drawable) {
    std::erase(m_players, drawable);
    std::erase(m_drawList, drawable);
    if (m_ownPlayer == drawable) m_ownPlayer = nullptr;
}

void QVGameMapRenderer::update(float) {
    const List players = m_players;  // a copy: players may come and go during their updates
    for (QVMapRenderable* player : players) {
        // The pointer is compared before it is used, so a player removed by an earlier update in
        // this loop isn't touched. One who was added waits for the next round.
        if (std::ranges::find(m_players, player) != m_players.end()) player->update();
    }
}

void QVGameMapRenderer::render() {
    batch()->setNormalBlend();
    if (drawsBackground) {
        switch (m_mode) {
            case CameraDepth:
                renderGround(camera()->getVisibleRect());
                break;
            case SingleBuffer:
                renderBackgroundBySingleBuffer();
                break;
            case Carmarck:
                renderBackgroundByCarmarck();
                break;
        }
    }
    if (drawsPlayers) renderPlayerScene();
    if (drawsForeground) renderForegroundScene();
    // Quads that still wait must go out now, or they would cover the blocked cells.
    batch()->drawQuads();
    if (drawsBlockLayer) renderBlockLayer();
}

// What lies where

void QVGameMapRenderer::renderGround(const Rect& part) {
    renderTileLayer(part);
    renderSceneWithList(m_background, part);
}

void QVGameMapRenderer::renderTileLayer(const Rect& part) {
    const QVByteArray2D* tiles = m_map ? m_map->getTileData() : nullptr;
    if (!tiles || m_map->isTileHashEmpty()) return;
    const Cells rows = cellsWithin(part.minY(), part.maxY(), m_map->tileHeight, tiles->getHeight());
    const Cells columns = cellsWithin(part.minX(), part.maxX(), m_map->tileWidth, tiles->getWidth());
    for (int row = rows.first; row < rows.end; ++row) {
        for (int column = columns.first; column < columns.end; ++column) {
            const QVTileSetObject* tile = m_map->getTileSetObject(tiles->getData(column, row));
            if (!tile) continue;
            renderTile(*tile, static_cast<float>(column * m_map->tileWidth),
                       static_cast<float>(row * m_map->tileHeight));
        }
    }
}

void QVGameMapRenderer::renderTile(const QVTileSetObject& tile, float x, float y) {
    if (!tile.image) return;
    const int width = m_map->tileWidth, height = m_map->tileHeight;
    // With tiles 32 wide, tile.x = 96 means column 3 of the picture. The divisors are above zero
    // here, because cellsWithin() gives no cells otherwise.
    const PictureSheets::Place piece = tile.image->getTile(tile.x / width, tile.y / height, width, height);
    const float scale = QVConfigManager::instance()->getInverseContentScale();
    batch()->renderTransformImage(piece.texture(), x, y, scale, scale, tile.code, piece.x, piece.y, width,
                                  height, 1);
}

void QVGameMapRenderer::renderSceneWithList(const List& list, const Rect& part) {
    for (QVMapRenderable* drawable : list) {
        if (drawable->shouldDraw() && part.intersects(drawable->getBoundingBox())) {
            drawable->render();
            drawable->didDraw();
        } else {
            drawable->didNotDraw();
        }
    }
    // This sends out the tiles from renderTileLayer() too. After renderGround() nothing is left
    // waiting, so its callers can close the target or lift the scissor at once.
    batch()->drawQuads();
}

void QVGameMapRenderer::renderForegroundScene() {
    batch()->setNormalBlend();
    renderSceneWithList(m_foreground, camera()->getVisibleRect());
}

// World y grows downwards, so a smaller y is further back, and x settles a tie. Equal places give
// false both ways, as a sort requires.
bool QVGameMapRenderer::TBackToFrontSortCriterion(QVMapRenderable* a, QVMapRenderable* b) {
    const Point placeA = a->getReferencePoint();
    const Point placeB = b->getReferencePoint();
    return placeA.y != placeB.y ? placeA.y < placeB.y : placeA.x < placeB.x;
}

void QVGameMapRenderer::renderPlayerScene() {
    m_groundNode->visit();
    m_drawList.clear();
    for (QVMapRenderable* player : m_players) {
        if (player->shouldDraw() && camera()->isInVisibleRect(player->getBoundingBox())) {
            m_drawList.push_back(player);
            player->didDraw();
        } else {
            player->didNotDraw();
        }
    }
    // At the same place, the one that was added first stands in front: the player, not the pet that arrives
    // with him.
    std::ranges::reverse(m_drawList);
    // If a player and then a pet were added at one place, the list is now pet, player. A stable
    // sort keeps it so, and the player is painted last.
    std::ranges::stable_sort(m_drawList, TBackToFrontSortCriterion);
    for (QVMapRenderable* player : m_drawList) player->render();
    batch()->drawQuads();
}

// Backgrounds that are kept

void QVGameMapRenderer::setRenderMode(RenderMode mode) {
    m_mode = mode;
    m_targetA = nullptr;
    m_targetB = nullptr;
    if (mode != CameraDepth) createRenderTexture(mode == Carmarck ? 2 : 1);
}

void QVGameMapRenderer::createRenderTexture(int count) {
    const engine::Size frame = engine::Window::instance()->frameSize();
    const engine::Size visible = camera()->getVisibleRect().size;
    const float scale = QVConfigManager::instance()->getInverseContentScale();
    const int width = static_cast<int>(std::max(frame.width, visible.width) * scale);
    const int height = static_cast<int>(std::max(frame.height, visible.height) * scale);
    m_recordedZoom = 0;  // so the next frame fills them
    m_targetA = engine::RenderTarget::create(width, height);
    if (count > 1) m_targetB = engine::RenderTarget::create(width, height);
}

bool QVGameMapRenderer::needUpdateRenderTexture() const {
    return m_recordedCentre != Point{camera()->getX(), camera()->getY()} ||
           m_recordedZoom != camera()->getZoom();
}

void QVGameMapRenderer::recordCameraData() {
    m_recordedCentre = {camera()->getX(), camera()->getY()};
    m_recordedZoom = camera()->getZoom();
}

void QVGameMapRenderer::renderBackgroundBySingleBuffer() {
    if (!m_targetA) {
        engine::log("renderBackgroundBySingleBuffer: renderTexture is NULL");
        return;
    }
    // Background drawables are painted only when the target is filled, so they stand still on the
    // screen while the camera does.
    if (needUpdateRenderTexture()) fillRenderTexture();
    showRenderTexture();
}

void QVGameMapRenderer::fillRenderTexture() {
    m_targetA->begin(0, 0, 0, 1);
    renderGround(camera()->getVisibleRect());
    m_targetA->end();
    recordCameraData();
}

void QVGameMapRenderer::showRenderTexture() {
    engine::Texture* picture = m_targetA->texture();
    // The kept picture already contains the zoom, so 1 / zoom takes it out of the size. A picture
    // 960 wide at zoom 2 is scaled by 0.5 and gets x = 240, half of its new width.
    const float scale = 1 / camera()->getZoom();
    const float x = QVQuad::round(picture->size().width * 0.5f * scale);
    const float y = QVQuad::round(picture->size().height * 0.5f * scale);
    batch()->renderImage(picture, x, -y, scale, -scale, 0, 1, QVSpace::Node);  // its first row is the lowest
    batch()->drawQuads();
}

void QVGameMapRenderer::renderBackgroundByCarmarck() {
    if (!m_targetA || !m_targetB) return;
    // The picture scrolls by whole pixels: between them it would blur a little more with every step.
    const Point centre{camera()->getX(), camera()->getY()};
    const float zoom = camera()->getZoom();
    // At zoom 2, a centre of 10.3 becomes round(20.6) / 2 = 10.5. The true centre is put back at
    // the end, because the players are drawn from there.
    camera()->setX(std::round(centre.x * zoom) / zoom);
    camera()->setY(std::round(centre.y * zoom) / zoom);
    // A new zoom rules out scrolling, since the old picture has the wrong scale. A new map or new
    // targets lead here too, as they set the recorded zoom to 0.
    if (m_recordedZoom != zoom) {
        fillRenderTexture();
    } else if (needUpdateRenderTexture()) {
        scrollRenderTexture();
    }
    showRenderTexture();
    camera()->setX(centre.x);
    camera()->setY(centre.y);
}

// Copies the old picture into the second target, shifted against the camera's move, and draws just
// the uncovered strips. It takes two targets, because a picture can't be copied reliably into
// itself.
void QVGameMapRenderer::scrollRenderTexture() {
    const float zoom = camera()->getZoom();
    const Rect visible = camera()->getVisibleRect();
    const float right = camera()->getX() - m_recordedCentre.x;  // how far the camera has gone
    const float down = camera()->getY() - m_recordedCentre.y;
    const engine::Size& size = m_targetA->contentSize();
    // When the camera goes 4 to the right at zoom 2, the picture goes 8 pixels to the left. The
    // sign for y differs, because y goes down in the world and up in the target.
    m_targetA->setPosition(size.width / 2 - std::round(right * zoom),
                           size.height / 2 + std::round(down * zoom));

    m_targetB->begin(0, 0, 0, 1);
    m_targetA->visit();
    // After a jump beyond the visible size, the strip is the whole view. Without a move along an
    // axis, its strip is empty and renderNewGround() skips it.
    const float width = std::min(std::abs(right), visible.size.width);
    const float height = std::min(std::abs(down), visible.size.height);
    renderNewGround(
        {right > 0 ? visible.maxX() - width : visible.minX(), visible.minY(), width, visible.size.height});
    renderNewGround(
        {visible.minX(), down > 0 ? visible.maxY() - height : visible.minY(), visible.size.width, height});
    m_targetB->end();
    // m_targetA must be the newest picture, both for showRenderTexture() and for the next scroll.
    std::swap(m_targetA, m_targetB);
    recordCameraData();
}

void QVGameMapRenderer::renderNewGround(const Rect& part) {
    if (part.size.width <= 0 || part.size.height <= 0) return;
    const float zoom = camera()->getZoom();
    // The largest world y is the lower edge on the screen, and the scissor is measured from its
    // lower left corner.
    float left = part.minX(), bottom = part.maxY();
    camera()->worldToGL(left, bottom);
    engine::Window* window = engine::Window::instance();
    // Tiles that touch the strip can reach out of it, and the scissor cuts them off there. A strip
    // of 4 by 300 at zoom 2 becomes 8 by 600.
    window->setScissor(left, bottom, part.size.width * zoom, part.size.height * zoom);
    window->setScissorOn(true);
    renderGround(part);
    window->setScissorOn(false);
}

// For developers

void QVGameMapRenderer::renderBlockLayer() {
    const QVBlockLayer* blocks = m_map ? m_map->getBlockLayer() : nullptr;
    if (!blocks) return;
    const Color4F colors[] = {{0.1f, 0.2f, 1, 0.8f}, {0.1f, 0.8f, 0.8f, 0.8f}};
    const Rect& visible = camera()->getVisibleRect();
    const Cells rows =
        cellsWithin(visible.minY(), visible.maxY(), m_map->tileHeight, blocks->getGridHeight());
    const Cells columns =
        cellsWithin(visible.minX(), visible.maxX(), m_map->tileWidth, blocks->getGridWidth());
    for (int row = rows.first; row < rows.end; ++row) {
        for (int column = columns.first; column < columns.end; ++column) {
            if (!blocks->isBlock(column, row)) continue;
            // The next row gives the lower edge: with tiles of 32, cell (2, 3) goes from world
            // (64, 128) to (96, 96). Row plus column alternates the colours like a chessboard.
            Draw::solidRect(cellCorner(*m_map, column, row + 1), cellCorner(*m_map, column + 1, row),
                            colors[(row + column) % 2]);
        }
    }
}

void QVGameMapRenderer::renderSceneBound() {
    const auto outline = [](const List& list, const engine::Color4& color) {
        Draw::setColor(color);
        for (QVMapRenderable* drawable : list) {
            if (!drawable->isDrawn()) continue;
            const Rect box = drawable->getBoundingBox();
            QVDrawUtil::drawRect(box.origin.x, box.origin.y, box.size.width, box.size.height);
        }
    };
    outline(m_background, {255, 0, 0});
    outline(m_players, {0, 255, 0});
    outline(m_foreground, {0, 0, 255});
}

void QVGameMapRenderer::renderReferencePoint() {
    // These are the players from the last renderPlayerScene(). The large yellow cross marks the
    // point they are sorted by, the small red one their place in the world.
    for (QVMapRenderable* drawable : m_drawList) {
        const Point place = drawable->getReferencePoint();
        Draw::setColor(engine::Color4(255, 255, 0));
        QVDrawUtil::drawCross(place.x, place.y, 20);
        Draw::setColor(engine::Color4(255, 0, 0));
        QVDrawUtil::drawCross(drawable->getWorldX(), drawable->getWorldY(), 10);
    }
}

void QVGameMapRenderer::renderGrid() {
    if (!m_map) return;
    Draw::setColor(engine::Color4(0, 255, 0));
    // There is one line more than there are columns, for the far edge: 3 columns need 4 lines.
    for (int column = 0; column <= m_map->gridColumns; ++column) {
        Draw::line(cellCorner(*m_map, column, 0), cellCorner(*m_map, column, m_map->gridRows));
    }
    for (int row = 0; row <= m_map->gridRows; ++row) {
        Draw::line(cellCorner(*m_map, 0, row), cellCorner(*m_map, m_map->gridColumns, row));
    }
}
