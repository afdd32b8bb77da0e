#pragma once

#include "services/Player.h"

namespace services {

/// A character on its first day: what its calling wears and can do, something to eat, and a sheep. Where it
/// stands, and whose it is, is up to the caller.
Player newcomer(const std::string& name, int32_t job, int32_t sex, int64_t now);

constexpr bool isJob(int32_t job) {
    return job >= 1 && job <= 4;
}

}  // namespace services
