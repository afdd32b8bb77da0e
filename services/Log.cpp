#include "services/Log.h"

#include <algorithm>
#include <cstdarg>
#include <cstdio>
#include <cstring>
#include <mutex>
#include <set>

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

void logOnce(const std::string& line) {
    static std::mutex mutex;
    static std::set<std::string> lines;
    const std::lock_guard lock(mutex);
    if (lines.insert(line).second) log("%s", line.c_str());
}

}  // namespace services
