/*
 * Packs images row by row onto a square texture and hands out the place where each one landed. An
 * image first gets its borders, then makeRoom moves the cursor to a new row or a new sheet if
 * needed, and the pixels are copied in at the cursor. What is too large gets a texture of its own.
 * Each place carries the number of the start it belongs to, which is how old places lose their
 * texture.
 */
#include "engine/graphics/PictureSheets.h"

#include <algorithm>
#include <utility>

#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/Renderer.h"

using engine::Image;
using engine::Texture;

namespace {

constexpr int kSheetSize = 2048;
// For the longer side, in pixels; an image of exactly 512 still shares a sheet. Images of tiles
// are held only to the size of the sheet.
constexpr int kLargestShared = 512;
constexpr int kBorder = 1;

/// The pieces of an image, each with its outermost pixels once more around it. At the edges GL mixes in the
/// pixels beside the piece, so these must be the piece's own.
engine::Ref<Image> withBorders(const Image& image, int width, int height) {
    // A tile of 32 becomes 34, so a row of two grows from 64 to 68. Pixels beyond the last whole
    // tile are dropped by the division.
    const int fullWidth = width + 2 * kBorder, fullHeight = height + 2 * kBorder;
    const auto bordered =
        engine::adopt(new Image(image.width() / width * fullWidth, image.height() / height * fullHeight));
    // Finds the source column or row for one of the bordered image. With 32 and 34, 33 is the
    // right border of the first tile and gives 31, while 34 is the left border of the second and
    // gives 32.
    const auto source = [](int at, int full, int size) {
        return at / full * size + std::clamp(at % full - kBorder, 0, size - 1);
    };
    uint8_t* to = bordered->pixels();
    for (int y = 0; y < bordered->height(); ++y) {
        const int fromY = source(y, fullHeight, height);
        for (int x = 0; x < bordered->width(); ++x, to += 4) {
            const int fromX = source(x, fullWidth, width);
            std::copy_n(image.pixels() + (fromY * image.width() + fromX) * 4, 4, to);
        }
    }
    return bordered;
}

}  // namespace

PictureSheets* PictureSheets::instance() {
    static auto* sheets = new PictureSheets;  // never destroyed: its texture would outlive the GL context
    return sheets;
}

void PictureSheets::startAfresh() {
    // Has to come first: the current sheet is kept and filled again from its corner, which
    // overwrites pixels that waiting commands still need.
    engine::Renderer::instance()->flush();  // what was issued with the old images
    ++m_start;
    m_others.clear();
    m_x = m_y = m_rowHeight = 0;
}

Texture* PictureSheets::Place::texture() const {
    // The sheet is a plain pointer and may be gone after a new start, so it is handed out only
    // while the numbers match.
    return start == instance()->m_start ? sheet : nullptr;
}

PictureSheets::Place PictureSheets::add(const Image& image) {
    if (std::max(image.width(), image.height()) > kLargestShared) return addAlone(image);
    Place place = addWithBorders(*withBorders(image, image.width(), image.height()));
    // Steps over the border, so that the place names the image's own corner.
    place.x += kBorder;
    place.y += kBorder;
    return place;
}

PictureSheets::Place PictureSheets::addAlone(const Image& image) {
    // This reference keeps the texture alive until the next start, as the place holds only a
    // pointer.
    m_others.push_back(Texture::create(&image));
    return {0, 0, m_others.back(), m_start};
}

PictureSheets::Tiles PictureSheets::addTiles(const Image& image, int width, int height) {
    // Zero would break the divisions below. The empty result has no columns or rows, so `at` finds
    // no texture in it.
    if (width <= 0 || height <= 0) return {};
    const int columns = image.width() / width, rows = image.height() / height;
    return {addWithBorders(*withBorders(image, width, height)), width, height, columns, rows};
}

PictureSheets::Place PictureSheets::Tiles::at(int column, int row) const {
    if (column < 0 || column >= columns || row < 0 || row >= rows) return {};
    Place tile = place;
    // Each tile takes its size and two borders: with a width of 32, column 2 lies 1 + 2 * 34 = 69
    // pixels from the left edge of the whole.
    tile.x += kBorder + column * (width + 2 * kBorder);
    tile.y += kBorder + row * (height + 2 * kBorder);
    return tile;
}

PictureSheets::Place PictureSheets::addWithBorders(const Image& bordered) {
    // Borders can push an image past the sheet: 64 tiles of 32 are 2048 wide without them and 2176
    // with them. Its own texture keeps the borders, so `at` works the same.
    if (std::max(bordered.width(), bordered.height()) > kSheetSize) return addAlone(bordered);
    // May change the sheet and the cursor, so it runs before either is read.
    makeRoom(bordered.width(), bordered.height());
    m_sheet->replace(m_x, m_y, bordered);
    const Place place{m_x, m_y, m_sheet, m_start};
    m_x += bordered.width();
    m_rowHeight = std::max(m_rowHeight, bordered.height());
    return place;
}

// Expects a size that fits an empty sheet, which the caller has checked. At x = 2000, a width of
// 100 would end at 2100, past 2048, and so starts a new row.
void PictureSheets::makeRoom(int width, int height) {
    if (m_x + width > kSheetSize) {
        m_x = 0;
        m_y += m_rowHeight;
        m_rowHeight = 0;
    }
    const bool isThere = m_sheet && m_sheet->glName() != 0;  // not when its GL context has gone
    if (isThere && m_y + height <= kSheetSize) return;
    // Kept rather than released, since places already handed out still point to the old sheet.
    m_others.push_back(std::move(m_sheet));
    m_sheet = Texture::createEmpty(kSheetSize, kSheetSize);
    m_x = m_y = m_rowHeight = 0;
}
