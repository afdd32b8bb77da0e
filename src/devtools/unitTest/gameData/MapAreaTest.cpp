#include "game/world/MapAreaManager.h"

#include <UnitTest++/UnitTest++.h>

#include "platform/engine/base/Log.h"

using engine::log;

SUITE(MapArea) {
    TEST(TestLoadData) {
        MapAreaManager::instance()->loadFromLocal();
        log("MapAreaCount = %d", MapAreaManager::instance()->getMapAreaCount());
    }

    TEST(TestGetData) {
        MapAreaManager::instance()->loadFromLocal();
        for (const int id : {1003, 1005, 1005000}) {
            if (const MapArea* area = MapAreaManager::instance()->getMapArea(id))
                log("MapArea[%d] = %s", id, area->toString().c_str());
        }
    }
}
