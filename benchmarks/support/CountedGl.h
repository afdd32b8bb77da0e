#pragma once

#include <vector>

/// Counts the GL calls of this process. The library stands between the program and the driver: who links GL
/// finds its functions first, and SDL asks it for them.
namespace counted_gl {

long calls();  ///< So far.

/// Appends what the program gives GL to draw from now on. Null ends it.
void copyVerticesTo(std::vector<char>* bytes);

}  // namespace counted_gl
