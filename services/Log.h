#pragma once

namespace services {

/// One line on the error output.
[[gnu::format(printf, 1, 2)]] void log(const char* format, ...);

}  // namespace services
