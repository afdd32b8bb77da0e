#include "services/Log.h"

#include <algorithm>
#include <cstdarg>
#include <cstdio>
#include <cstring>

namespace services {

void log(const char* format, ...) {
    char line[1000];
    va_list arguments;
    va_start(arguments, format);
    std::vsnprintf(line, sizeof line, format, arguments);
    va_end(arguments);
    // Players' words can't begin a line of their own, nor tell a terminal what to do.
    const auto isControl = [](char letter) { return static_cast<unsigned char>(letter) < ' '; };
    std::replace_if(line, line + std::strlen(line), isControl, ' ');
    std::fprintf(stderr, "services: %s\n", line);
}

}  // namespace services
