#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/world/MapAreaClickListener.h"

class MapArea;
class PanelCellMapAreaTable;

/// The maps of one area. The popup closes when the player chooses a map.
class MapAreaPopup : public TAVBasePopupView, public QVCellDataGroupListener {
public:
    MapAreaPopup();

    void setListener(MapAreaClickListener* listener) { m_listener = listener; }
    void setMapAreaList(const std::vector<MapArea*>& areas);

    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    engine::Ref<PanelCellMapAreaTable> m_list;
    engine::Weak<MapAreaClickListener> m_listener;
};
