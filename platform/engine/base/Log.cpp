#include "platform/engine/base/Log.h"

#include <algorithm>
#include <atomic>
#include <cstdio>

#include "platform/engine/base/MainThread.h"

namespace engine {

namespace {

std::atomic<LogSink> g_sink{nullptr};

[[gnu::format(printf, 2, 0)]] void write(const char* tag, const char* format, va_list arguments) {
    const std::string text = formattedList(format, arguments);
    // One call per line, so that lines of several threads don't mix.
    std::string line;
    if (*tag) line.append("[").append(tag).append("] ");
    line.append(text).append("\n");
    std::fwrite(line.data(), 1, line.size(), stderr);
    if (LogSink sink = g_sink.load()) sink({tag, text, isMainThread()});
}

}  // namespace

void log(const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    write("", format, arguments);
    va_end(arguments);
}

void assertLog(const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    write("", format, arguments);
    va_end(arguments);
}

void platformLog(LogPriority, const char* tag, const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    write(tag ? tag : "", format, arguments);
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
    va_copy(measured, arguments);
    const int length = std::vsnprintf(nullptr, 0, format, measured);
    va_end(measured);
    std::string text(static_cast<size_t>(std::max(length, 0)), '\0');
    std::vsnprintf(text.data(), text.size() + 1, format, arguments);
    return text;
}

std::string withNumbers(std::string_view text, std::initializer_list<int> numbers) {
    constexpr std::string_view kPlace = "%d";
    std::string filled;
    for (const int number : numbers) {
        const size_t place = text.find(kPlace);
        if (place == std::string_view::npos) break;
        filled.append(text.substr(0, place)).append(std::to_string(number));
        text.remove_prefix(place + kPlace.size());
    }
    return filled.append(text);
}

void setLogSink(LogSink sink) {
    g_sink = sink;
}

}  // namespace engine
