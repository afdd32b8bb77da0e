#include "platform/engine/base/Log.h"

#include <array>
#include <atomic>
#include <cstddef>
#include <cstdint>
#include <cstdio>
#include <cstring>

#include "platform/engine/base/MainThread.h"

namespace engine {

namespace {

std::atomic<LogSink> g_sink{nullptr};

void write(const char* tag, const std::string& text) {
    // One call per line, so that lines of several threads don't mix.
    std::string line;
    if (*tag) line.append("[").append(tag).append("] ");
    line.append(text).append("\n");
    std::fwrite(line.data(), 1, line.size(), stderr);
    if (LogSink sink = g_sink.load()) sink({tag, text, isMainThread()});
}

/// One conversion of a format, such as "%-5.2f".
struct Conversion {
    std::string spec;    // what a plain printf gets, without a length modifier
    std::string length;  // "", "h", "l", "ll" ...
    char type = 0;       // 0 when the '%' starts no valid conversion
    const char* end = nullptr;
    int stars = 0;
};

Conversion parseConversion(const char* percent) {
    Conversion conversion;
    const char* at = percent + 1;
    const auto takeDigits = [&at] {
        while (*at >= '0' && *at <= '9') ++at;
    };
    const auto takeNumberOrStar = [&] {
        if (*at == '*') {
            ++conversion.stars;
            ++at;
        } else {
            takeDigits();
        }
    };
    while (*at && std::strchr("-+#0", *at)) ++at;  // not ' ': "10% damage" is a text, not a "% d"
    takeNumberOrStar();
    if (*at == '.') {
        ++at;
        takeNumberOrStar();
    }
    conversion.spec.assign(percent, at);
    const char* const lengthStart = at;
    while (*at && std::strchr("hljzt", *at)) ++at;
    conversion.length.assign(lengthStart, at);
    if (*at && std::strchr("diouxXcsfFeEgGaAp", *at)) {
        conversion.type = *at;
        conversion.end = at + 1;
    }
    return conversion;
}

template <class T>
void appendValue(std::string& out, const Conversion& conversion, const char* modifier,
                 const std::array<int, 2>& stars, T value) {
    const std::string spec = conversion.spec + modifier + conversion.type;
    const auto print = [&](char* buffer, size_t size) {
        switch (conversion.stars) {
            case 0:
                return std::snprintf(buffer, size, spec.c_str(), value);
            case 1:
                return std::snprintf(buffer, size, spec.c_str(), stars[0], value);
            default:
                return std::snprintf(buffer, size, spec.c_str(), stars[0], stars[1], value);
        }
    };
    char buffer[128];
    const int length = print(buffer, sizeof buffer);
    if (length < 0) return;
    if (static_cast<size_t>(length) < sizeof buffer) {
        out.append(buffer, static_cast<size_t>(length));
        return;
    }
    const size_t start = out.size();
    out.resize(start + static_cast<size_t>(length) + 1);
    print(out.data() + start, static_cast<size_t>(length) + 1);
    out.pop_back();
}

/// A va_list that can be handed on by reference, on every ABI.
struct Arguments {
    va_list list;
};

void appendArgument(std::string& out, const Conversion& conversion, Arguments& arguments) {
    std::array<int, 2> stars{};
    for (int i = 0; i < conversion.stars; ++i) stars[static_cast<size_t>(i)] = va_arg(arguments.list, int);

    const std::string& length = conversion.length;
    if (conversion.type == 's') {
        const char* text = va_arg(arguments.list, const char*);
        appendValue(out, conversion, "", stars, text ? text : "(null)");
    } else if (conversion.type == 'p') {
        appendValue(out, conversion, "", stars, va_arg(arguments.list, void*));
    } else if (std::strchr("fFeEgGaA", conversion.type)) {
        appendValue(out, conversion, "", stars, va_arg(arguments.list, double));
    } else if (conversion.type == 'c') {
        appendValue(out, conversion, "", stars, va_arg(arguments.list, int));
    } else if (length.empty() || length[0] == 'h') {
        appendValue(out, conversion, length.c_str(), stars, va_arg(arguments.list, int));
    } else {
        appendValue(out, conversion, "ll", stars, static_cast<long long>(va_arg(arguments.list, int64_t)));
    }
}

}  // namespace

std::string formattedList(const char* format, va_list list) {
    std::string out;
    if (!format) return out;
    Arguments arguments;
    va_copy(arguments.list, list);
    while (const char* percent = std::strchr(format, '%')) {
        out.append(format, percent);
        if (percent[1] == '%') {
            out.push_back('%');
            format = percent + 2;
            continue;
        }
        const Conversion conversion = parseConversion(percent);
        if (conversion.type) {
            appendArgument(out, conversion, arguments);
            format = conversion.end;
        } else {
            out.push_back('%');
            format = percent + 1;
        }
    }
    va_end(arguments.list);
    return out.append(format);
}

std::string formatted(const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    std::string text = formattedList(format, arguments);
    va_end(arguments);
    return text;
}

void log(const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    write("", formattedList(format, arguments));
    va_end(arguments);
}

void assertLog(const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    write("", formattedList(format, arguments));
    va_end(arguments);
}

void platformLog(LogPriority, const char* tag, const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    write(tag ? tag : "", formattedList(format, arguments));
    va_end(arguments);
}

void setLogSink(LogSink sink) {
    g_sink = sink;
}

}  // namespace engine
