#pragma once

#include <vector>

#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

namespace engine {
class Label;
class Sprite;
}  // namespace engine
class QVSprite;
class QVSpriteImageView;

/// The animation of an egg that hatches, over the whole screen. It shows the pet with its name, and then its
/// stars. The layer takes all touches, and removes itself at the end.
class UseEggAniLayer : public engine::Layer {
public:
    static UseEggAniLayer* create();

    void setPetID(int petModelID);  ///< Starts the animation. 0 for an unknown pet.

    bool onTouchBegan(engine::Touch*) override { return true; }
    void update(float seconds) override;

private:
    void addEgg();
    void addStars(int count);
    void addName(const std::string& text);

    void showPet();
    void showNextStar();

    engine::Weak<QVSprite> m_egg;
    engine::Weak<QVSpriteImageView> m_pet;
    engine::Weak<engine::Label> m_name;
    std::vector<engine::Weak<engine::Sprite>> m_stars;
    size_t m_nextStar = 0;
    bool m_hasHatched = false;
};
