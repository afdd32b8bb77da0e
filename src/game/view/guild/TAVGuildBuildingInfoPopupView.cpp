/*
 * Fills the popup for one building: the title comes from the building's ID, the rest from the
 * page. Null changes nothing.
 */
#include "game/view/guild/TAVGuildBuildingInfoPopupView.h"

#include "game/data/tables/TAVText.h"

void TAVGuildBuildingInfoPopupView::setGuildBuilding(TAVGuildBuilding* building) {
    if (!building) return;
    setTitle(TAVText::getGuildBuildingNameByID(building->buildingId));
    getPage()->setGuildBuildingView(building);
}
