#pragma once

#include <cstdint>
#include <ctime>

namespace services {

int64_t now();        ///< In ms since 1970.
std::tm localTime();  ///< The same as clocks and calendars show it.
int32_t today();      ///< As a number, such as 20261225. It changes at midnight, local time.

}  // namespace services
