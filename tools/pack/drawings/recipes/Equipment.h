#pragma once

#include "tools/pack/drawings/recipes/Icon.h"

// Weapons that icons show and figures hold. They stand upright around the origin, some 100 units long.
namespace drawings {

void swordShape(Sketch& sketch, const Make& make);
void arrowShape(Sketch& sketch, Paint feather);
void bowShape(Sketch& sketch, const Make& make);  ///< Lies across: the string below, the arrow flies up.
void staffShape(Sketch& sketch, const Make& make);

}  // namespace drawings
