#include "engine/sprite/PictureSheets.h"

#include <algorithm>

#include "platform/engine/draw/Image.h"

using engine::Image;
using engine::Texture;

namespace {

constexpr int kSheetSize = 2048;
constexpr int kLargestShared = 512;
constexpr int kBorder = 1;

/// The image with its outermost pixels once more around it. GL mixes neighbours in at the edges: they must
/// look as if the image had a texture of its own.
engine::Ref<Image> withBorder(const Image& image) {
    const int width = image.width() + 2 * kBorder, height = image.height() + 2 * kBorder;
    const auto bordered = engine::adopt(new Image(width, height));
    uint8_t* to = bordered->pixels();
    for (int y = 0; y < height; ++y) {
        const int fromY = std::clamp(y - kBorder, 0, image.height() - 1);
        for (int x = 0; x < width; ++x, to += 4) {
            const int fromX = std::clamp(x - kBorder, 0, image.width() - 1);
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

PictureSheets::Place PictureSheets::add(const Image& image) {
    if (std::max(image.width(), image.height()) > kLargestShared) return {Texture::create(&image)};
    const engine::Ref<Image> bordered = withBorder(image);
    makeRoom(bordered->width(), bordered->height());
    m_sheet->replace(m_x, m_y, *bordered);
    const Place place{m_sheet, m_x + kBorder, m_y + kBorder};
    m_x += bordered->width();
    m_rowHeight = std::max(m_rowHeight, bordered->height());
    return place;
}

void PictureSheets::makeRoom(int width, int height) {
    if (m_x + width > kSheetSize) {
        m_x = 0;
        m_y += m_rowHeight;
        m_rowHeight = 0;
    }
    const bool isInUse = m_sheet && m_sheet->referenceCount() > 1 && m_sheet->glName() != 0;
    if (isInUse && m_y + height <= kSheetSize) return;
    m_sheet = Texture::createEmpty(kSheetSize, kSheetSize);
    m_x = m_y = m_rowHeight = 0;
}
