/*
 * Loads one texture when the layer is made, and draws it anew in each draw call.
 */
#include "devtools/scene/DrawTestLayer.h"

#include "platform/engine/draw/Texture.h"
#include "platform/engine/draw/TextureCache.h"

DrawTestLayer::DrawTestLayer()
    : m_texture(engine::TextureCache::instance()->load("game/gui/panelResources/bg/bg_cover.png")) {}

DrawTestLayer::~DrawTestLayer() = default;

void DrawTestLayer::draw() {
    // Without the picture, the layer stays empty.
    if (!m_texture) return;
    for (const engine::Point& place : {engine::Point(240, 400), engine::Point(0, 0), engine::Point(0, -400)})
        m_texture->drawAt(place);
}
