#pragma once

/// Counts the GL calls of this process. The library stands between the program and the driver: who links GL
/// finds its functions first, and SDL asks it for them.
namespace counted_gl {

long calls();  ///< So far.

}  // namespace counted_gl
