#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"

class QVSprite;

/// The effects that play once on the stage. An effect that is over is taken off the stage.
class TAVEffectProcessor {
public:
    TAVEffectProcessor();
    ~TAVEffectProcessor();

    void addSprite(QVSprite* sprite);
    void update();
    bool hasSprite() const { return !m_sprites.empty(); }
    void removeSprites();  ///< Takes all effects off the stage now.
    void clearSprite();    ///< Forgets all effects, but leaves them on the stage.

    /// True when the sprite has played to its end, has nothing to play, or isn't on the stage any more.
    static bool isOver(const QVSprite* sprite);

private:
    std::vector<engine::Ref<QVSprite>> m_sprites;
};
