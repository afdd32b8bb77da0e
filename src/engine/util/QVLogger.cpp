/*
 * Formats an error once, then sends the same line to the system's log and the console's list.
 */
#include "engine/util/QVLogger.h"

#include <cstdarg>

#include "platform/engine/base/Log.h"

QVLogger* QVLogger::instance() {
    static QVLogger logger;
    return &logger;
}

void QVLogger::error(const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    const std::string line = engine::formattedList(format, arguments);
    va_end(arguments);
    // The finished text goes through "%s", or a percent sign in it would be read as a format.
    engine::log(engine::LogPriority::Error, "%s", line.c_str());
    instance()->log(line.c_str());
}
