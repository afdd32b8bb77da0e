#pragma once

#include <string>

#include "tools/pack/drawings/Sketch.h"

namespace drawings {

/// The face of a pet around the origin, some 84 units wide. Throws when nobody is called that.
void drawBeastHead(Sketch& sketch, const std::string& beast);

}  // namespace drawings
