/*
 * Keeps a list of playing effects; each update takes the finished ones off the stage and drops
 * them from the list.
 */
#include "game/battle/TAVEffectProcessor.h"

#include "engine/sprite/QVSprite.h"

TAVEffectProcessor::TAVEffectProcessor() = default;
TAVEffectProcessor::~TAVEffectProcessor() = default;

void TAVEffectProcessor::addSprite(QVSprite* sprite) {
    m_sprites.emplace_back(sprite);
}

void TAVEffectProcessor::update() {
    std::erase_if(m_sprites, [](QVSprite* sprite) {
        // A sprite that something else took off the stage counts as over too, so its entry doesn't
        // linger here.
        const bool isDone = isOver(sprite);
        if (isDone) sprite->removeFromParent();
        return isDone;
    });
}

void TAVEffectProcessor::removeSprites() {
    for (QVSprite* sprite : m_sprites) sprite->removeFromParent();
    m_sprites.clear();
}

void TAVEffectProcessor::clearSprite() {
    m_sprites.clear();
}

bool TAVEffectProcessor::isOver(const QVSprite* sprite) {
    return sprite->hasEnded() || !sprite->isOnStage();
}
