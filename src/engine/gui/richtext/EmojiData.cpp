/*
 * Walks through the bytes of a text and groups neighbouring characters of the same kind into
 * pieces.
 */
#include "engine/gui/richtext/EmojiData.h"

#include <algorithm>

namespace {

constexpr char kEmojiLead[] = "\xF0\x9F";
constexpr size_t kEmojiBytes = 4;

}  // namespace

std::vector<EmojiData> splitStringByEmoji(const std::string& text) {
    std::vector<EmojiData> pieces;
    for (size_t at = 0; at < text.size();) {
        const bool isEmoji = text.compare(at, 2, kEmojiLead) == 0;
        const size_t next = isEmoji ? std::min(at + kEmojiBytes, text.size())
                                    : std::min(text.find(kEmojiLead, at), text.size());
        // A four-byte emoji between "ab" and "c" gives the pieces 0 to 1, 2 to 5 and 6 to 6; a
        // second emoji beside it would only lengthen the middle one.
        if (pieces.empty() || pieces.back().isEmoji != isEmoji) pieces.push_back({at, at, isEmoji});
        pieces.back().end = next - 1;
        at = next;
    }
    return pieces;
}
