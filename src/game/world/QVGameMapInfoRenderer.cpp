/*
 * Places the info nodes of the drawn models on a layer of its own, anew in each render(). The
 * models create and clear their nodes; this code adds them to the layer and stacks those that
 * share a spot. The layer is also handed to ShowPlayerNameMgr for as long as this object lives.
 */
#include "game/world/QVGameMapInfoRenderer.h"

#include <algorithm>

#include "engine/graphics/QVCamera.h"
#include "engine/map/QVMapRenderable.h"
#include "game/world/ShowPlayerNameMgr.h"

namespace {

/// The height of a name, with the name of the guild above it.
float heightOf(const engine::Node& info) {
    constexpr float kLine = 31;
    const engine::Node* name = info.children().at(0);
    // The guild's label is a child of the name's label, so a child here means two lines: 62
    // instead of 31.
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
    // Another renderer may have set its own layer meanwhile, and that one must stay.
    if (names->getNamesNode() == m_layer) names->setNamesNode(nullptr);
}

void QVGameMapInfoRenderer::render(const std::vector<QVMapRenderable*>& list) {
    m_spots.clear();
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
        // The reference holds only until the next spotAt(), which may grow the vector.
        Spot& spot = spotAt({x, y});
        info->setPosition(x, y + spot.height);
        spot.height += heightOf(*info);
    }
}

QVGameMapInfoRenderer::Spot& QVGameMapInfoRenderer::spotAt(const engine::Point& place) {
    const auto known = std::ranges::find(m_spots, place, &Spot::place);
    return known == m_spots.end() ? m_spots.emplace_back(place, 0.0F) : *known;
}
