/*
 * Draws a gauge as two pictures on top of each other: an empty one and a coloured one that is
 * squeezed towards the left. The size is reached by scaling the whole node against the empty
 * picture, so the type should be chosen before the size.
 */
#include "game/view/widget/TAVBar.h"

#include <string>

#include "platform/engine/draw/Sprite.h"

using engine::Sprite;

TAVBar* TAVBar::create() {
    return engine::createWithInit<TAVBar>();
}

TAVBar::TAVBar(BarType type) : m_type(type) {
    updateBarSprite();
}

void TAVBar::setBarType(BarType type) {
    if (type == m_type) return;
    m_type = type;
    updateBarSprite();
}

void TAVBar::setBarPercent(float fraction) {
    m_percent = fraction;
    // The fill's anchor is on its left edge, so that edge stays in place and only the right one
    // moves.
    if (m_fill) m_fill->setScaleX(fraction);
}

void TAVBar::setContentSize(const engine::Size& size) {
    Node::setContentSize(size);
    const engine::Size picture = m_blank ? m_blank->contentSize() : engine::Size();
    // A picture 100 wide in a size of 200 gives a horizontal scale of 2. If the empty picture is
    // missing, the scale stays as it was.
    if (picture.width > 0 && picture.height > 0) {
        setScale(size.width / picture.width, size.height / picture.height);
    }
}

void TAVBar::updateBarSprite() {
    const std::string kind = m_type == HP ? "hp" : m_type == MP ? "mp" : "exp";
    const auto add = [this, &kind](const char* part) {
        Sprite* sprite = Sprite::create("game/gui/panelResources/bar/bar_" + kind + part);
        if (!sprite) return sprite;
        sprite->setAnchor({0, 0.5f});
        addChild(sprite);
        return sprite;
    };
    removeAllChildren();
    // The empty picture is added first, so the fill is drawn over it.
    m_blank = add("_blank.png");
    m_fill = add("_player.png");
}
