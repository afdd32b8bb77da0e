#pragma once

class MapArea;

/// Told which map the player has chosen.
class MapAreaClickListener {
public:
    virtual ~MapAreaClickListener() = default;
    virtual void onMapAreaClick(MapArea* area) = 0;
};
