/*
 * Fills one list cell with a map's required level and name. A null map returns before either label
 * changes; level 12 reads "LV 12".
 */
#include "game/view/world/PanelCellMapArea.h"

#include "game/world/MapArea.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellMapArea> PanelCellMapArea::s_bindings = {
    member("mapLv", &PanelCellMapArea::m_mapLv),
    member("mapName", &PanelCellMapArea::m_mapName),
};

void PanelCellMapArea::setMapArea(const MapArea* area) {
    if (!area) return;
    setText(m_mapLv, engine::formatted("LV %d", area->reqLevel));
    setText(m_mapName, area->mapName);
}
