#pragma once

#include "devtools/map/MapConfigLayer.h"

/// The first page of the settings, which leads to the others.
class MapTestConfigLayer : public MapConfigLayer {
public:
    MapTestConfigLayer() { fillConfigMenu(); }
    void fillConfigMenu();

    void toVisibleMenuPressed();
    void toChangeMapPressed();
    void toChangeRenderModePressed();
};
