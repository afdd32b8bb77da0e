#pragma once

#include <charconv>
#include <cstdint>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

#include "services/PasswordCheck.h"

namespace services {

/// A request that makes no sense. Whoever sent it gets an empty reply.
class Malformed : public std::runtime_error {
public:
    using runtime_error::runtime_error;
};

/// What a client asks, and who it says it is. One text on the wire:
///
///     p=PLAYER&s=SESSION&d=TYPE:FIELD:FIELD...&t=TIME&sn=NUMBER
class Request {
public:
    explicit Request(std::string_view text);  ///< Throws Malformed, as the functions below do.
    Request(const Request&) = delete;
    Request& operator=(const Request&) = delete;

    int32_t player = 0;
    int32_t session = 0;
    int32_t type = 0;
    int32_t number = 0;
    std::optional<PasswordCheck> passwordCheck;  ///< Only of a login, whose password `Game` has checked.

    // The fields count from 1; `type` is 0.
    template <class Number>
    Number integer(size_t field) const {
        return parse<Number>(at(field));
    }
    bool has(size_t field) const { return field < m_fields.size(); }
    // Texts must be UTF-8: the file of the players couldn't be read again with anything else in it.
    std::string text(size_t field) const;
    std::string hexText(size_t field) const;   ///< Most of what players type comes as hexadecimal digits.
    std::string hexBytes(size_t field) const;  ///< The same for bytes that aren't a text.

private:
    template <class Number>
    static Number parse(std::string_view digits) {
        Number number = 0;
        const char* end = digits.data() + digits.size();
        const auto [stop, error] = std::from_chars(digits.data(), end, number);
        if (error != std::errc() || stop != end) throw Malformed("a number is expected");
        return number;
    }
    std::string_view at(size_t field) const;
    void readEnvelope(std::string_view text);

    std::string m_message;
    std::vector<std::string_view> m_fields;  // of the message
};

}  // namespace services
