/*
 * Keeps sprites in a node of their own that follows the camera. visit() moves the node before the
 * children are drawn, and draw() marks each sprite with a cross. addSprite() turns screen points
 * into world points, and removeSprites() clears the node and the list together.
 */
#include "devtools/graphics/SpriteStage.h"

#include "devtools/scene/TextMenu.h"
#include "engine/graphics/QVCamera.h"
#include "engine/sprite/QVSprite.h"
#include "engine/util/QVDrawUtil.h"
#include "game/data/style/CStyle.h"
#include "platform/engine/draw/Draw.h"

using engine::Point;

SpriteStage::SpriteStage() : m_world(engine::Node::create()) {
    constexpr int kBehindTheCrosses = -1;
    addChild(m_world, kBehindTheCrosses);
}

SpriteStage::~SpriteStage() = default;

void SpriteStage::visit() {
    Point origin;
    QVCamera::instance()->worldToGL(origin.x, origin.y);
    // Set before Layer::visit(), or the sprites would lag a frame behind the camera.
    m_world->setPosition(origin);
    Layer::visit();
}

void SpriteStage::draw() {
    constexpr float kHalfCross = 20;
    engine::Draw::setLineWidth(1);
    engine::Draw::setColor(CStyle::WHITE);
    for (const QVSprite* sprite : m_sprites) QVDrawUtil::drawCross(sprite->x(), -sprite->y(), kHalfCross);
}

void SpriteStage::addSprite(QVSprite* sprite, const Point& position) {
    Point place = position;
    QVCamera::instance()->GLToWorld(place.x, place.y);
    // World y points down and the node's y points up: world y -400 becomes 400 here, and draw()
    // turns it back.
    sprite->setPosition({place.x, -place.y});
    m_world->addChild(sprite);
    m_sprites.push_back(sprite);
}

void SpriteStage::removeSprites() {
    m_world->removeAllChildren();
    m_sprites.clear();
}

void SpriteStage::showNextAnimation() {
    for (QVSprite* sprite : m_sprites) sprite->setNextAnimation();
}

void SpriteStage::showPreviousAnimation() {
    for (QVSprite* sprite : m_sprites) sprite->setPreviousAnimation();
}

int SpriteStage::animationIndex() const {
    return m_sprites.empty() ? 0 : m_sprites.front()->getCurrentAnimationIndex();
}

void SpriteStage::addControl(const std::string& title, const Point& position,
                             const std::function<void()>& press) {
    // The lambda holds a copy of press, so the caller's function may be a temporary.
    engine::Menu* menu = TextMenu::create(this, {{title, [press](engine::Object*) { press(); }}});
    menu->setPosition(position);
    addChild(menu);
}
