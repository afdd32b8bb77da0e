#pragma once

#include <cstddef>
#include <string>
#include <vector>

/// A piece of a text: either all of its characters are emoji, or none is.
struct EmojiData {
    size_t start = 0;  ///< Its first byte.
    size_t end = 0;    ///< Its last byte.
    bool isEmoji = false;

    std::string in(const std::string& text) const { return text.substr(start, end - start + 1); }
};

/// The pieces cover the whole text, in order.
std::vector<EmojiData> splitStringByEmoji(const std::string& text);
