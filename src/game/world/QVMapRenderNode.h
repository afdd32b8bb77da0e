#pragma once

#include <memory>
#include <string>

#include "engine/map/QVGameMapRenderer.h"
#include "engine/map/QVMapReader.h"
#include "game/world/QVGameMapInfoRenderer.h"
#include "platform/engine/tree/Node.h"

/// A map in the scene.
class QVMapRenderNode : public engine::Node {
public:
    static QVMapRenderNode* create();
    ~QVMapRenderNode() override;

    /// The player layer gets the people from the file, and draws everybody who is in it. A missing file
    /// leaves the map empty.
    void loadMap(const std::string& path, QVPlayerLayer* playerLayer);
    void loadMap(const std::string& path);
    QVGameMap* getGameMap() const { return m_renderer->getGameMap(); }  ///< Null before one is loaded.
    QVGameMapRenderer* getRenderer() const { return m_renderer; }

    void addSprite(QVGameMapObject* sprite);
    void removeSprite(QVGameMapObject* sprite);

    void enableMapInfo();  ///< Shows names over all visible models.
    void disableMapInfo() { m_infoRenderer.reset(); }

    void update(float seconds) override;
    void draw() override;

private:
    QVMapRenderNode() : m_renderer(engine::adopt(new QVGameMapRenderer)) {}

    QVMapReader m_reader;
    engine::Ref<QVGameMapRenderer> m_renderer;
    std::unique_ptr<QVGameMapInfoRenderer> m_infoRenderer;
};
