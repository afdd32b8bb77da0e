/*
 * Gives each of four parts of the map a button that turns its drawing on or off. The handlers
 * differ only in the flag they name, and toggle() flips it in the renderer that is current at the
 * press, so the change holds for that renderer and not for a map loaded later.
 */
#include "devtools/map/VisibleConfigLayer.h"

#include "devtools/map/MapRenderTest.h"
#include "engine/map/QVGameMapRenderer.h"

VisibleConfigLayer::VisibleConfigLayer() {
    fillMenu({
        {"Toggle Background", [this](engine::Object*) { onToggleBackgroundVisible(); }},
        {"Toggle Player Scene", [this](engine::Object*) { onTogglePlayerSceneVisible(); }},
        {"Toggle Foreground", [this](engine::Object*) { onToggleForegroundVisible(); }},
        {"Toggle Block", [this](engine::Object*) { onToggleBlockVisible(); }},
    });
}

void VisibleConfigLayer::onToggleBackgroundVisible() {
    toggle(&QVGameMapRenderer::drawsBackground);
}

void VisibleConfigLayer::onTogglePlayerSceneVisible() {
    toggle(&QVGameMapRenderer::drawsPlayers);
}

void VisibleConfigLayer::onToggleForegroundVisible() {
    toggle(&QVGameMapRenderer::drawsForeground);
}

void VisibleConfigLayer::onToggleBlockVisible() {
    toggle(&QVGameMapRenderer::drawsBlockLayer);
}

void VisibleConfigLayer::toggle(bool QVGameMapRenderer::*part) {
    if (QVGameMapRenderer* renderer = MapRenderTest::getRenderer()) renderer->*part = !(renderer->*part);
}
