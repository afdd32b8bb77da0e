#pragma once

#include <cstdarg>
#include <string>

namespace engine {

// All of these take any thread, any length and formats that come from data, and work during static
// destruction. `%s` with null prints "(null)".

void log(const char* format, ...);
/// Something that must not happen, and yet goes on: only logs.
void assertLog(const char* format, ...);

enum class LogPriority { Verbose = 2, Debug, Info, Warning, Error, Fatal };
void platformLog(LogPriority priority, const char* tag, const char* format, ...);

/// A text of any length. A '%' that starts no valid conversion stays as it is: "+%d%" is a format too.
std::string formatted(const char* format, ...);
std::string formattedList(const char* format, va_list arguments);

/// Who gets the lines besides the console.
struct LogLine {
    std::string tag;  ///< Empty for the engine's own log.
    std::string text;
    bool fromMainThread = true;
};
using LogSink = void (*)(const LogLine& line);
/// Null takes the sink away. The sink is called on the thread that logs.
void setLogSink(LogSink sink);

}  // namespace engine
