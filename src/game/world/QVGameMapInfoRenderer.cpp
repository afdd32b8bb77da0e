#include "game/world/QVGameMapInfoRenderer.h"

#include "engine/graphics/QVCamera.h"
#include "engine/map/QVMapRenderable.h"
#include "game/view/ShowPlayerNameMgr.h"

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
        info->setPosition(x, y);
    }
}
