/*
 * Hands out a shared camera, which is built at the first call of instance() and then stays.
 */
#include "engine/map/QVCamera.h"

#include "engine/util/NotBuilt.h"

QVCamera* QVCamera::instance() {
    static QVCamera camera;
    return &camera;
}

void QVCamera::setViewport(int /*x*/, int /*y*/, int /*width*/, int /*height*/) {
    notBuilt("QVCamera::setViewport");
}

void QVCamera::worldToGL(float& /*x*/, float& /*y*/) {
    notBuilt("QVCamera::worldToGL");
}
