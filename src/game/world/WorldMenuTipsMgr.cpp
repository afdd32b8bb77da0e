#include "game/world/WorldMenuTipsMgr.h"

#include "engine/util/NotBuilt.h"

WorldMenuTipsMgr* WorldMenuTipsMgr::instance() {
    static WorldMenuTipsMgr manager;
    return &manager;
}

void WorldMenuTipsMgr::clear() {
    *this = {};
}

void WorldMenuTipsMgr::checkMenuTips(int /*menu*/) {
    notBuilt("WorldMenuTipsMgr::checkMenuTips");
}
