#pragma once

#include <string>

#include "tools/pack/References.h"

namespace pack {

/// Reads the rest of a line as conditions on the player, and gives their bytes:
///
///     level >= 5 and mission 3 completed or job = 2
///
/// "and" binds more tightly than "or". A mission is "completed" or "accepted"; a number is compared with =,
/// !=,
/// <, <=, > or >=.
std::string readConditions(SourceLine& line, References& references);

/// The bytes of no conditions.
std::string noConditions();

}  // namespace pack
