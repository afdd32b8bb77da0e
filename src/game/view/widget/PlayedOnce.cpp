/*
 * Wraps a sprite that is limited to one loop and checks in each frame whether it has ended. At the
 * end, the node leaves its parent first and calls back second, so the callback finds it already
 * gone from the parent. The parent must not be null.
 */
#include "game/view/widget/PlayedOnce.h"

#include <utility>

#include "engine/sprite/QVSprite.h"

PlayedOnce* PlayedOnce::play(const std::string& file, engine::Node* parent, const engine::Point& place,
                             std::function<void()> whenOver) {
    auto* animation = engine::autoreleased(new PlayedOnce(file, std::move(whenOver)));
    animation->setPosition(place);
    parent->addChild(animation);
    return animation;
}

PlayedOnce::PlayedOnce(const std::string& file, std::function<void()> whenOver)
    : m_sprite(QVSprite::create()), m_whenOver(std::move(whenOver)) {
    m_sprite->initWithFile(file);
    m_sprite->setCurrentAnimationIndex(0);
    m_sprite->setLoopLimit(1);
    addChild(m_sprite);
    scheduleUpdate();
}

PlayedOnce::~PlayedOnce() = default;

void PlayedOnce::update(float /*seconds*/) {
    if (!m_sprite->hasEnded()) return;
    removeFromParent();
    if (m_whenOver) m_whenOver();
}
