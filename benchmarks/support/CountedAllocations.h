#pragma once

/// Counts what this thread allocates with `new`.
namespace counted_allocations {

long count();  ///< So far.

}  // namespace counted_allocations
