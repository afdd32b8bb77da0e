#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"

class QVSprite;

/// The effects that play once on the stage. It takes them off when they are over.
class TAVEffectProcessor {
public:
    TAVEffectProcessor();
    ~TAVEffectProcessor();

    void addSprite(QVSprite* sprite);
    void update();
    bool hasSprite() const { return !m_sprites.empty(); }
    void removeSprites();  ///< From the stage, though they aren't over.
    void clearSprite();    ///< Forgets them; they stay on the stage.

    /// It has played to its end, or it never will: it has nothing to play, or isn't on the stage any more.
    static bool isOver(const QVSprite* sprite);

private:
    std::vector<engine::Ref<QVSprite>> m_sprites;
};
