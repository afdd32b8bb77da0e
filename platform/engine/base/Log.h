#pragma once

#include <cstdarg>
#include <initializer_list>
#include <string>
#include <string_view>

namespace engine {

// All of these take any thread and any length, and work during static destruction. `%s` with null prints
// "(null)".

enum class LogPriority { Verbose = 2, Debug, Info, Warning, Error, Fatal };
/// Drops lines that are less important than `least`. At first that is Debug.
void setLogPriority(LogPriority least);

/// The beginning of the line tells its priority, such as "[Error]" or "[WARNING]". Other lines are Debug.
[[gnu::format(printf, 1, 2)]] void log(const char* format, ...);
/// Verbose is for lines that repeat in every frame.
[[gnu::format(printf, 2, 3)]] void log(LogPriority priority, const char* format, ...);
/// For a mistake in the program after which it can go on: logs an error.
[[gnu::format(printf, 1, 2)]] void assertLog(const char* format, ...);
[[gnu::format(printf, 3, 4)]] void platformLog(LogPriority priority, const char* tag, const char* format,
                                               ...);

[[gnu::format(printf, 1, 2)]] std::string formatted(const char* format, ...);
[[gnu::format(printf, 1, 0)]] std::string formattedList(const char* format, va_list arguments);

/// Replaces each "%d" by the next number, while numbers are left; the rest of the text stays as it is. For
/// formats that come from data, which the compiler can't check.
std::string withNumbers(std::string_view text, std::initializer_list<int> numbers);

/// One line of the log, as a LogSink gets it.
struct LogLine {
    std::string tag;  ///< Empty for the engine's own log.
    std::string text;
    bool fromMainThread = true;
};
using LogSink = void (*)(const LogLine& line);
/// `sink` gets every line that the console gets, on the thread that logs. Null removes the sink.
void setLogSink(LogSink sink);

}  // namespace engine
