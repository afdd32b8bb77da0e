#pragma once

#include <vector>

/// Counts the GL calls of this process. This library has functions with the names of the GL functions, which
/// the program calls in place of the driver's. They count, and then call the driver.
namespace counted_gl {

long calls();  ///< So far.

/// From now on, copies the vertices that the program draws to the end of `bytes`. Null ends it.
void copyVerticesTo(std::vector<char>* bytes);

}  // namespace counted_gl
