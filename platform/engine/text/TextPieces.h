#pragma once

#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/text/TextLayout.h"

namespace engine {

class Label;

/// Cuts a text into several labels, one for each line. The text is measured only once:
///
///     TextPieces text("...", kGameFont, 20);
///     while (!text.isEmpty()) addLine(text.take(100));
class TextPieces {
public:
    TextPieces(const std::string& text, const std::string& font, float size);  ///< As for a label.
    ~TextPieces();

    bool isEmpty() const { return m_next + 1 == m_cuts.size(); }
    Label* take(float width);  ///< As much text as fits; null when no character fits.
    Label* takeCharacter();    ///< The next character, however wide.

private:
    Label* takeUntil(size_t end);

    Ref<Label> m_whole;
    std::string m_text;  // in valid UTF-8
    std::vector<TextLayout::Cut> m_cuts;
    size_t m_next = 0;  // the cut where the next piece begins
};

}  // namespace engine
