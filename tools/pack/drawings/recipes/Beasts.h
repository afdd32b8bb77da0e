#pragma once

#include <string>

#include "tools/pack/drawings/Sketch.h"

namespace drawings {

/// The face of a pet around the origin, some 84 units wide. Throws when nobody is called that.
void drawBeastHead(Sketch& sketch, const std::string& beast);

/// A pair of eyes, as all beasts have them.
void drawBeastEyes(Sketch& sketch, double apart, double y, double size, Paint iris = {0x7a4a24});

}  // namespace drawings
