#pragma once

#include <chrono>
#include <cstddef>
#include <optional>
#include <string>

namespace services {

/// Fault injection: what can happen to a reply on its way. Tests order it, to see how a client copes.
struct Trouble {
    enum class Then { GoOn, Silence, HangUp };

    std::chrono::milliseconds delay{0};
    std::optional<std::string> bytes = {};  ///< In place of the reply.
    size_t arriving = std::string::npos;    ///< How many of the bytes get through.
    Then then = Then::GoOn;

    static Trouble slow(std::chrono::milliseconds delay) { return {.delay = delay}; }
    static Trouble silent() { return stalled(0); }
    static Trouble stalled(size_t arriving) { return {.arriving = arriving, .then = Then::Silence}; }
    static Trouble hungUp() { return cut(0); }
    static Trouble cut(size_t arriving) { return {.arriving = arriving, .then = Then::HangUp}; }
    static Trouble replaced(std::string bytes) { return {.bytes = std::move(bytes)}; }
};

}  // namespace services
