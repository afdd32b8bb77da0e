/*
 * Opens the map popup on the scene, filled with twenty invented maps.
 */
#include "devtools/screen/WorldMapTest.h"

#include <vector>

#include "game/view/world/MapAreaPopup.h"
#include "game/world/MapArea.h"

namespace {

void showAreas(MapAreaPopup* popup) {
    constexpr int16_t kAreas = 20;
    std::vector<MapArea*> areas;
    for (int16_t i = 1; i <= kAreas; i++) {
        // The vector holds plain pointers and owns nothing. The autorelease pool owns each map, so
        // it must not be deleted here.
        auto* area = engine::autoreleased(new MapArea);
        area->mapID = i;
        area->reqLevel = i;
        area->mapName = "name";
        areas.push_back(area);
    }
    popup->setMapAreaList(areas);
}

}  // namespace

WorldMapTest::WorldMapTest() {
    createTestMenu({
        doesNothing("testCellMapArea"),
        opensOnScene<MapAreaPopup>("testPopupMapArea", showAreas),
    });
}
