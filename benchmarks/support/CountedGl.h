#pragma once

/// Counts the GL calls of this process. The library stands between the program and the driver: who links GL
/// finds its functions first, and SDL asks it for them once `countSdlToo` has been called.
namespace counted_gl {

void countSdlToo();  ///< Before SDL opens its first window.
long calls();        ///< So far.

}  // namespace counted_gl
