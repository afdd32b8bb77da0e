/*
 * Turns a map's entry into text, each value under its label; reqLevel is not among them.
 */
#include "game/world/MapArea.h"

#include "game/data/RecordText.h"

std::string MapArea::toString() const {
    return RecordText()
        .add("mapID", mapID)
        .add("mapName", mapName)
        .add("areaID", areaID)
        .add("areaName", areaName)
        .add("gx", gx)
        .add("gy", gy)
        .add("isEnable", isEnable);
}
