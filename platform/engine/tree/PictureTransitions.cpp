/*
 * Draws the new scene live and, over it, a picture of the old one that fades or loses its tiles.
 * At each moment the old scene is drawn again into the picture, and the subclass puts that on
 * screen for the given progress. The render target is made when first needed and used again after
 * that. Without an old scene, only the new one is drawn.
 */
#include "platform/engine/tree/PictureTransitions.h"

#include <cmath>

#include "platform/engine/draw/RenderTarget.h"
#include "platform/engine/draw/Sprite.h"

namespace engine {

PictureTransition::PictureTransition() = default;

PictureTransition::~PictureTransition() = default;

void PictureTransition::drawMoment(float progress, Scene* from, Scene* to) {
    to->visit();
    if (!from) return;
    const Size size = contentSize();
    if (!m_picture) {
        m_picture = RenderTarget::create(static_cast<int>(size.width), static_cast<int>(size.height));
        m_picture->setPosition(size.width / 2, size.height / 2);
    }
    m_picture->begin(0, 0, 0, 1);
    from->visit();
    m_picture->end();
    drawPicture(progress, m_picture);
}

void CrossFade::drawPicture(float progress, RenderTarget* picture) {
    picture->setOpacity(static_cast<uint8_t>(std::lround(255 * (1 - progress))));
    picture->visit();
}

void TileTurnOff::drawPicture(float progress, RenderTarget* picture) {
    constexpr int kColumns = 12, kRows = 20;
    constexpr int kTiles = kColumns * kRows;
    constexpr int kStride = 97;  // shares no factor with the number of tiles, so it meets each tile once
    const float width = picture->contentSize().width / kColumns;
    const float height = picture->contentSize().height / kRows;
    // Tiles of earlier turns are gone. At progress 0.25 the loop starts at turn 60 of 240; at 1 it
    // draws nothing.
    for (int turn = static_cast<int>(progress * kTiles); turn < kTiles; ++turn) {
        // Turn 1 gives tile 97, column 1 of row 8.
        const int tile = turn * kStride % kTiles;
        const float x = width * static_cast<float>(tile % kColumns);
        const float y = height * static_cast<float>(tile / kColumns);
        Sprite* sprite = Sprite::create(picture->texture(), {x, y, width, height});
        sprite->setFlipY(true);  // the picture's bottom row comes first
        sprite->setPosition(x + width / 2, y + height / 2);
        sprite->visit();
    }
}

}  // namespace engine
