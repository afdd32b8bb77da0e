/*
 * Lays out the whole text once in the constructor, then hands it out in pieces by walking m_next
 * along the cuts. Each piece takes its size from two cuts, so it needs no layout of its own here.
 */
#include "platform/engine/text/TextPieces.h"

#include <algorithm>
#include <utility>

#include "platform/engine/text/Label.h"

namespace engine {

TextPieces::TextPieces(const std::string& text, const std::string& font, float size)
    : m_whole(createWithInit<Label>()) {
    m_whole->m_text = text;
    m_whole->m_font = font;
    m_whole->m_fontSize = size;
    const TextLayout layout(*m_whole);
    m_whole->setContentSize(layout.size());
    m_text = layout.text();
    m_cuts = layout.cuts();
}

TextPieces::~TextPieces() = default;

Label* TextPieces::take(float width) {
    const auto next = m_cuts.begin() + static_cast<std::ptrdiff_t>(m_next);
    // Finds the first cut too far right; the one before it ends the piece. With cuts at 0, 20, 40
    // and 60 and a width of 50, the piece ends at 40.
    const auto beyond = std::upper_bound(next, m_cuts.end(), next->x + width,
                                         [](float x, const TextLayout::Cut& cut) { return x < cut.x; });
    const auto end = static_cast<size_t>(beyond - m_cuts.begin());
    return end > m_next + 1 ? takeUntil(end - 1) : nullptr;
}

Label* TextPieces::takeCharacter() {
    return isEmpty() ? nullptr : takeUntil(m_next + 1);
}

Label* TextPieces::takeUntil(size_t end) {
    const TextLayout::Cut from = m_cuts[std::exchange(m_next, end)], to = m_cuts[end];
    // m_next has already moved, so isEmpty tells whether this piece reaches the end.
    if (from.byte == 0 && isEmpty()) return m_whole;
    Label* piece = createWithInit<Label>();
    piece->m_text = m_text.substr(from.byte, to.byte - from.byte);
    piece->m_font = m_whole->m_font;
    piece->m_fontSize = m_whole->m_fontSize;
    piece->setContentSize({to.x - from.x, m_whole->contentSize().height});
    return piece;
}

}  // namespace engine
