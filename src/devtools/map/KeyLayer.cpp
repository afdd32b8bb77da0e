/*
 * Takes 0.5 off the zoom when the back key is released: from 1.3 to 0.8.
 */
#include "devtools/map/KeyLayer.h"

#include "engine/graphics/QVCamera.h"
#include "platform/engine/input/KeyListener.h"

void KeyLayer::onKeyReleased(int code) {
    constexpr float kStep = 0.5F;
    QVCamera* camera = QVCamera::instance();
    if (code == engine::kBackKey) camera->setZoom(camera->getZoom() - kStep);
}
