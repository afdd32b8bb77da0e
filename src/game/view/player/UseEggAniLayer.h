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

/// An egg that hatches, over the whole screen: out of it comes the pet, then its name, then its stars. No
/// touch gets through until that is over, when the layer goes by itself.
class UseEggAniLayer : public engine::Layer {
public:
    static UseEggAniLayer* create();

    void setPetID(int petModelID);  ///< Starts it. 0: the pet isn't known.

    bool onTouchBegan(engine::Touch*, engine::Event*) override { return true; }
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
