/*
 * Splits a header line at its first colon into a name and a value.
 */
#pragma once

#include <strings.h>

#include <string>

/// A header line of an HTTP answer, such as "Content-Length: 500".
struct HttpHeader {
    explicit HttpHeader(const std::string& line) {
        const size_t colon = line.find(':');
        // Without a colon both strings stay empty.
        if (colon == std::string::npos) return;
        name = line.substr(0, colon);
        // The space stays: "Content-Length: 500" gives " 500".
        value = line.substr(colon + 1);
    }

    bool is(const char* other) const { return strcasecmp(name.c_str(), other) == 0; }
    static bool isStatus(const std::string& line) { return line.starts_with("HTTP/"); }

    std::string name;
    std::string value;
};
