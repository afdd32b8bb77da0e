/*
 * Moves the one shared camera against the finger's horizontal way: when the finger goes 10 to the
 * right, the camera's x changes by -10, so the world follows the finger.
 */
#include "devtools/navigator/CameraControlLayer.h"

#include "engine/graphics/QVCamera.h"
#include "platform/engine/input/Touch.h"

CameraControlLayer* CameraControlLayer::create() {
    return engine::createWithInit<CameraControlLayer>();
}

CameraControlLayer::CameraControlLayer() {
    setTouchEnabled(true);
}

bool CameraControlLayer::onTouchBegan(engine::Touch* /*touch*/) {
    return true;
}

void CameraControlLayer::onTouchMoved(engine::Touch* touch) {
    const engine::Point way = touch->delta();
    QVCamera::instance()->move(-way.x, way.y);  // the world's y points down
}
