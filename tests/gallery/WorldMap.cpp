/*
 * Shows the world map, and the map with the popup for the places of area 1 on top. addMap() enters
 * the village first, so the map has a player and a place to start from.
 */
#include "game/view/world/MapAreaPopup.h"
#include "game/view/world/PanelWorldMap.h"
#include "game/world/MapAreaManager.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"

namespace {

PanelWorldMap* addMap(engine::Scene* stage) {
    enterVillage(engine::adopt(new TAVPlayer));
    PanelWorldMap* map = PanelWorldMap::createView();
    stage->addChild(map);
    return map;
}

const GalleryPages kPages = {
    {"world-map", [](engine::Scene* stage) { addMap(stage); }},
    {"world-map-area",
     [](engine::Scene* stage) {
         std::vector<MapArea*> maps;
         MapAreaManager::instance()->getMapListByAreaID(1, maps);
         const auto popup = engine::adopt(new MapAreaPopup);
         popup->setMapAreaList(maps);
         // The popup becomes a child of the map and so lies above it. From then on the map holds
         // it, and the local reference may go.
         addMap(stage)->addChild(popup);
     }},
};

}  // namespace
