#pragma once

#include <string>
#include <string_view>

namespace engine {

/// Between our texts and Java's. What is no valid text becomes U+FFFD, one for each broken piece.
std::u16string toUtf16(std::string_view utf8);
std::string toUtf8(std::u16string_view utf16);

}  // namespace engine
