#pragma once

#include "tools/pack/drawings/recipes/Icon.h"

// What stands on maps, in pixels: a cell measures 32, a grown-up some 70.
namespace drawings {

/// Soft, and a little to the right, away from the light.
void groundShadow(Sketch& sketch, Spot foot, double radiusX, double radiusY);

void finishOnMap(Sketch& sketch);  ///< A thin ink line around all.

void smallFlower(Sketch& sketch, Spot at, double size, Paint petals, Paint heart);

}  // namespace drawings
