#pragma once

#include "tools/pack/figures/Kind.h"

namespace figures {

constexpr double kPeopleSize = 0.3;  ///< Makes a head of 125 units 38 pixels high.

}  // namespace figures
