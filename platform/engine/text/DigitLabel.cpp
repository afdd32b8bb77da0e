/*
 * Draws a text as a row of cells from one picture, with one quad for each. `create` sets the
 * texture and cell size before the text, because `setString` computes the content size from them.
 * `shownCells` turns characters into cell numbers for both the size and `draw`, so the two agree.
 */
#include "platform/engine/text/DigitLabel.h"

#include "platform/engine/draw/Renderer.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/draw/TextureCache.h"

namespace engine {

DigitLabel* DigitLabel::create(const std::string& text, const std::string& picture, int cellWidth,
                               int cellHeight, char first) {
    Texture* texture = TextureCache::instance()->load(picture);
    // The cell sizes are divisors later, so zero must not get through.
    if (!texture || cellWidth <= 0 || cellHeight <= 0) return nullptr;
    DigitLabel* label = createWithInit<DigitLabel>();
    label->m_texture = texture;
    label->m_cellWidth = cellWidth;
    label->m_cellHeight = cellHeight;
    label->m_first = first;
    label->setString(text);
    return label;
}

DigitLabel::DigitLabel() = default;

DigitLabel::~DigitLabel() = default;

void DigitLabel::setString(const std::string& text) {
    m_text = text;
    setContentSize({static_cast<float>(m_cellWidth) * static_cast<float>(shownCells().size()),
                    static_cast<float>(m_cellHeight)});
}

std::vector<int> DigitLabel::shownCells() const {
    std::vector<int> shown;
    if (!m_texture) return shown;
    // Only whole cells count: a sheet 100 pixels wide with cells of 30 has 3 columns.
    const int count = m_texture->pixelWidth() / m_cellWidth * (m_texture->pixelHeight() / m_cellHeight);
    for (const char character : m_text) {
        // Unsigned, so that bytes above 127 don't turn negative. With '0' first and 10 cells, '7'
        // is cell 7, while ':' would be 10 and is skipped.
        const int cell = static_cast<unsigned char>(character) - static_cast<unsigned char>(m_first);
        if (cell >= 0 && cell < count) shown.push_back(cell);
    }
    return shown;
}

void DigitLabel::draw() {
    if (!m_texture) return;
    const int columns = m_texture->pixelWidth() / m_cellWidth;
    const Size size{static_cast<float>(m_cellWidth), static_cast<float>(m_cellHeight)};
    const Color4 tint(color(), opacity());
    std::vector<Quad> quads;
    for (const int cell : shownCells()) {
        // With 10 columns, cell 13 is column 3 of row 1. `columns` can't be 0 here, as
        // `shownCells` would then be empty.
        const Point from{size.width * static_cast<float>(cell % columns),
                         size.height * static_cast<float>(cell / columns)};
        const Point to{size.width * static_cast<float>(quads.size()), 0};
        quads.push_back(Quad::of({to, size}, m_texture->partOf({from, size}), tint));
    }
    if (quads.empty()) return;
    Renderer::instance()->draw(m_texture->glName(), quads);
}

}  // namespace engine
