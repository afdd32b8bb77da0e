#pragma once

#include <chrono>
#include <cstddef>
#include <optional>
#include <string>

namespace services {

/// What can go wrong with a reply on its way to the client. Tests order it, to see what the client does then.
struct Trouble {
    enum class Then { GoOn, Silence, HangUp };

    std::chrono::milliseconds delay{0};
    std::optional<std::string> bytes = {};  ///< These are sent in place of the reply.
    size_t arriving = std::string::npos;    ///< Only so many bytes are sent.
    Then then = Then::GoOn;                 ///< GoOn: it serves the next request.

    static Trouble slow(std::chrono::milliseconds delay) { return {.delay = delay}; }
    static Trouble silent() { return stalled(0); }
    static Trouble stalled(size_t arriving) { return {.arriving = arriving, .then = Then::Silence}; }
    static Trouble hungUp() { return cut(0); }
    static Trouble cut(size_t arriving) { return {.arriving = arriving, .then = Then::HangUp}; }
    static Trouble replaced(std::string bytes) { return {.bytes = std::move(bytes)}; }
};

}  // namespace services
