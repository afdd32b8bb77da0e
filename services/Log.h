#pragma once

#include <string>

namespace services {

/// One line on the error output.
[[gnu::format(printf, 1, 2)]] void log(const char* format, ...);
/// The same for what would come again with every request.
void logOnce(const std::string& line);

}  // namespace services
