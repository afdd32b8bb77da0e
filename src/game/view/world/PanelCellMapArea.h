#pragma once

#include "game/view/LayoutView.h"

class MapArea;

/// A map in a list of two columns, with the level that it asks for.
class PanelCellMapArea : public LayoutView<PanelCellMapArea> {
public:
    static constexpr const char* LAYOUT = "cellMapHalf";
    static constexpr engine::Size ROW_SIZE{185, 68};
    static const LayoutBindings<PanelCellMapArea> s_bindings;

    void setMapArea(const MapArea* area);

private:
    engine::Weak<engine::Label> m_mapLv;
    engine::Weak<engine::Label> m_mapName;
};
