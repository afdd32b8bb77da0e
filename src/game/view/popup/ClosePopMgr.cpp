/*
 * Keeps one shared time of the last accepted key, against which `takeKey` measures each new press.
 */
#include "game/view/popup/ClosePopMgr.h"

#include "engine/util/QVTimeUtil.h"

ClosePopMgr* ClosePopMgr::instance() {
    static ClosePopMgr manager;
    return &manager;
}

bool ClosePopMgr::takeKey(double interval) {
    if (!hasPassed(interval, lastTime)) return false;
    lastTime = now();
    return true;
}

bool ClosePopMgr::hasPassed(double seconds, double moment) {
    const double elapsed = now() - moment;
    // Without the negative case, a clock that was set back would block keys until it caught up.
    return elapsed < 0 || elapsed >= seconds;
}

double ClosePopMgr::now() {
    constexpr double kMillisPerSecond = 1000;
    return static_cast<double>(QVTimeUtil::currentTimeMillis()) / kMillisPerSecond;
}
