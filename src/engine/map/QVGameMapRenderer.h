#pragma once

#include <vector>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/RenderTarget.h"
#include "platform/engine/tree/Node.h"

class QVGameMap;
class QVMapRenderable;
class QVPixelLayer;
class QVTileSetObject;

/// Draws what the camera sees of a map: the ground, what lies behind the players, the players from back to
/// front, and what stands before them.
///
/// The lists don't keep the drawables: the map's layers and the world do.
class QVGameMapRenderer : public engine::Object {
public:
    enum RenderMode {
        CameraDepth = 0,   ///< Draws everything in each frame.
        SingleBuffer = 1,  ///< The background is kept until the camera moves.
        /// When the camera moves, the background moves from one buffer to another, and only the new part is
        /// drawn.
        Carmarck = 2,
    };

    QVGameMapRenderer();

    void setGameMap(QVGameMap* map);  ///< Not kept: the renderer's owner also owns the map.
    QVGameMap* getGameMap() const { return m_map; }
    void updatePlayerLayerRenderList();  ///< After a change of the map's player layer.
    void addPlayerRenderable(QVMapRenderable* drawable, bool isOwnPlayer);
    void removePlayerRenderable(QVMapRenderable* drawable);
    const std::vector<QVMapRenderable*>& getPlayerList() const { return m_players; }

    void update(float seconds) override;  ///< Updates everybody on the map.
    void render();

    void setRenderMode(RenderMode mode);
    RenderMode getRenderMode() const { return m_mode; }

    /// Is drawn over the ground and under the players.
    engine::Node* getGroundNode() const { return m_groundNode; }

    bool drawsBackground = true;
    bool drawsPlayers = true;
    bool drawsForeground = true;
    bool drawsBlockLayer = false;  ///< The blocked cells, for developers.

    // For developers: outlines and marks of what was drawn last, and the grid.
    void renderSceneBound();
    void renderReferencePoint();
    void renderGrid();

    /// Whether `a` lies further back than `b`.
    static bool TBackToFrontSortCriterion(QVMapRenderable* a, QVMapRenderable* b);

private:
    using List = std::vector<QVMapRenderable*>;

    void setSceneFromMapLayer();
    // These draw everything that touches `part`, a rectangle of the world.
    void renderGround(const engine::Rect& part);
    void renderTileLayer(const engine::Rect& part);
    void renderSceneWithList(const List& list, const engine::Rect& part);
    void renderTile(const QVTileSetObject& tile, float x, float y);
    void renderPlayerScene();
    void renderForegroundScene();
    void renderBlockLayer();

    void createRenderTexture(int count);
    bool needUpdateRenderTexture() const;
    void recordCameraData();
    void renderBackgroundBySingleBuffer();
    void renderBackgroundByCarmarck();
    void fillRenderTexture();
    void showRenderTexture();
    void scrollRenderTexture();
    void renderNewGround(const engine::Rect& part);

    QVGameMap* m_map = nullptr;
    List m_background;
    List m_players;
    List m_foreground;
    List m_drawList;  // the players in sight, from back to front
    QVMapRenderable* m_ownPlayer = nullptr;
    engine::Ref<engine::Node> m_groundNode;

    RenderMode m_mode = CameraDepth;
    engine::Ref<engine::RenderTarget> m_targetA;  // shows the ground as the recorded camera saw it
    engine::Ref<engine::RenderTarget> m_targetB;
    engine::Point m_recordedCentre;
    float m_recordedZoom = 0;
};
