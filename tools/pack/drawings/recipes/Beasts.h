#pragma once

#include <string>

#include "tools/pack/drawings/Details.h"
#include "tools/pack/drawings/Sketch.h"

namespace drawings {

/// A grown pet has a coat of another colour, and something on its head.
enum class Age { Young, Grown };
Age ageIn(Details& details);  ///< `Grown` when the details have "grown".

/// The face of a pet around the origin, some 84 units wide. Throws when there is no beast of this name.
void drawBeastHead(Sketch& sketch, const std::string& beast, Age age = Age::Young);
Paint coatOf(const std::string& beast, Age age);

/// A pair of eyes, as all beasts have them.
void drawBeastEyes(Sketch& sketch, double apart, double y, double size, Paint iris = {0x7a4a24});

}  // namespace drawings
