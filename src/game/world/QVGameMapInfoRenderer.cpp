#include "game/world/QVGameMapInfoRenderer.h"

#include <map>
#include <utility>

#include "engine/graphics/QVCamera.h"
#include "engine/map/QVMapRenderable.h"
#include "game/view/ShowPlayerNameMgr.h"

namespace {

/// Of a name, with that of the guild above it.
float heightOf(const engine::Node& info) {
    constexpr float kLine = 31;
    const engine::Node* name = info.children().at(0);
    const bool hasGuild = name && !name->children().isEmpty();
    return hasGuild ? 2 * kLine : kLine;
}

}  // namespace

QVGameMapInfoRenderer::QVGameMapInfoRenderer(engine::Node* parent) : m_layer(engine::Node::create()) {
    parent->addChild(m_layer);
    ShowPlayerNameMgr::ingstance()->setNamesNode(m_layer);
}

QVGameMapInfoRenderer::~QVGameMapInfoRenderer() {
    m_layer->removeFromParent();
    ShowPlayerNameMgr* names = ShowPlayerNameMgr::ingstance();
    if (names->getNamesNode() == m_layer) names->setNamesNode(nullptr);
}

void QVGameMapInfoRenderer::render(const std::vector<QVMapRenderable*>& list) {
    std::map<std::pair<float, float>, float> heights;  // of the names over one spot
    for (QVMapRenderable* drawable : list) {
        if (!drawable->isDrawn()) {
            drawable->clearInfoNode();
            continue;
        }
        drawable->createInfoNode();
        engine::Node* info = drawable->getInfoNode();
        if (!info) continue;
        if (!info->parent()) m_layer->addChild(info);
        float x = drawable->getWorldX();
        float y = drawable->getWorldY();
        QVCamera::instance()->worldToGL(x, y);
        float& height = heights[{x, y}];
        info->setPosition(x, y + height);
        height += heightOf(*info);
    }
}
