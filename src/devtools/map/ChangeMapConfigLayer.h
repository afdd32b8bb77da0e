#pragma once

#include "devtools/map/MapConfigLayer.h"

/// Offers the maps that come with the tests.
class ChangeMapConfigLayer : public MapConfigLayer {
public:
    ChangeMapConfigLayer();
    void onChangeMapPressed(engine::Object* item);  ///< Its text is the path of the map.
};
