#include "benchmarks/support/CountedAllocations.h"

#include <cstdlib>
#include <new>

namespace {
thread_local long t_allocations = 0;
}

long counted_allocations::count() {
    return t_allocations;
}

// These take the place of the standard ones in the whole process.

void* operator new(std::size_t size) {
    ++t_allocations;
    if (void* memory = std::malloc(size)) return memory;
    throw std::bad_alloc();
}

void operator delete(void* memory) noexcept {
    std::free(memory);
}

void operator delete(void* memory, std::size_t) noexcept {
    std::free(memory);
}
