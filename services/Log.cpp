#include "services/Log.h"

#include <cstdarg>
#include <cstdio>

namespace services {

void log(const char* format, ...) {
    char line[1000];
    va_list arguments;
    va_start(arguments, format);
    std::vsnprintf(line, sizeof line, format, arguments);
    va_end(arguments);
    std::fprintf(stderr, "services: %s\n", line);
}

}  // namespace services
