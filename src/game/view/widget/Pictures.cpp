/*
 * Builds sprites, figures and gauges for panels and, in most cases, hangs them in a node that the
 * caller passes in. Recoloured pictures take a longer path: the pixels are changed in memory by
 * one shared loop, then become a new texture. A grey picture made from a path stays in the texture
 * cache, while one made from a sprite is drawn and read back at each call.
 */
#include "game/view/widget/Pictures.h"

#include <algorithm>
#include <span>

#include "game/data/style/CRes.h"
#include "game/view/widget/TAVBar.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/RenderTarget.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/draw/TextureCache.h"

using engine::Image;
using engine::Sprite;

namespace {

/// How much of each colour makes up the grey.
struct GrayMix {
    float red;
    float green;
    float blue;
};

// Runs `change` on the red, green and blue bytes of each pixel. A pixel takes four bytes, and the
// fourth is never passed on, so transparency stays as it was.
template <class Change>
void changeColors(Image* image, const Change& change) {
    const std::span<uint8_t> bytes(image->pixels(),
                                   static_cast<size_t>(image->width()) * image->height() * 4);
    for (size_t i = 0; i < bytes.size(); i += 4) change(bytes.subspan(i).first<3>());
}

// The weights used here add up to less than 1, so the sum fits a byte and the grey is darker than
// the original: with 0.2, 0.4 and 0.3, white (255) becomes about 229.
void turnGray(Image* image, const GrayMix& mix) {
    changeColors(image, [&mix](std::span<uint8_t, 3> color) {
        const float gray = mix.red * color[0] + mix.green * color[1] + mix.blue * color[2];
        std::ranges::fill(color, static_cast<uint8_t>(gray));
    });
}

void lighten(Image* image) {
    constexpr int kMore = 50;
    changeColors(image, [](std::span<uint8_t, 3> color) {
        // The sum is an int, so it can pass 255 before it is cut: 230 + 50 gives 280, stored as
        // 255. As a byte it would wrap round to 24.
        for (uint8_t& part : color) part = static_cast<uint8_t>(std::min(part + kMore, 255));
    });
}

}  // namespace

Sprite* Pictures::addImageToCenter(engine::Node* node, const std::string& imagePath,
                                   const engine::Point& position) {
    Sprite* sprite = node ? Sprite::create(imagePath) : nullptr;
    if (!sprite) return nullptr;
    sprite->setPosition(position);
    node->addChild(sprite);
    return sprite;
}

Sprite* Pictures::addItemIconToNode(engine::Node* node, int bagIcon) {
    if (!node) return nullptr;
    Sprite* sprite = Sprite::create(CRes::getBagIconTexture(bagIcon));
    if (!sprite) {
        engine::log("[Error]TAVViewHelper::addItemIconToNode, failed to load icon, bagIcon:%i", bagIcon);
        return nullptr;
    }
    sprite->setAnchor({0, 0});
    node->addChild(sprite);
    return sprite;
}

void Pictures::showPlayerFace(Sprite* sprite, int job, int sex) {
    if (!sprite) return;
    // With a sex of 0 or 1, each job has two pictures in a row: job 1 uses face_1 for sex 1 and
    // face_2 for sex 0, and job 2 uses face_3 and face_4.
    const std::string path =
        engine::formatted("game/gui/panelResources/notification/face_%d.png", job * 2 - sex);
    engine::Texture* face = engine::TextureCache::instance()->load(path);
    if (!face) engine::log("face %s no found", path.c_str());
    sprite->setVisible(face != nullptr);
    if (face) sprite->setTexture(face);
}

QVSpriteImageView* Pictures::addSpriteImageViewToParent(engine::Node* parent, int kind, bool flipX) {
    constexpr float kFoot = 10;
    if (!parent) return nullptr;
    const bool isFigure = kind == 3 || kind == 4;
    const engine::Size size = parent->contentSize();
    QVSpriteImageView* view = QVSpriteImageView::create();
    view->setSpriteType(static_cast<QVSpriteImageView::Type>(kind));
    view->setFlipX(flipX);
    // Figures stand 10 units above the parent's lower edge, whatever its height. Other kinds are
    // centred in both directions.
    view->setPosition(size.width / 2, isFigure ? kFoot : size.height / 2);
    parent->addChild(view);
    return view;
}

// Without a parent, the gauge keeps `scale` and the caller has to add it to a node. The type is
// set before the size, because the stretching is worked out from the pictures of that type.
TAVBar* Pictures::addBar(engine::Node* parent, int barType, float scale, const engine::Point& position) {
    TAVBar* bar = TAVBar::create();
    bar->setBarType(static_cast<TAVBar::BarType>(barType));
    bar->setScale(scale);
    bar->setPosition(position);
    if (!parent) return bar;
    const engine::Size size = parent->contentSize();
    engine::log("DEBUG: parent Size=%fx%f", size.width, size.height);
    bar->setContentSize(size);
    parent->addChild(bar);
    return bar;
}

void Pictures::setBarValue(TAVBar* bar, int value, int maximum) {
    if (!bar) return;
    // Avoids a division by zero. A value above the maximum counts as full: 30 of 120 gives 0.25,
    // and 150 of 120 gives 1.
    maximum = std::max(maximum, 1);
    bar->setBarPercent(static_cast<float>(std::min(value, maximum)) / static_cast<float>(maximum));
}

// Draws the sprite into an off-screen target, reads the pixels back and changes them. The given
// sprite keeps its own texture; the result is a new sprite without a parent, which the caller must
// place.
Sprite* Pictures::graylightWithSprite(Sprite* sprite, bool light) {
    if (!sprite) return nullptr;
    const engine::Size size = sprite->contentSize();
    // The casts cut off fractions, so a sprite smaller than one unit would otherwise ask for a
    // target of size 0.
    auto* target = engine::RenderTarget::create(std::max(static_cast<int>(size.width), 1),
                                                std::max(static_cast<int>(size.height), 1));
    target->begin(0, 0, 0, 0);
    sprite->draw();  // without the sprite's position and scale
    target->end();

    Image* image = target->readImage();
    if (light) {
        lighten(image);
    } else {
        turnGray(image, {0.2f, 0.4f, 0.3f});
    }
    return Sprite::create(engine::Texture::create(image));
}

Sprite* Pictures::createGraySprite(const std::string& imagePath) {
    engine::TextureCache* cache = engine::TextureCache::instance();
    const std::string key = imagePath + " in grey";  // the path alone is the key of the coloured picture
    // Only the first call for a path loads and converts the file. A file that can't be loaded
    // leaves nothing in the cache, so the next call tries again.
    engine::Texture* texture = cache->get(key);
    if (!texture) {
        Image image;
        if (!image.load(imagePath)) return nullptr;
        turnGray(&image, {0.2f, 0.4f, 0.2f});
        texture = cache->add(&image, key);
    }
    return Sprite::create(texture);
}
