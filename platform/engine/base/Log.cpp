/*
 * Formats log lines, drops the less important ones and sends the rest to stderr and an optional
 * sink. The logging functions differ in how they choose priority and tag, and all end in one
 * writer. The threshold and the sink are atomics, so they can change while other threads log.
 */
#include "platform/engine/base/Log.h"

#include <algorithm>
#include <atomic>
#include <cstdio>
#include <utility>

#include "platform/engine/base/MainThread.h"

namespace engine {

namespace {

std::atomic<LogPriority> g_least{LogPriority::Debug};
std::atomic<LogSink> g_sink{nullptr};

// A mark counts only at the very start and in exactly this spelling; the first match decides.
LogPriority priorityOf(std::string_view line) {
    constexpr std::pair<std::string_view, LogPriority> kMarks[] = {
        {"[Error]", LogPriority::Error},     {"[ERROR]", LogPriority::Error},
        {"[ZError]", LogPriority::Error},    {"ERROR:", LogPriority::Error},
        {"[WARNING]", LogPriority::Warning},
    };
    for (const auto& [mark, priority] : kMarks) {
        if (line.starts_with(mark)) return priority;
    }
    return LogPriority::Debug;
}

[[gnu::format(printf, 3, 0)]] void write(LogPriority priority, const char* tag, const char* format,
                                         va_list arguments) {
    // Checked before formatting, so a dropped line costs little.
    if (priority < g_least) return;
    const std::string text = formattedList(format, arguments);
    // One call per line, so that lines of several threads don't mix.
    std::string line;
    // Tag "net" and text "up" give "[net] up"; the sink gets the two separately and without the
    // line break.
    if (*tag) line.append("[").append(tag).append("] ");
    line.append(text).append("\n");
    std::fwrite(line.data(), 1, line.size(), stderr);
    // Loaded once, so the pointer can't turn null between the test and the call. A sink may still
    // get a line just after its removal.
    if (LogSink sink = g_sink.load()) sink({tag, text, isMainThread()});
}

}  // namespace

void setLogPriority(LogPriority least) {
    g_least = least;
}

void log(const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    // The priority comes from the raw format, so a mark that arrives through "%s" has no effect.
    write(priorityOf(format), "", format, arguments);
    va_end(arguments);
}

void log(LogPriority priority, const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    write(priority, "", format, arguments);
    va_end(arguments);
}

void assertLog(const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    write(LogPriority::Error, "", format, arguments);
    va_end(arguments);
}

void platformLog(LogPriority priority, const char* tag, const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    write(priority, tag ? tag : "", format, arguments);
    va_end(arguments);
}

std::string formatted(const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    std::string text = formattedList(format, arguments);
    va_end(arguments);
    return text;
}

std::string formattedList(const char* format, va_list arguments) {
    va_list measured;
    // Each pass uses up its argument list, so the measuring pass works on a copy.
    va_copy(measured, arguments);
    const int length = std::vsnprintf(nullptr, 0, format, measured);
    va_end(measured);
    // A formatting error gives a negative length, which is treated as 0.
    std::string text(static_cast<size_t>(std::max(length, 0)), '\0');
    // The extra byte is for the closing zero, which falls on the string's own terminator.
    std::vsnprintf(text.data(), text.size() + 1, format, arguments);
    return text;
}

std::string withNumbers(std::string_view text, std::initializer_list<int> numbers) {
    constexpr std::string_view kPlace = "%d";
    std::string filled;
    for (const int number : numbers) {
        const size_t place = text.find(kPlace);
        // Numbers without a place are dropped.
        if (place == std::string_view::npos) break;
        filled.append(text.substr(0, place)).append(std::to_string(number));
        // Filled text is never searched again. "%d of %d" with only 3 becomes "3 of %d".
        text.remove_prefix(place + kPlace.size());
    }
    return filled.append(text);
}

void setLogSink(LogSink sink) {
    g_sink = sink;
}

}  // namespace engine
