#pragma once

#include <cstdarg>
#include <initializer_list>
#include <string>
#include <string_view>

namespace engine {

// All of these take any thread and any length, and work during static destruction. `%s` with null prints
// "(null)".

enum class LogPriority { Verbose = 2, Debug, Info, Warning, Error, Fatal };
/// Less important lines than these are left out. Debug, until somebody chooses.
void setLogPriority(LogPriority least);

/// A line begins with "[Error]" or "[WARNING]" when it is one; all others are of Debug.
[[gnu::format(printf, 1, 2)]] void log(const char* format, ...);
/// Verbose is for what would be said in every frame.
[[gnu::format(printf, 2, 3)]] void log(LogPriority priority, const char* format, ...);
/// Something that must not happen, and yet goes on: only logs an error.
[[gnu::format(printf, 1, 2)]] void assertLog(const char* format, ...);
[[gnu::format(printf, 3, 4)]] void platformLog(LogPriority priority, const char* tag, const char* format,
                                               ...);

[[gnu::format(printf, 1, 2)]] std::string formatted(const char* format, ...);
[[gnu::format(printf, 1, 0)]] std::string formattedList(const char* format, va_list arguments);

/// For a format that the compiler can't see: each "%d" gives way to the next number while there is one, and
/// whatever else stands in the text stays.
std::string withNumbers(std::string_view text, std::initializer_list<int> numbers);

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
